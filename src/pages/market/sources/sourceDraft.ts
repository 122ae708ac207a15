import type { Check } from '@/components/form/sendForm';
import { photosOf } from '@/services/images/images';
import type { GoodsSourceDetail } from '@/services/market/goodsSource';

/** An offer of goods while it is written. */
export type SourceDraft = {
  content: string;
  quantity: string;
  unit: string;
  /** Province, city and district, joined by "-". */
  tradeAddress: string;
  /** Where the phone was when the place was chosen. */
  lng?: number | null;
  lat?: number | null;
  /** The channel. */
  VID: number | string | null;
  images: string[];
  video: string | null;
};

export const emptyDraft: SourceDraft = {
  content: '',
  quantity: '',
  unit: '吨',
  tradeAddress: '',
  VID: null,
  images: [],
  video: null,
};

const LEAST_PHOTOS = 3;

/** A draft that begins as an offer which was published before. */
export const draftOf = ({ photo, ...source }: GoodsSourceDetail): SourceDraft => ({
  content: source.content ?? '',
  quantity: String(source.quantity ?? ''),
  unit: source.unit ?? '',
  tradeAddress: source.tradeAddress ?? '',
  lng: source.lng,
  lat: source.lat,
  VID: source.VID ?? null,
  images: photosOf(photo),
  video: source.video || null,
});

export const checksOf = ({ content, images, VID, quantity, unit, tradeAddress }: SourceDraft): Check[] => [
  [!content.trim(), '货源描述不能为空'],
  [!images.length, '请添加图片'],
  [images.length < LEAST_PHOTOS, '图片不能少于三张'],
  [VID === null, '请选择分类'],
  [!quantity, '数量不能为空'],
  [Number(quantity) === 0, '数量不能为0'],
  [!unit, '请选择单位'],
  [!tradeAddress, '请选择所在地'],
];

export const requestOf = ({ content, quantity, unit, tradeAddress, VID, lng, lat, images, video }: SourceDraft) => ({
  content,
  quantity: Number(quantity),
  unit,
  tradeAddress,
  VID,
  lng,
  lat,
  photo: images.join(),
  ...(video && { video }),
});
