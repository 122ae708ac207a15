import type { StyleProp, TextStyle } from 'react-native';

import { priceColor } from '@/services/values/priceColors';
import { timeColor } from '@/services/values/timeColors';

/** How a cell is coloured: a colour, a style, or a function from the cell's text to a style. */
export type ColorRule = string | TextStyle | ((text: any) => StyleProp<TextStyle>);

export type PriceTableLayout = {
  headers: string[];
  /** The field of the record that each column shows. */
  itemKeys: string[];
  /** The relative width of each column. */
  flexArr: number[];
  /** The rules of the coloured columns. */
  colorRule: Record<number, ColorRule>;
};

const RULES: Record<string, ColorRule> = { uad: priceColor, col: priceColor, dateTime: timeColor };

/** A column as some tables' answers describe it: its title, the field it shows and its relative width. */
export type TableColumn = { name: string; value: string; flex?: number | null };

const WIDTH = 3;

/** The layout of a table whose columns the server chooses. */
export function tableLayoutOf(columns: readonly TableColumn[]): PriceTableLayout {
  const rules = columns.flatMap(({ value }, column) => (Object.hasOwn(RULES, value) ? [[column, RULES[value]]] : []));
  return {
    headers: columns.map(({ name }) => name),
    itemKeys: columns.map(({ value }) => value),
    flexArr: columns.map(({ flex }) => flex ?? WIDTH),
    colorRule: Object.fromEntries(rules),
  };
}

function layout(titles: string, fields: string): PriceTableLayout {
  const names = titles.split(' ');
  return tableLayoutOf(fields.split(' ').map((value, column) => ({ name: names[column], value, flex: 1 })));
}

/** The layouts of the server's price tables, each under the name that the server gives the table. */
export const priceTableConfig: Record<string, PriceTableLayout> = {
  唐山钢坯: layout('钢厂 价格 涨跌 日期', 'remarks priceStr uad dateTime'),
  下游表现: layout('品名 钢厂 价格 涨跌 日期', 'name remarks priceStr uad dateTime'),
  '钢坯库存/万吨': layout('仓库 库存/万吨 幅度 日期', 'name priceStr uad dateTime'),
  轧线开工率: layout('品名 开工率 幅度 日期', 'name priceStr uad dateTime'),
  投放量: layout('钢厂 数量/万吨 增幅 日期', 'remarks priceStr uad dateTime'),
  成本利润: layout('品名 价格 涨跌 日期', 'name priceStr uad dateTime'),
  '钢坯需求量/日均': layout('类型 需求量/万吨 增幅 日期', 'remarks priceStr uad dateTime'),
  '普氏指数/美金': layout('指标 价格 涨跌 日期', 'place priceStr uad dateTime'),
  '港口库存/万吨': layout('指标 数量/万吨 涨跌 日期', 'place priceStr uad dateTime'),
  '港口报价/元': layout('港口 品名 品位 价格 涨跌 日期', 'place name specification priceStr uad dateTime'),
  '外盘参考/美金': layout('品名 品位 价格 涨跌 日期', 'name specification priceStr uad dateTime'),
  '海运费/美金': layout('路线 价格 涨跌 日期', 'name priceStr uad dateTime'),
  港口报价: layout('品名 类型 报价 涨跌 日期', 'name priceType priceStr uad dateTime'),
  '煤焦港口库存/万吨': layout('品名 报价 涨跌 日期', 'name priceStr uad dateTime'),
  OtherTable: layout('调价 开始时间 落地时间', 'col col2 col3'),
  铁厂报价: layout('名称 规格 价格 涨跌 备注', 'material steelMill priceStr uad diameter'),
  优质铁厂: layout('名称 规格 价格 涨跌 备注', 'material steelMill priceStr uad diameter'),
  优质经销商: layout('材质 钢厂 直径 价格 涨跌', 'material steelMill diameter priceStr uad'),
};

/** The layout of the table with that name, or the usual one. */
export function priceTableLayout(name?: string | null): PriceTableLayout {
  return priceTableConfig[name && Object.hasOwn(priceTableConfig, name) ? name : '唐山钢坯'];
}

export function returnColorStyleByType(rule: ColorRule | undefined, text: unknown): StyleProp<TextStyle> {
  if (typeof rule === 'function') return rule(text);
  return typeof rule === 'string' ? { color: rule } : rule;
}
