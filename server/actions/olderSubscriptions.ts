import type { ChoiceColumn } from '../../src/pages/disposal/subscriptions/choices';
import type { CorpDisposalSubscription } from '../../src/pages/disposal/subscriptions/olderSubscription';
import { type Account, accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { industries } from '../data/lots';
import { categoriesOf, deleteCategory, saveCategory } from '../disposal/disposalCategories';
import { textIn } from '../requests/fields';
import { pageOf } from '../requests/paging';
import { regions } from './olderBoard';

function categoryBy(id: unknown, account: Account) {
  const found = categoriesOf(account).find((one) => String(one.id) === String(id));
  if (!found) throw new Failure('该订阅已删除');
  return found;
}

export const olderSubscriptionActions: Actions = {
  'disposal/addDisposaltype.do': (): ChoiceColumn[] => [
    { name: 'channel', values: industries.map((text) => ({ text })) },
    {
      name: 'category',
      values: regions.values.slice(1).map(({ text, values = [] }) => ({ text, values: values.slice(1).map((city) => ({ text: city.text })) })),
    },
  ],

  'disposal/queryCorpDisposal.do': loggedIn((body, session): CorpDisposalSubscription[] => {
    const own = categoriesOf(accountOf(session)!).map(({ id, title, push, filter }) => ({ id, title, push, ...filter }));
    return body?.page ? pageOf(own, body) : own;
  }),

  'disposal/saveCorpDisposa.do': loggedIn(({ id, push, ...fields }, session) => {
    const account = accountOf(session)!;
    const [type, channel, category, search] = [fields.type, fields.channel, fields.category, fields.search].map(textIn);
    const filter = { type, channel, category, search };
    const title = [search, type, channel, category].filter(Boolean).join('、') || '全部处置信息';
    const saved = categoryBy(id || saveCategory(account, title, filter), account);
    Object.assign(saved, { title, filter, push: push === true });
    return '保存成功';
  }),

  'disposal/deleteCorpDisposa.do': loggedIn(({ id }, session) => {
    const account = accountOf(session)!;
    deleteCategory(account, categoryBy(id, account));
    return '删除成功';
  }),
};
