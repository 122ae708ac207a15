/** What a search for notices can be narrowed down by. */
export type NoticeFilterData = {
  /** Industries. */
  channel: string[];
  /** Regions; each group begins with its province. */
  category: string[][];
  type: string[];
};

/** What notices are found by, each list of choices joined by commas. All of it may be missing. */
export type NoticeFilterOption = { channel?: string; category?: string; type?: string; search?: string };

export type NoticeChoices = { channel: string[]; category: string[]; type: string[]; search: string };

export const NO_CHOICES: NoticeChoices = { channel: [], category: [], type: [], search: '' };

let kept = NO_CHOICES;

/** What was chosen last; it stays until it is reset, also when the screen has closed. */
export const lastChoices = (): NoticeChoices => kept;
export function keepChoices(choices: NoticeChoices): void {
  kept = choices;
}

export const optionOf = (choices: NoticeChoices): NoticeFilterOption =>
  Object.fromEntries(
    Object.entries(choices)
      .map(([name, chosen]) => [name, String(chosen)])
      .filter(([, text]) => text),
  );

const partsOf = ({ channel = '', category = '', type = '', search = '' }: NoticeFilterOption) => [channel, category, type, search];

export const summaryOf = (option: NoticeFilterOption): string => partsOf(option).filter(Boolean).join('/');

const LONGEST_NAME = 47;

/** The name under which a filter could be saved. Of a long one only the most telling part is left. */
export function suggestedName(option: NoticeFilterOption): string {
  const all = partsOf(option);
  const [channel, category, type, search] = all;
  const isLong = all.join('').length > LONGEST_NAME;
  const told = isLong ? category || search || channel || type : all.join('');
  const shortened = told.length > LONGEST_NAME ? `${told.slice(0, LONGEST_NAME)}...` : told;
  return shortened.replace(/[,/]/g, '').slice(0, LONGEST_NAME);
}
