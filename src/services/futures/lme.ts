const codes = (first: number, last = first) =>
  Array.from({ length: last - first + 1 }, (_, index) => `0${first + index}`);

const LME = new Set(
  [
    ['050101', '050109', '050113', '050117', '050121', '050125'],
    codes(50140, 50146),
    codes(50151, 50156),
    codes(50158, 50169),
  ].flat(),
);

/** Whether a code is that of a London metal contract; the code can stand behind an "@". */
export function isLme(code?: string | number | null): boolean {
  const [whole, part] = String(code ?? '').split('@');
  return LME.has(part ?? whole);
}
