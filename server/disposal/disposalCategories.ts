/*
 * Keeps each account's saved filters in memory and finds the notices that match them. The order of
 * a list carries meaning, since its first entry is the default. Changes go through categoriesOf,
 * which fills in an account's starting list when it is first needed, and then store a new array.
 */
import type { NoticeFilterOption } from '../../src/pages/auction/notices/noticeFilter';
import type { SavedDisposalCategory } from '../../src/pages/auction/notices/notices';
import type { Account } from '../users/accounts';
import { type DisposalNotice, disposalNotices } from '../data/disposalNotices';

type Category = Omit<SavedDisposalCategory, 'defaultRule'> & { filter: NoticeFilterOption };

const PUSHED = 3;
let lastId = 678_000;

const category = (title: string, filter: NoticeFilterOption, push = false): Category => ({ id: ++lastId, title, push, filter });

/** What companies have saved before the server's start. */
const usual = () => [
  category('江苏浙江废旧物资', { category: '江苏,浙江', type: '物资处理' }),
  category('全国拍卖招标', { type: '拍卖招标' }),
  category('钢铁冶金', { channel: '钢铁冶金' }),
];

const saved = new Map<number, Category[]>();

/** The filters that an account has saved, its default first. */
export function categoriesOf(account: Account): readonly Category[] {
  // The starting list is stored at once, as usual() hands out new ids on every call. An emptied
  // list is stored too, so the usual filters don't return once a company has deleted them.
  const known = saved.get(account.id) ?? (account.company ? usual() : []);
  saved.set(account.id, known);
  return known;
}

export function saveCategory(account: Account, title: string, filter: NoticeFilterOption): number {
  const added = category(title, filter);
  // Added at the end, so the default stays, unless the list was empty and this becomes it.
  saved.set(account.id, [...categoriesOf(account), added]);
  return added.id;
}

export function deleteCategory(account: Account, { id }: Category): void {
  // Deleting the default makes the next in line the default.
  saved.set(account.id, categoriesOf(account).filter((one) => one.id !== id));
}

export function makeDefault(account: Account, chosen: Category): void {
  // Compares objects, not ids: chosen has to come from categoriesOf, or the list would hold it
  // twice.
  saved.set(account.id, [chosen, ...categoriesOf(account).filter((one) => one !== chosen)]);
}

/**
 * No choice lets everything through. Otherwise one of the comma-separated words must equal one of
 * the texts in full: "江苏,浙江" fits an owner whose province is 江苏, whatever the city.
 */
const isAmong = (chosen: unknown, ...texts: string[]) => !chosen || String(chosen).split(',').some((text) => texts.includes(text));

/** The notices that a filter finds. */
export const noticesFor = ({ channel, category: regions, type, search }: NoticeFilterOption): DisposalNotice[] =>
  disposalNotices.filter(
    ({ owner, kind, section, title }) =>
      isAmong(channel, owner.industry) &&
      isAmong(regions, owner.province, owner.city) &&
      isAmong(type, kind, section) &&
      (!search || title.includes(search)),
  );

/** The newest notices of the categories that are pushed. */
export function noticesPushedTo(accountId?: number): DisposalNotice[] {
  const pushed = (saved.get(accountId ?? 0) ?? []).filter(({ push }) => push);
  // The limit holds for each category, before doubles go: two categories with three notices each
  // and one in common give five.
  return [...new Set(pushed.flatMap(({ filter }) => noticesFor(filter).slice(0, PUSHED)))];
}
