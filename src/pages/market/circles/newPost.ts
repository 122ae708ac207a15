import type { Check } from '@/components/form/sendForm';
import type { PostType } from '@/services/market/quanPost';

/** The texts of a form for a post. */
export type NewPost = {
  title: string;
  content: string;
  price: string;
  quantity: string;
  unit: string;
  tradeType: string;
  tradeAddress: string;
};

export const EMPTY_POST: NewPost = {
  title: '',
  content: '',
  price: '',
  quantity: '',
  unit: '',
  tradeType: '发货',
  tradeAddress: '',
};

export const TRADE_TYPES = ['发货', '自提'];

const UNITS = ['吨', '千克', '件', '卷', '支', '张', '米', '台'];

/** The units to choose from; the usual one of a category can be another. */
export const unitsWith = (unit: string): string[] => (!unit || UNITS.includes(unit) ? [...UNITS] : [...UNITS, unit]);

export const checksOf = (post: NewPost, type: PostType): Check[] => [
  [!post.title.trim(), '标题不能为空'],
  [!post.content.trim(), '描述不能为空'],
  [type === 'sell' && !post.price, '单价不能为空'],
  [!post.quantity, '总量不能为空'],
  [!post.unit, '请选择单位'],
  [!post.tradeType, '请选择交货方式'],
  [!post.tradeAddress, '请选择交货地'],
];

/** What is sent. Only offers have a price and photos. */
export function bodyOf({ price, ...post }: NewPost, type: PostType, vid: unknown, photos: readonly string[]): object {
  return {
    ...post,
    tradeAddress: post.tradeAddress.replace(' ', ','),
    type,
    vid,
    ...(type === 'sell' && { price, ...(photos.length && { photo: photos.join() }) }),
  };
}
