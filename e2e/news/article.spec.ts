/*
 * Drives the article screen, and the comment list that belongs to it, through reading, sharing,
 * commenting, following links and being refused. Most tests begin with openArticle, which hands
 * back the screen once the title stands in its frame. The article itself is reached inside that
 * frame, while the comment field and its buttons are found on the page around it. What the app
 * asks of the phone is read back with app.callsOf. Where a test needs a particular answer it
 * queues it before the step that sends the request, since an answer queued later would miss that
 * request.
 */
import type { Locator } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button, confirm, frame, link, type View } from '../controls';

/**
 * Passed as a number when a test opens the article, but links inside an article and the stored
 * reading list carry it as text, hence String(WEEKLY) in those expectations.
 */
const WEEKLY = 300301;
const MEMBERS_ONLY = 300503;
/**
 * Its comments hang on another number, 500_000 + GUIDE, which makes 800501; the comment tests
 * expect that one as generalID.
 */
const GUIDE = 300501;
const LOADS = 'applets/getNews2.do';

/**
 * Finds a link by its exact address, for links whose address is a command and not a page. The
 * first match is taken because several links may carry the same command, and Playwright refuses to
 * click when a locator matches more than one.
 */
const verb = (view: View, address: string) => frame(view).locator(`a[href="${address}"]`).first();

/**
 * Logs in before the screen is shown, so that the article is already asked for with that account.
 * Without an account the reader stays a visitor. The wait for the title lets callers use count()
 * and evaluate() right away, which don't wait for content by themselves.
 */
async function openArticle(app: App, id: number, like?: 'member' | 'trial'): Promise<Locator> {
  await app.open();
  if (like) await app.logIn(like);
  const screen = await app.show('NewsContentPage2', { data: { id } });
  await expect(frame(screen).locator('.title')).toBeVisible();
  return screen;
}

/** Marks the page in the frame, so that loading it again would show. */
const markPage = (view: View) => frame(view).locator('body').evaluate(() => ((window as any).marked = true));
/**
 * A property set on window is lost when the document is loaded anew, so after a reload this
 * compares undefined with true and gives false.
 */
const isMarked = (view: View) => frame(view).locator('body').evaluate(() => (window as any).marked === true);

test('an article opens with its tables, pictures and related reading, and is marked as read', async ({
  app,
  page,
}) => {
  const screen = await openArticle(app, WEEKLY, 'member');
  const article = frame(screen);
  await expect(article.locator('.title')).toContainText('废钢周评');
  await expect(article.getByRole('cell', { name: '重废均价' })).toBeVisible();
  // count() reads once without waiting, so it stands after a check that has waited for the
  // content.
  expect(await article.locator('[data-part=content] img').count()).toBeGreaterThan(1);
  await expect(article.getByText('热门推荐')).toBeVisible();
  await expect(article.locator('.banner')).toHaveCount(0);
  // Polled because the reading list may be written after the title shows. The exact list also
  // proves that nothing else was marked.
  await expect.poll(() => page.evaluate(() => (window as any).__app.storage.getIdsForKey('news'))).toEqual([String(WEEKLY)]);
  await expect.poll(() => app.callsOf('takeScreen')).not.toEqual([]);

  const related = article.locator('.related a').first();
  // Read before the click, because the row goes away together with this article.
  const title = await related.locator('.name').innerText();
  await related.click();
  // A related article takes the place of the current one instead of being stacked on it. That is
  // why the routes below hold a single NewsContentPage2 and one step back leaves the articles
  // altogether.
  await expect(screen).toHaveCount(0);
  const next = await app.screen('NewsContentPage2');
  await expect(frame(next).locator('.title')).toHaveText(title);
  expect(await app.routeNames()).toEqual(['Tab', 'NewsContentPage2']);
  await app.back();
  await expect.poll(() => app.callsOf('isTakeScreen')).toContainEqual(['0']);
});

// The mark is set first and checked while the reading is under way, so both the typing and the
// start of the speech lie between the two.
test('typing and reading aloud leave the page where it is', async ({ app, page }) => {
  const screen = await openArticle(app, WEEKLY, 'member');
  await markPage(screen);
  // Sends the characters one by one, so that the page goes through a change for each of them; fill
  // would set the text in one step.
  await page.getByPlaceholder('想说两句').pressSequentially('价格很及时');
  await page.keyboard.press('Tab');
  await link(screen, '开始播报').click();
  await expect(frame(screen).locator('img[src$="online.gif"]')).toBeVisible();
  expect(JSON.stringify(await app.callsOf('speak'))).toContain('废钢周评');
  expect(await isMarked(screen)).toBe(true);
  await link(screen, '停止播报').click();
  await expect(frame(screen).locator('img[src$="static.png"]')).toBeVisible();
});

test('a comment, a favourite and a praise stay', async ({ app, page }) => {
  const screen = await openArticle(app, GUIDE, 'member');
  await button(page, '收藏').click();
  await expect(page.getByRole('button', { name: '取消收藏' })).toBeVisible();

  // The server keeps comments from other tests and runs, so only the difference is checked. A
  // button that reads 4 here must read 5 after the comment and 6 after the reply.
  const count = Number(await page.getByRole('button', { name: '评论', exact: true }).innerText());
  const field = page.getByPlaceholder('想说两句');
  // Blanks alone must not be sent. If they were, the count would have grown by two, not by one,
  // when it is checked below.
  await field.fill('  ');
  await button(page, '发送').click();
  await field.fill('数据不错');
  await button(page, '发送').click();
  await expect(page.getByRole('button', { name: '评论', exact: true })).toHaveText(String(count + 1));
  await expect(field).toHaveValue('');

  // The reply is sent from the field with the other placeholder, and it raises the same count as a
  // comment does.
  await link(screen, '回复黄生的评论').click();
  await page.getByPlaceholder('回复:').fill('我也这么看');
  await button(page, '回复').click();
  await expect(page.getByRole('button', { name: '评论', exact: true })).toHaveText(String(count + 2));
  await link(screen, '赞黄生的评论').click();

  await button(page, '评论').click();
  const rows = (await app.screen('CommentListPage')).getByTestId('comment-row');
  await expect(rows.first()).toContainText('数据不错');
  // The row is found by the text of the reply, yet it also holds the name of the one who was
  // answered. The praise given in the article shows here as a button that takes it back.
  const answered = rows.filter({ hasText: '我也这么看' });
  await expect(answered).toContainText('佛山金源黄生');
  await answered.getByRole('button', { name: '取消点赞' }).click();
  // Taking back a praise must be confirmed first, and so must taking back the favourite below.
  await button(page, '是的').click();
  await expect(answered.getByRole('button', { name: '点赞', exact: true })).toBeVisible();

  await app.back();
  // Ends with the article no longer a favourite, which is the state that the first click of this
  // test relies on.
  await button(screen, '取消收藏').click();
  await button(page, '是的').click();
  await expect(button(screen, '收藏')).toBeVisible();
});

test('a reply that was left is a plain comment afterwards', async ({ app, page }) => {
  const screen = await openArticle(app, GUIDE, 'member');
  await link(screen, '回复黄生的评论').click();
  await expect(page.getByPlaceholder('回复:')).toBeFocused();
  // Leaving the field without a text gives up the reply, so the usual placeholder has to be there
  // again below.
  await page.getByPlaceholder('回复:').blur();
  // The answer comes from here, since other tests count the comments of this article.
  await app.nextAnswer('index/saveComment.do', { body: { ok: true, code: 0, message: '', returnValue: true } });
  // Starts listening before the click, since a request sent earlier than that would be missed.
  const sent = page.waitForRequest('**/index/saveComment.do');
  await page.getByPlaceholder('想说两句').fill('普通评论');
  await button(page, '发送').click();
  // The whole body is compared, so a field left over from the abandoned reply would fail the test.
  // The generalID comes to 800501.
  expect((await sent).postDataJSON()).toEqual({ content: '普通评论', generalID: 500_000 + GUIDE });
});

test('every link of an article does what it says', async ({ app, page }) => {
  const screen = await openArticle(app, GUIDE, 'member');
  // Each entry gives the name of a link, the screen it must open and, where it matters, the data
  // handed to that screen. An article opened by a link has its id as text, the one opened by the
  // test has it as a number.
  const screens: [name: string, route: string, data?: object][] = [
    ['查看评论', 'CommentListPage', { generalID: 500_000 + GUIDE, id: GUIDE, isNew: true }],
    ['阅读本周废钢周评', 'NewsContentPage2', { data: { id: String(WEEKLY) } }],
    ['开通手机行情', 'PurchasePage'],
    ['查看钢厂价格表', 'SteelFactoryDetailPage', { id: 1001 }],
    ['积分活动', 'QuanPage', { url: expect.stringContaining('/mall/'), showWebViewTitleBar: true }],
    ['开通会员', 'NewPurchasePage', {}],
    ['行情走势图', 'ImageGalleryPage', expect.objectContaining({ index: 0, showPageMark: false })],
  ];
  for (const [name, route, data] of screens) {
    await frame(screen).getByRole('link', { name }).first().click();
    await app.screen(route, data);
    await app.back();
    // Waits until the guide is on top again, because the next link is looked for in its frame.
    await app.screen('NewsContentPage2', { data: { id: GUIDE } });
  }

  await link(screen, '打开微信小程序').click();
  // From here on the links call the phone instead of opening a screen, so the calls are checked.
  await expect.poll(() => app.callsOf('wxLaunchMp')).toEqual([['gh_000000000000']]);
  await link(screen, '联系客服专员').click();
  await link(screen, '废钢价格单（PDF）').click();
  // The exact list shows that each link made one call, and in the order of the clicks.
  await expect
    .poll(async () => (await app.callsOf('openURL')).flat())
    .toEqual(['tel:13800008888', expect.stringMatching(/price\.pdf$/)]);
  await link(screen, '分享本文').click();
  await verb(screen, 'http://goshare/WEIXIN_CIRCLE').click();
  await expect
    .poll(async () => (await app.callsOf('shareWithTitleAndPlatformType')).flat())
    .toContain('WEIXIN_CIRCLE');
  // Only the link that names no platform goes through shareWithTitle. The one that names
  // WEIXIN_CIRCLE goes straight there, so the count stays at one.
  expect(await app.callsOf('shareWithTitle')).toHaveLength(1);
  await link(screen, '关注我们').click();
  await verb(screen, 'http://goshare/TAKE_PHOTO').click();
  await expect(page.getByText('请选择分享平台')).toBeVisible();
  expect(await app.routeNames()).toEqual(['Tab', 'NewsContentPage2']);
});

test('two quick taps on a link or a picture open one screen', async ({ app }) => {
  const screen = await openArticle(app, GUIDE, 'member');
  // Both clicks happen within one evaluate call, before the page can draw or change screens. Two
  // clicks by Playwright would leave time between them and could hide a second opening.
  const tapTwice = (target: Locator) => target.evaluate((node) => [1, 2].forEach(() => (node as HTMLElement).click()));
  await tapTwice(link(screen, '阅读本周废钢周评'));
  await app.screen('NewsContentPage2', { data: { id: String(WEEKLY) } });
  // Opening twice would give four routes here.
  expect(await app.routeNames()).toEqual(['Tab', 'NewsContentPage2', 'NewsContentPage2']);
  await app.back();
  await tapTwice(link(screen, '行情走势图'));
  await app.screen('ImageGalleryPage');
  expect(await app.routeNames()).toEqual(['Tab', 'NewsContentPage2', 'ImageGalleryPage']);
});

test('who comes back from another article finds this one silent, and its own picture to share', async ({ app }) => {
  const screen = await openArticle(app, GUIDE, 'member');
  await link(screen, '开始播报').click();
  await expect(link(screen, '停止播报')).toBeVisible();
  const shots = async () => (await app.callsOf('takeScreen')).length;
  // Waits for the other article's picture as well as its screen. Otherwise that picture could
  // arrive after the step back and be counted as the picture of the article returned to.
  const open = async () => {
    const before = await shots();
    await link(screen, '阅读本周废钢周评').click();
    await app.screen('NewsContentPage2', { data: { id: String(WEEKLY) } });
    await expect.poll(shots).toBeGreaterThan(before);
  };
  await open();
  await app.back();
  // The link offers to start again, so the reading stopped when the other article opened or on the
  // way back.
  await expect(link(screen, '开始播报')).toBeVisible();

  await open();
  // Taken before the step back, so that a picture made by returning counts as new.
  const before = await shots();
  await app.back();
  await expect.poll(shots).toBeGreaterThan(before);
  // Returning to an article reports '1', whereas the first test expects '0' after the last article
  // was left.
  expect((await app.callsOf('isTakeScreen')).at(-1)).toEqual(['1']);
});

test('a page that a link leads to asks nothing of the app', async ({ app, page }) => {
  await app.open();
  // The article's only content is a link to another page, which then loads in the same frame.
  const screen = await showText(app, '<a href="@origin/data2/common/appMessages.do">互动功能介绍</a>');
  await link(screen, '互动功能介绍').click();
  // This button belongs to the page that was led to, so the clicks below can't hit the article by
  // mistake.
  await expect(frame(screen).getByRole('button', { name: '提示消息' })).toBeVisible();
  const before = (await app.callsOf('openURL')).length;
  await link(screen, '拨打电话').click();
  await link(screen, '分享链接').click();
  // Moves the page's clock on by half a second, so that a call put off by a timer within that time
  // would have happened before the checks.
  await page.clock.runFor(500);
  expect(await app.callsOf('openURL')).toHaveLength(before);
  expect(await app.callsOf('shareWithTitle')).toEqual([]);
  expect(await app.routeNames()).toEqual(['Tab', 'NewsContentPage2']);
});

/** Opens an article with a text that no editor would write. */
async function showText(app: App, content: string, title = '转载'): Promise<Locator> {
  // Queued before the screen is shown, because showing it sends the request. The id below is only
  // something to ask with; this answer decides what appears.
  await app.nextAnswer(LOADS, { body: { ok: true, returnValue: { article: { title, content }, role: true } } });
  return app.show('NewsContentPage2', { data: { id: 1 } });
}

// The text closes its container early, brings a script, handlers, a foreign frame, a form and a
// layer over the whole page. Had one of the handlers run, the purchase screen would be among the
// routes.
test('nothing that an article brings along runs', async ({ app }) => {
  await app.open();
  const screen = await showText(
    app,
    `</div></div><script>document.title="不该运行的脚本";window.postMessage("http://toPay")</script>
    <img src="/no-such-picture.jpg" onerror="window.postMessage('http://toPay')" alt="轮毂对比">
    <iframe src="https://a.example/"></iframe><form action="https://a.example/"><input name="password"></form>
    <div style="position:fixed;top:0;left:0;width:100%;height:100%;background:#fff6e5">转载请注明出处</div>
    <p onclick="window.postMessage('http://toPay')">常见骗术是在轮毂内侧灌注水泥。<a href="javascript:alert(1)">查看原文</a></p>
    <img src="@origin/pictures/wheels/40.jpg">`,
  );
  await expect(frame(screen).locator('script', { hasText: '不该运行' })).toHaveCount(0);
  // Playwright clicks only where the element itself would receive the click, so this also fails if
  // the fixed layer still covers the page.
  await frame(screen).getByText('常见骗术是在').click();
  await frame(screen).getByText('查看原文').click();
  await frame(screen).getByText('转载请注明出处').click();
  expect(await app.routeNames()).toEqual(['Tab', 'NewsContentPage2']);
  // An ordinary picture must still open in the gallery, which shows that the cleaning doesn't take
  // away what belongs to an article.
  await frame(screen).locator('[data-part=content] img').last().click();
  await app.screen('ImageGalleryPage');
});

test('those who are no members are told what members can do', async ({ app, page }) => {
  const screen = await openArticle(app, WEEKLY, 'trial');
  await button(page, '分享文章').click();
  await expect(page.getByText('对不起，此功能只向泽沃正式会员开放')).toBeVisible();
  await button(page, '取消').click();
  // The link in the article must raise the same question as the button on the page. Refusing it
  // above changes no screen, agreeing here leads to the purchase.
  await verb(screen, 'http://goshare/TAKE_PHOTO').click();
  await button(page, '确定').click();
  await app.screen('NewPurchasePage');
  // Nothing may be handed over for sharing while the reader is asked to become a member.
  expect(await app.callsOf('showScreen')).toEqual([]);
  await app.back();
  await verb(screen, 'http://toPay').click();
  await app.screen('NewPurchasePage');
});

test('an article for members offers others its beginning, and opens once they are members', async ({ app, page }) => {
  const screen = await openArticle(app, MEMBERS_ONLY, 'trial');
  const article = frame(screen);
  await expect(article.getByText('各区域重废预测区间如下')).toBeVisible();
  await expect(article.locator('.banner')).toBeVisible();
  // Checked after the beginning is visible, since an empty page would pass as well. The exact
  // match keeps a sentence that merely mentions these words from counting.
  await expect(article.getByText('库存建议', { exact: true })).toHaveCount(0);
  await app.logIn('member');
  // Sent after the login, so that the open article is asked for again with the new account and
  // needs no reopening.
  await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
  await expect(article.getByText('库存建议', { exact: true })).toBeVisible();
  await expect(article.locator('.banner')).toHaveCount(0);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a comment counts where counts come as texts', async ({ app, page }) => {
  await app.open();
  // The count is a text on purpose: adding one to '4' as text would give '41', while the button
  // has to show 5.
  const article = { title: '废钢周评', content: '<p>正文</p>', generalID: 1, countComment: '4' };
  await app.nextAnswer(LOADS, { body: { ok: true, returnValue: { article, role: true } } });
  await app.show('NewsContentPage2', { data: { id: 1 } });
  await app.nextAnswer('index/saveComment.do', { body: { ok: true, code: 0, message: '', returnValue: true } });
  // Drops the next request for the article, so the 5 can't come from a fresh copy and must be
  // worked out on the screen.
  await app.nextAnswer(LOADS, { drop: true });
  await page.getByPlaceholder('想说两句').fill('数据不错');
  await button(page, '发送').click();
  await expect(button(page, '评论')).toHaveText('5');
});

test('what fails is told, and leaves the text in its field', async ({ app, page }) => {
  await openArticle(app, WEEKLY, 'member');
  await app.nextAnswer('index/saveComment.do', { code: 500, message: '服务器繁忙' });
  await page.getByPlaceholder('想说两句').fill('再试一次');
  await button(page, '发送').click();
  // The message of the server comes first and the general one after it, and each must be confirmed
  // before the next step.
  for (const text of ['服务器繁忙', '操作失败']) await confirm(page, text);
  await expect(page.getByPlaceholder('想说两句')).toHaveValue('再试一次');
  // The loading sign has to go after a failure too, or it would stay over the page.
  await expect(page.getByTestId('loading-view')).toHaveCount(0);
});

test('a long thread comes in pages, and a thread without comments takes the first', async ({ app, page }) => {
  await app.open();
  const thread = { generalID: 9_000_002, isNew: true };
  await app.show('CommentListPage', thread);
  await expect(page.getByTestId('comment-row').first()).toBeVisible();
  // Each try scrolls to the row that is last at that moment and waits briefly for the closing
  // line. If more rows came instead, the try fails and the next one scrolls further.
  await expect(async () => {
    await page.getByTestId('comment-row').last().scrollIntoViewIfNeeded();
    await expect(page.getByText('所有数据已加载完毕')).toBeInViewport({ timeout: 300 });
  }).toPass();
  await app.back();

  // Every eighth thread is empty to begin with; a run leaves its comments in the one that it took.
  const generalID = 9_000_003 + 8 * (Date.now() % 1_000_000);
  // The sum above moves in steps of eight from an empty thread, so a factor of 2 gives 9_000_019,
  // which is empty as well.
  await app.show('CommentListPage', { generalID });
  await expect(page.getByText('暂无数据')).toBeVisible();
  await page.getByPlaceholder('想说两句').fill('第一条评论');
  await button(page, '发送').click();
  await app.screen('UserLoginPage');
  await app.back();
  await app.logIn('member');
  // Sent without typing again, which shows that the text outlived the detour through the login.
  await button(page, '发送').click();
  await expect(page.getByText('评论成功!')).toBeVisible();
  // A single pattern needs a single row, so this also proves that the first attempt left no
  // comment.
  await expect(page.getByTestId('comment-row')).toHaveText(/第一条评论/);

  await page.getByText('第一条评论').click();
  await page.getByPlaceholder('回复陈国强:').fill('自己回复');
  await button(page, '回复').last().click();
  await expect(page.getByText('回复成功')).toBeVisible();
  // Still one row: the reply is shown within the comment it answers and doesn't get a row of its
  // own.
  await expect(page.getByTestId('comment-row')).toHaveText(/陈国强 回复 陈国强 ：自己回复/);
});

test('a long word in a title breaks at the edge of the page', async ({ app, page }) => {
  await app.open();
  // The repeated letters make 72 in a row without a place to break.
  const screen = await showText(app, '<p>正文</p>', `编号${'ABCDEFGH'.repeat(9)}公告`);
  const title = frame(screen).locator('.title');
  await expect(title).toContainText('公告');
  // scrollWidth grows beyond clientWidth as soon as the text sticks out at the side.
  expect(await title.evaluate((node) => node.scrollWidth <= node.clientWidth)).toBe(true);
});

test('comments that do not come can be asked for again', async ({ app, page }) => {
  await app.open();
  // Must be queued before the list opens, as the comments are asked for on opening.
  await app.nextAnswer('index/queryComment2.do', { code: 1, message: '服务器繁忙' });
  await app.show('CommentListPage', { generalID: 9_000_002, isNew: true });
  await page.getByRole('alertdialog').getByText('确定').click();
  // Without its comments the list offers no field to write in; it comes back together with the
  // rows.
  await expect(page.getByPlaceholder('想说两句')).toHaveCount(0);
  await page.getByText('点击重新加载').click();
  await expect(page.getByTestId('comment-row').first()).toBeVisible();
  await expect(page.getByPlaceholder('想说两句')).toBeVisible();
});

test('an article that does not come can be asked for again', async ({ app, page }) => {
  await app.open();
  // Only the first request is dropped, so the retry below gets a real answer.
  await app.nextAnswer(LOADS, { drop: true });
  const screen = await app.show('NewsContentPage2', { data: { id: WEEKLY } });
  await page.getByText('点击重新加载').click();
  await expect(frame(screen).locator('.title')).toBeVisible();
  await expect(page.getByText('点击重新加载')).toHaveCount(0);
});
