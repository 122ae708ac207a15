import { picture } from '../pictures';

const SURNAMES = '王李张刘陈杨黄赵周吴徐孙马朱胡郭何林高罗郑梁谢宋唐许韩冯邓曹彭曾萧田董潘袁蔡蒋余';
const GIVEN = ['建国', '海燕', '志强', '丽华', '伟东', '晓峰', '国庆', '秀英', '文斌', '红梅', '振华', '永刚', '金龙', '春生', '小军', '雪梅', '德胜', '明辉', '玉兰', '立新', '卫平', '宏伟', '家豪'];

export type Person = { name: string; tel: string; avatar: string };

/** One of some 900 people who are in the trade; the same number is always the same person. */
export function person(number: number): Person {
  return {
    name: SURNAMES[number % SURNAMES.length] + GIVEN[(number * 7) % GIVEN.length],
    tel: `1370000${String(number % 10_000).padStart(4, '0')}`,
    avatar: picture('person', 1000 + number),
  };
}
