import type { SubsidyGroup } from '../../src/pages/steel/adjustments/PaperSubsidyPage';
import type { Actions } from '../action';
import { entryNews } from './sectionNews';

const NONE = '暂无补贴';

const MILLS: Record<string, string[]> = {
  华东: ['澄湖纸业', '太湖源纸业', '甬江纸业', '瓯江纸业'],
  华南: ['东江纸业', '韩江纸业', '漓江纸业'],
  华北: ['白洋淀纸业', '海河纸业'],
  华中: ['汉水纸业', '湘江纸业', '贾鲁河纸业'],
};

/** Paid on top of the price for large deliveries. */
const subsidyOf = (index: number) => (index % 3 === 1 ? NONE : `满${(index % 4) * 50 + 100}吨补贴${(index % 3) * 10 + 10}元/吨`);

export const paperMillActions: Actions = {
  /** What a section's makers do with the prices of their products. */
  'index/getFysNewsFlash.do': entryNews(),

  'index/paperSubsidy.do': (): SubsidyGroup[] =>
    Object.entries(MILLS).map(([area, mills], group) => ({
      name: `${area}纸厂`,
      list: mills.map((diffName, index) => ({ diffName, lpriceStr: subsidyOf(group + index) })),
    })),
};
