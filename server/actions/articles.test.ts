import { openTestAccount, type SampleAccount } from '../users/accounts';
import { articles } from '../data/articles';
import type { Session } from '../http/session';
import { articleActions } from './articles';
import { articleDetailActions } from './articleDetails';
import { commentActions } from './comments';
import { socialActions } from './social';

const actions = { ...articleActions, ...articleDetailActions, ...commentActions, ...socialActions };
const as = (like: SampleAccount): Session => ({ id: like, accountId: openTestAccount(like).id });
const run = (action: string, body: object, session: Session): any => actions[`${action}.do`](body, session);

const [first] = articles;
const read = (session: Session, id: number = first.id) => run('applets/getNews2', { id }, session);

test('what readers do with an article shows in its next reply', () => {
  const reader = as('member');
  const before = read(reader).article;
  const { generalID } = before;
  run('index/saveOrdeleteFavorite', { generalID: first.id }, reader);
  run('index/saveComment', { generalID, content: ' 价格准确 ' }, reader);
  const [comment] = run('index/queryComment2', { generalID }, reader);
  run('index/saveComment', { generalID, content: '同意', commentID: comment.commentID }, as('trial'));
  run('index/saveOrdeletePraise', { commentID: comment.commentID }, reader);

  expect(read(reader).article).toMatchObject({ isFavorite: true, countComment: before.countComment + 2 });
  expect(read(as('trial')).article.isFavorite).toBe(false);
  expect(run('index/queryComment2', { generalID }, reader)[0]).toMatchObject({
    content: '价格准确',
    praises: 1,
    isPraise: true,
    listComment: [{ content: '同意', toUser: expect.stringContaining(comment.userName) }],
  });
});

test('refuses visitors, empty texts and odd fields', () => {
  const visitor = { id: 'visitor' };
  expect(() => run('index/saveComment', { generalID: 1, content: 'a' }, visitor)).toThrow('请先登录');
  expect(() => run('index/saveOrdeleteFavorite', { generalID: first.id }, visitor)).toThrow('请先登录');
  expect(() => run('index/saveComment', { generalID: 1, content: ' ' }, as('trial'))).toThrow('请输入');
  const answer = { generalID: 1, content: 'a', toUser: { name: 'b' } };
  expect(() => run('index/saveComment', answer, as('trial'))).toThrow('参数错误');
});

test('who is no member gets the beginning of a closed article, and the offer with it', () => {
  const { id, body } = articles.find(({ membersOnly }) => membersOnly)!;
  const closed = read(as('trial'), id);
  expect(closed.role).toBe(false);
  expect(closed.article.content).toContain('先抑后扬');
  expect(closed.article.content).not.toContain('华东');
  expect(closed.article.description2).not.toContain('华东');
  expect(run('news/getNews', { id }, { id: 'visitor' }).content).not.toContain('华东');
  expect(read(as('member'), id)).toMatchObject({ role: true, article: { content: body } });
});
