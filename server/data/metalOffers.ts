import type { NewsItem } from '../../src/components/feed/pressRow';
import { scrapPicture } from '../pictures';
import { published } from './calendar';

/** Resources of non-ferrous scrap, which stand among that section's news. */
export const metalOffers: NewsItem[] = [
  '台州现货：光亮铜线32吨，电缆厂直供',
  '佛山：6063型材白料80吨，无铁无胶条，可长期供货',
  '临沂：汽车轮毂45吨，已去铅块，送到价面议',
].map((text, index) => ({
  id: 650_001 + index,
  type: 'fyszy',
  text,
  time: published(index, '14:20').time,
  hits: 86 + index * 41,
  defaultPicUrl: scrapPicture(index ? 'aluminium' : 'copper', index),
}));
