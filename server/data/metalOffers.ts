import type { NewsItem } from '../../src/components/feed/pressRow';
import { photoOf } from '../pictures';
import { published } from './calendar';
import { productsBy } from './commodities';
import { placeNamed } from './places';

/** Goods that stand among a section's news. */
export type MetalOffer = NewsItem & { city: string; province: string; kinds: string[]; updateTime: string };

const FIRST_ID = 650_001;

const offer = (city: string, kinds: string[], text: string, index: number): MetalOffer => ({
  id: FIRST_ID + index,
  type: 'fyszy',
  text,
  ...published(index % 9, '14:20'),
  hits: 86 + ((index * 41) % 900),
  defaultPicUrl: photoOf(text, index),
  city,
  province: placeNamed(city).province,
  kinds,
});

/** Resources of non-ferrous scrap, which stand among that section's news. */
export const metalOffers: MetalOffer[] = [
  offer('台州', ['废铜', '光亮铜'], '台州现货：光亮铜线32吨，电缆厂直供', 0),
  offer('佛山', ['废铝', '型材白料'], '佛山：6063型材白料80吨，无铁无胶条，可长期供货', 1),
  offer('临沂', ['废铝', '轮毂'], '临沂：汽车轮毂45吨，已去铅块，送到价面议', 2),
];

const TERMS = ['现货，可看货过磅', '工厂直出，可长期供货', '已分选，支持送到'];

/** The same and more, for the list that has nothing else. */
export const allMetalOffers: MetalOffer[] = [
  ...metalOffers,
  ...productsBy({ channelId: 20 }).map(({ city, grade, variety }, index) => {
    const text = `${city}：${grade}${10 + ((index * 17) % 70)}吨，${TERMS[index % TERMS.length]}`;
    return offer(city, [variety.name, grade], text, metalOffers.length + index);
  }),
];
