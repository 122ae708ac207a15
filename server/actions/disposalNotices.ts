/*
 * Lists disposal notices by filter and manages the categories, or saved filters, that an account
 * keeps. A list request either names a saved category, whose filter is then used, or brings its
 * own filter. Changes to a category go through categoryBy, which searches only the account's own,
 * so an id from another account is answered like a deleted one.
 */
import type { NoticeFilterData } from '../../src/pages/auction/notices/noticeFilter';
import type { DisposalNoticeRow, SavedDisposalCategory } from '../../src/pages/auction/notices/notices';
import { accountOf } from '../users/accounts';
import { type Action, type Actions, Failure, loggedIn } from '../action';
import { type DisposalNotice, kinds } from '../data/disposalNotices';
import { industries } from '../data/lots';
import { factories } from '../data/lots/factories';
import { provinces } from '../data/places';
import { categoriesOf, deleteCategory, makeDefault, noticesFor, saveCategory } from '../disposal/disposalCategories';
import { titleIn } from '../requests/fields';
import { pageOf } from '../requests/paging';
import type { Session } from '../http/session';

/**
 * Leaves out a city that has the same name as its province, which would otherwise be listed twice
 * in the menu row. Several factories in one city still give repeats, which the Set below removes.
 */
const citiesOf = (province: string) =>
  factories.filter((factory) => factory.province === province && factory.city !== province).map(({ city }) => city);

const filterData: NoticeFilterData = {
  channel: [...industries],
  category: provinces.map((province) => [province, ...new Set(citiesOf(province))]),
  type: kinds.map(({ name }) => name),
};

/**
 * Stands in for visitors and for accounts with nothing saved. Its id 0 counts as no saved category
 * when the list is asked for, so the filter of the request applies.
 */
const EVERYTHING: SavedDisposalCategory = { id: 0, title: '全部公告', defaultRule: true, push: false };

function categoryBy(id: unknown, session: Session) {
  const category = categoriesOf(accountOf(session)!).find((one) => String(one.id) === String(id));
  if (!category) throw new Failure('该分类已被删除');
  return category;
}

/**
 * A time with a colon is replaced by the clock part of updateTime with seconds added: "2024-05-01
 * 09:30" loses its first 11 characters and becomes "09:30:00". Other times are passed on as they
 * are.
 */
const row = ({ id, title, time, updateTime, pictures, attachments }: DisposalNotice): DisposalNoticeRow => ({
  id,
  title,
  time: time.includes(':') ? `${updateTime.slice(11)}:00` : time,
  isImg: pictures.length > 0,
  isEnclosure: attachments.length > 0,
});

const setPush = (push: boolean): Action =>
  loggedIn(({ id }, session) => {
    // Writes to the category object itself, which relies on categoriesOf handing out the stored
    // objects and not copies.
    categoryBy(id, session).push = push;
    return push ? '已加为推送，有新公告将通知您' : '已取消推送';
  });

export const disposalNoticeActions: Actions = {
  'business/queryDisposalFilter.do': () => filterData,

  'business/queryNewDisposal.do': ({ corpDisposalID, page, pageSize, ...filter }, session): DisposalNoticeRow[] => {
    // An id that is absent, 0 or not a number means no saved category. Visitors have none either,
    // so their requests use the filter sent along instead of failing.
    const isSaved = Boolean(Number(corpDisposalID)) && accountOf(session) !== undefined;
    const found = noticesFor(isSaved ? categoryBy(corpDisposalID, session).filter : filter);
    return pageOf(found, { page, pageSize }).map(row);
  },

  'business/queryCorpDisposa.do': (_body, session): SavedDisposalCategory[] => {
    const account = accountOf(session);
    const own = account ? categoriesOf(account) : [];
    // The default is a matter of position: the first category is marked, so the order that
    // categoriesOf gives decides it.
    return own.length
      ? own.map(({ id, title, push }, index) => ({ id, title, push, defaultRule: index === 0 }))
      : [EVERYTHING];
  },

  'business/saveCorpDisposa.do': loggedIn(({ title, channel, category, type, search }, session) => {
    return saveCategory(accountOf(session)!, titleIn(title, '请填写名称'), { channel, category, type, search });
  }),

  'business/defaultRuleCorpDisposa.do': loggedIn(({ id }, session) => {
    makeDefault(accountOf(session)!, categoryBy(id, session));
    return '设置成功';
  }),
  'business/pushCorpDisposa.do': setPush(true),
  'business/detelePushCorpDisposa.do': setPush(false),
  'business/deleteCorpDisposa.do': loggedIn(({ id }, session) => {
    deleteCategory(accountOf(session)!, categoryBy(id, session));
    return '删除成功';
  }),
};
