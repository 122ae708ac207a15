/*
 * Walks the article feed in a browser, mostly as a signed-in author, with a block for visitors. A
 * test opens the app, shows a screen by name and keeps the locators it got, which stay in use when
 * other screens have come and gone. Thus a card can be checked after the article, the author or
 * the login that lay over it. Forced answers and routes are set right before the step that should
 * meet them. Where no card can show the outcome, the test asks the server itself.
 */
import type { Locator } from '@playwright/test';

import { expect, test } from '../app';
import { button, confirm, frame, link } from '../controls';
import { passLogin } from '../phone';
import { requestsOf } from '../requests';

// Holds for the whole file, except for the visitors' block, which sets its own.
test.use({ as: 'author' });

/**
 * The text may stand anywhere in a card, so it has to be peculiar to one card where a single one
 * is meant. The locator looks again at each use and thus follows a card that is drawn anew.
 */
const card = (feed: Locator, title: string | RegExp) => feed.getByTestId('feed-card').filter({ hasText: title });
const STORY = '接下来还有多少空间';

test('a reader follows, praises and comments, and every screen shows the same', async ({ app, page }) => {
  await app.open();
  const feed = await app.show('ZelvoNumberListPage', { type: 'news', index: 1 });
  const story = card(feed, STORY);
  // The pattern also fits 取消点赞, so this locator finds the button before and after the praise.
  const praise = story.getByRole('button', { name: /点赞/ });
  const comments = story.getByRole('button', { name: '评论' });
  // Both counts are read before the first tap, as all later expectations are reckoned from them.
  // With 5 praises and 2 comments, the card shows 6 after the praise, and 5 and 3 at the end.
  const [praises, commented] = [Number(await praise.innerText()), Number(await comments.innerText())];

  await praise.click();
  await expect(praise).toHaveText(String(praises + 1));
  const author = story.getByTestId('feed-author');
  // The name is the first run without white space, and the fans are the digits right before 粉丝.
  // From "老陈", a line break and "128粉丝" come "老陈" and "128". The middle part is lazy: a greedy one
  // would leave only the "8" to the digits. Text that doesn't fit gives null and ends the test
  // here.
  const [name, fans] = /^(\S+)[^]*?(\d+)粉丝/.exec(await author.innerText())!.slice(1);
  await button(story, '关注').click();
  await expect(button(story, '已关注')).toBeVisible();
  // The fans were cut from text, so without Number "128" + 1 would become "1281".
  await expect(author).toContainText(`${Number(fans) + 1}粉丝`);

  await story.getByTestId('feed-article').click();
  const article = await app.screen('NewsContentPage');
  // The name comes from the card, so this also checks that the article names the same author.
  await frame(article).getByText(name, { exact: true }).click();
  await app.screen('MyZelvoIndexPage');
  await page.keyboard.press('Escape');
  await app.screen('NewsContentPage');
  await link(article, '已关注').click();
  await button(page, '是的').click();
  await confirm(page, '操作成功');
  // The first link of the reactions takes back the praise given on the card, so the count falls
  // from praises + 1 to praises.
  await frame(article).locator('[data-part=reactions] a').first().click();
  await button(page, '是的').click();
  await expect(frame(article).locator('[data-part=reactions] a').first()).toHaveText(String(praises));
  await article.getByPlaceholder('想说两句').fill('说得对');
  await button(article, '发送').click();
  // The comment has to be accepted before the screen is left, since the card's count is checked
  // next.
  await page.getByText('评论成功!').waitFor();
  await app.back();

  // From here on the card must show what was done in the article, though the test neither opens
  // the feed again nor touches the card.
  await expect(praise).toHaveText(String(praises));
  await expect(comments).toHaveText(String(commented + 1));
  await expect(button(story, '关注')).toBeVisible();

  await expect(author).toContainText(`${fans}粉丝`);

  // The other way round: a follow on the author's own screen has to reach the card as well.
  await author.click();
  await button(await app.screen('MyZelvoIndexPage'), '关注').click();
  await confirm(page, '操作成功');
  await app.back();
  await expect(button(story, '已关注')).toBeVisible();
});

test('what the server refuses leaves a card as it was', async ({ app, page }) => {
  await app.open();
  const feed = await app.show('ZelvoNumberListPage');
  // Positions count from 0, so this is the second card.
  const first = feed.getByTestId('feed-card').nth(1);
  const praise = first.getByRole('button', { name: '点赞' });
  const before = await praise.innerText();
  // Set before the tap, so that the refusal is what the tap's request meets. Its message has to
  // reach the user, and the count has to stay.
  await app.nextAnswer('business/savePraise.do', { code: 1, message: '请稍后再试' });
  await praise.click();
  await confirm(page, '请稍后再试');
  await expect(praise).toHaveText(before);

  // This refusal offers a way out instead of a plain notice: 开通 leads to the account's screen. The
  // card must still offer 关注 afterwards.
  await app.nextAnswer('business/saveZelvoSignFollow.do', { code: 1, message: '您尚未开通泽沃号' });
  await button(first, '关注').click();
  await button(page, '开通').click();
  await app.screen('MyZelvoIndexPage');
  await app.back();
  await expect(button(first, '关注')).toBeVisible();
});

test('a follow shows on all cards of the author', async ({ app }) => {
  await app.open();
  const [story] = (await app.post('business/queryZelvoListArticle.do', { channelID: 600, page: 1, pageSize: 1 })).result;
  // Two different articles by one author, whose zelvoSignID comes as text in the second. Cards
  // must therefore recognise an author whether the ID is a number or a string.
  const returnValue = [story, { ...story, articleID: 1, zelvoSignID: String(story.zelvoSignID) }];
  // Set after the post above, which asks the same path and needs the real answer.
  await app.nextAnswer('business/queryZelvoListArticle.do', { body: { ok: true, returnValue } });
  const feed = await app.show('ZelvoNumberListPage');
  await button(feed, '关注').first().click();
  await expect(button(feed, '已关注')).toHaveCount(2);
});

test('a tab that is a link leaves the chosen channel; another one shows its own articles', async ({ app, page }) => {
  await app.open();
  // Listens before the feed opens, so the first load is in the list too.
  const asked = requestsOf(page, 'queryZelvoListArticle.do');
  const feed = await app.show('ZelvoNumberListPage', { index: 2 });
  await expect(feed.getByRole('tab', { selected: true })).toHaveText('不锈钢');
  await feed.getByTestId('feed-card').first().waitFor();
  await feed.getByRole('tab', { name: '废钢地图' }).click();
  await app.screen('QuanPage', { showWebViewTitleBar: true });
  await app.back();
  await expect(feed.getByRole('tab', { selected: true })).toHaveText('不锈钢');
  await feed.getByRole('tab', { name: '有色金属' }).click();
  await expect(feed.getByTestId('feed-card').first()).toContainText(/铜|铝|锌|铅|镨|电瓶/);
  // The list is complete and in order: channel 602 at the start, 603 after the last tap. The tab
  // that is a link asked for no articles, and coming back from it loaded nothing again.
  expect(asked.map(({ channelID, page: number }) => [channelID, number])).toEqual([
    [602, 1],
    [603, 1],
  ]);
});

test('an author reads what others made of an article, and answers', async ({ app, page }) => {
  await app.open();
  // The account's sms in the title tells this article from others, as the card is sought by its
  // text.
  const title = `三张照片看懂压块 ${app.account!.sms}`;
  const content = '<br><p>断面要密实<br><br></p>';
  await app.post('business/saveArticle.do', { channelID: 601, title, content, defaultPicUrl: null });
  // Kept before the reader logs in, because the writer has to come back further down.
  const author = app.account!;

  await app.logIn('author');
  const feed = await app.show('ZelvoNumberListPage', { type: 'news', index: 1 });
  await card(feed, title).getByRole('button', { name: '点赞' }).click();
  await card(feed, title).getByRole('button', { name: '取消点赞' }).waitFor();
  await card(feed, title).getByRole('button', { name: '评论' }).click();
  const comments = await app.screen('CommentListPage');
  await comments.getByPlaceholder('想说两句').fill('请问密度多少？');
  await button(comments, '发送').click();
  await comments.getByTestId('comment-row').filter({ hasText: '请问密度多少？' }).waitFor();
  // Two screens are left, the comments and the feed, before the account changes.
  await app.back(2);

  await app.logInAs(author);
  // The screen is told of two messages, which are the reader's one praise and one comment.
  const own = await app.show('ZelvoNumberListPage', { type: 'news', tipCount: 2 });
  await button(own, '您有2条新消息').click();
  const messages = await app.screen('UnreadMessagePage');
  const tips = messages.getByTestId('tip').filter({ hasText: title });
  await expect(tips.getByTestId('praise')).toHaveCount(1);
  await tips.filter({ hasText: '请问密度多少？' }).getByText('请问密度多少？').click();
  const thread = await app.screen('CommentListPage');
  await button(thread.getByTestId('comment-row').filter({ hasText: '请问密度多少？' }), '回复').click();
  await thread.getByPlaceholder(/^回复/).fill('每方两吨');
  // The rows have buttons of the same name, and the one that sends comes last.
  await button(thread, '回复').last().click();
  const answered = thread.getByTestId('comment-row').filter({ hasText: '每方两吨' });
  // The controls of the answer come before those of the comment.
  await button(answered, '点赞').first().click();
  // Exactly one, so the praise went to the answer and not to the comment it stands under.
  await expect(button(answered, '取消点赞')).toHaveCount(1);
  await app.back(2);
  await expect(own.getByText('条新消息')).toHaveCount(0);
});

test.describe('a visitor', () => {
  test.use({ as: 'visitor' });

  test('who praises goes on after the login', async ({ app }) => {
    await app.open();
    const feed = await app.show('ZelvoNumberListPage', { type: 'news', index: 3 });
    const first = feed.getByTestId('feed-card').first();
    // The tap leads to the login instead of a praise. It isn't repeated, so the praise seen at the
    // end must have been carried across the login.
    await button(first, '点赞').click();
    await passLogin(app, await app.openAccount('author'));
    await expect(button(first, '取消点赞')).toBeVisible();
  });

  test('praises an article that stands on another page after the login', async ({ app, page }) => {
    await app.open();
    // Asks for the first article of channel 603, which is what the feed shows at index 3. The ID
    // is needed later, when the card is gone.
    const { result } = await app.post('business/queryZelvoListArticle.do', { channelID: 603, page: 1, pageSize: 1 });
    const feed = await app.show('ZelvoNumberListPage', { type: 'news', index: 3 });
    await button(feed.getByTestId('feed-card').first(), '点赞').click();
    const account = await app.openAccount('author');
    // Set once the card was tapped, so only the lists loaded from now on are empty. After the
    // login the praised article has no card.
    await page.route('**/queryZelvoListArticle.do', (route) => route.fulfill({ json: { ok: true, returnValue: [] } }));
    await passLogin(app, account);
    const isPraised = async () => (await app.post('business/getZelvoNews.do', { id: result[0].articleID })).result.isPraise;
    // The praise goes out on its own after the login, so the server is asked until it knows of it.
    await expect.poll(isPraised).toBe(true);
  });

  test('praises a comment that the list no longer shows after the login', async ({ app, page }) => {
    await app.open();
    const { result } = await app.post('business/queryZelvoListArticle.do', { channelID: 600, page: 1, pageSize: 20 });
    // Takes the first article with a count of comments above zero. If none of the 20 had one, this
    // line would throw.
    const { generalID } = result.find(({ comments }: { comments?: number }) => comments);
    const thread = await app.show('CommentListPage', { generalID });
    await button(thread.getByTestId('comment-row').first(), '点赞').first().click();
    const account = await app.openAccount('author');
    // Lists of up to 20 comments come back empty, while larger ones pass. The question below asks
    // for 90 and so gets the real comments.
    await page.route('**/queryComment2.do', (route) =>
      route.request().postDataJSON().pageSize > 20 ? route.fallback() : route.fulfill({ json: { ok: true, returnValue: [] } }),
    );
    await passLogin(app, account);
    const praised = async () =>
      (await app.post('business/queryComment2.do', { generalID, page: 1, pageSize: 90 })).result.filter(
        ({ isPraise }: { isPraise?: boolean }) => isPraise,
      );
    // Exactly one: the comment tapped before the login and no other.
    await expect.poll(praised).toHaveLength(1);
  });
});

test('authors who change their name find it on the cards of their articles', async ({ app, page }) => {
  await app.open();
  const title = `改名之前 ${app.account!.sms}`;
  await app.post('business/saveArticle.do', { channelID: 601, title, content: '<p>压块</p>', defaultPicUrl: null });
  const feed = await app.show('ZelvoNumberListPage', { type: 'news', index: 1 });
  await card(feed, title).getByTestId('feed-article').click();
  const article = await app.screen('NewsContentPage');
  await button(await app.show('MyZelvoIndexPage'), '头像').click();
  const form = await app.screen('EditZelvoUserPage');
  await form.getByPlaceholder('请输入昵称').fill('江阴老陈');
  await button(form, '保存').click();
  await confirm(page, '修改成功');
  await app.back();
  // The article and the feed were open before the name changed, and the test doesn't open them
  // again. Both have to take over the new name.
  await expect(frame(article).getByText('江阴老陈', { exact: true })).toBeVisible();
  await app.back();
  await expect(card(feed, title).getByTestId('feed-author')).toContainText('江阴老陈');
});

test('the fans of an account lead to theirs', async ({ app }) => {
  await app.open();
  const fans = await app.show('FansListPage', { corpID: 10_003, isFans: true, title: '粉丝' });
  await fans.getByTestId('fan').first().click();
  await app.screen('MyZelvoIndexPage');
});

test('a tap on the channel in sight loads it again', async ({ app, page }) => {
  await app.open();
  const feed = await app.show('ZelvoNumberListPage', { type: 'news' });
  await expect(feed.getByTestId('feed-card').first()).toBeVisible();
  // Listens only after the first cards are there, so that their request isn't counted.
  const asked = requestsOf(page, 'business/queryZelvoListArticle.do');
  await feed.getByRole('tab', { selected: true }).click();
  // An array matches only at equal length: one tap gives one request, and it starts at page 1
  // again.
  await expect.poll(() => asked).toMatchObject([{ page: 1 }]);
});
