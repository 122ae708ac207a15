import { photoOf } from '../pictures';
import { published } from './calendar';
import { companiesIn, type Company } from './companies';

/** What alloy scrap is told apart by. */
export const alloyKinds = ['不锈钢', '模具钢', '高速钢', '高温合金', '合金结构钢'].map((text, index) => ({
  text,
  value: index + 1,
}));

const GOODS: [kind: number, offer: string, request: string][] = [
  [1, '316L边角料，镍含量10.2%，无油无锈，现货', '长期收购304、316废不锈钢，量大从优'],
  [2, 'H13模具钢废料，块料为主，少量刨花', '求购H13、D2模具钢料头，现金结算'],
  [3, 'W6Mo5Cr4V2高速钢刀具废料，已分选', '求购高速钢钻头、铣刀废料，上门提货'],
  [4, 'GH4169高温合金车屑，来源清楚，可提供光谱', '求购镍基高温合金废料，按含量结算'],
  [5, '42CrMo圆钢料头，长度30-50cm，干净', '求购P91、42CrMo管头料头，送到价面议'],
  [5, '20CrMnTi齿轮坯边料，堆放室内', '求购铬钼钢边角料，长期要货，价格随行就市'],
];

type GoodsSide = 'sell' | 'buy';

/** Goods that someone has published for sale, or wants to buy. */
export type PublishedNote = {
  id: number;
  side: GoodsSide;
  /** The `value` of one of `alloyKinds`. */
  kind: number;
  company: Company;
  note: string;
  quantity: number;
  photos: string[];
  /** Date and time. */
  datetime: string;
  hasVerifiedSeller: boolean;
  /** Some leave no phone number. */
  sms: string | null;
};

const FIRST_ID = 670_001;

/** Half of the yards sell, the others buy. */
const notesOf = (side: GoodsSide, from: number): PublishedNote[] =>
  companiesIn('yard').filter((_, index) => (index % 2 === 0) === (side === 'sell')).map((company, index) => {
    const [kind, offer, request] = GOODS[index % GOODS.length];
    const isOffer = side === 'sell';
    const photoCount = isOffer ? [3, 1, 2, 0][index % 4] : 0;
    return {
      id: from + index,
      side,
      kind,
      company,
      note: isOffer ? offer : request,
      quantity: isOffer ? 5 + ((index * 17) % 60) : 10 + ((index * 7) % 15) * 10,
      photos: Array.from({ length: photoCount }, (_, view) => photoOf(offer, index * 3 + view)),
      datetime: published((isOffer ? index : index * 3 + 2) % 8, 500 + ((index * (isOffer ? 91 : 127)) % 540)).updateTime,
      hasVerifiedSeller: index % 3 !== 2,
      sms: index % 9 === 8 ? null : company.contacts[0].tel,
    };
  });

/** Offers and requests of alloy scrap, newest first. */
export const salesNotes: readonly PublishedNote[] = [...notesOf('sell', FIRST_ID), ...notesOf('buy', FIRST_ID + 100)].sort(
  (one, other) => other.datetime.localeCompare(one.datetime),
);

export const findSalesNote = (id: unknown) => salesNotes.find((note) => String(note.id) === String(id));
