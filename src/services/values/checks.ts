const tagOf = (value: unknown) => Object.prototype.toString.call(value);

export const isArray = (value: unknown): value is any[] => Array.isArray(value);
export const isObject = (value: unknown): value is Record<string, any> =>
  tagOf(value) === '[object Object]';
export const isString = (value: unknown): value is string => typeof value === 'string';
export const isNumber = (value: unknown): value is number => typeof value === 'number';
export const isNull = (value: unknown): value is null => value === null;
export const isUndefined = (value: unknown): value is undefined => value === undefined;
export const isNullOrUndefined = (value: unknown): value is null | undefined => value == null;

export function isNullOrUndefinedOrBlank(value: any): boolean {
  return value == null || value.length === 0;
}

export function isJSON(value: unknown): boolean {
  if (!isString(value) || !value) return false;
  try {
    JSON.parse(value);
    return true;
  } catch {
    return false;
  }
}

/** Digits with a sign and a point, each of which may be missing. */
export function isNum(value: unknown): boolean {
  return value != null && /^(?=.)[+-]?\d*(?:\.\d*)?$/.test(String(value));
}

/** Whether a value is there and reads as a number; 0 counts. */
export function numIsNotEmpty(value: unknown): boolean {
  return (Boolean(value) || value === 0) && !Number.isNaN(Number(value));
}

/** Whether a text is the number of a mobile phone, in digits alone. */
export const isMobileNumber = (text: string): boolean => /^1\d{10}$/.test(text);
