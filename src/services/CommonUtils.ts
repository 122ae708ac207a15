export * from './values/changeTexts';
export * from './values/timeColors';
export { cokeColor, priceColor, uadColor } from './values/priceColors';
export * from './quotes/priceTables';
export * from './storage/readMarks';
export * from './values/listLimits';
export * from './values/records';
export * from './values/texts';
export * from './regions/provinceAndCity';
