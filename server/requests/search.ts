/**
 * The rows that a search text finds. Each of its words must stand in one of the row's texts. When no
 * row has them, the letters of each word are enough, in any order: "钢厂调价" finds "钢厂下调采购价".
 */
export function found<Row>(rows: readonly Row[], textsOf: (row: Row) => readonly string[], search: unknown): Row[] {
  const words = String(search ?? '').split(/\s+/).filter(Boolean);
  const rowsWhere = (holds: (text: string, word: string) => boolean) =>
    rows.filter((row) => {
      const texts = textsOf(row);
      return words.every((word) => texts.some((text) => holds(text, word)));
    });
  const exact = rowsWhere((text, word) => text.includes(word));
  return exact.length ? exact : rowsWhere((text, word) => [...word].every((letter) => text.includes(letter)));
}
