/*
 * Plays, swipes and discusses videos in the feed of goods, the editors' lists and the home tab.
 * Whether a film plays can't be read from the screen alone, so watchFilms gathers the film
 * elements in window.films, and players and playing count there. It has to run before the app
 * opens, as its script reaches only pages loaded later. After a swipe the tests wait for the video
 * to be in view before they judge what plays. Lost connections and refusals are staged just before
 * the step that meets them.
 */
import { readFileSync } from 'node:fs';

import type { Locator, Page } from '@playwright/test';

import { expect, test } from '../app';
import { button, confirm } from '../controls';
import { pickFiles } from '../media';
import { passLogin } from '../phone';
import { knownPlace } from '../phoneOptions';
import { requestsOf } from '../requests';
import { drawFinger } from '../touch';

/**
 * Enough to pass the damaged film and go on for six more videos, so that players which were never
 * given up would exceed the limit of three.
 */
const SWIPES = 12;
/** After so many swipes comes a film that can't be played. */
const DAMAGED = 6;

/**
 * Read once, when the file loads. The path is relative, so the run has to start in the folder that
 * holds server.
 */
const CLIP = readFileSync('server/data/files/videos/press.mp4');

/** What the page's film elements are doing, those included that the page no longer shows. */
async function watchFilms(page: Page): Promise<void> {
  // Runs in the page before the page's own scripts and again at each load, with an empty list
  // every time. It is sent over as text, so it can't use variables from outside.
  await page.addInitScript(() => {
    const films: HTMLVideoElement[] = [];
    // The original is kept unbound and needs the document as its this, which is why the
    // replacement is a plain function and passes this on.
    const create = document.createElement;
    document.createElement = function (this: Document, ...request: [string]) {
      const element = create.apply(this, request);
      // The list only grows. A film taken out of the page stays in it, so one that plays on unseen
      // is still noticed.
      if (element instanceof HTMLVideoElement) films.push(element);
      return element;
    } as typeof create;
    Object.assign(window, { films });
  });
}

/** How many films hold something to play. */
const players = (page: Page): Promise<number> =>
  page.evaluate(() => {
    // A film without a source is EMPTY or NO_SOURCE and doesn't count. One whose source was
    // removed and which was then loaded anew falls back to EMPTY, so it drops out of the count
    // though it stays in the list.
    const holds = ({ networkState }: HTMLVideoElement) =>
      networkState === HTMLMediaElement.NETWORK_IDLE || networkState === HTMLMediaElement.NETWORK_LOADING;
    return (window as any).films.filter(holds).length;
  });

/**
 * A film stops being paused as soon as play is accepted, even while it still waits for data. Needs
 * watchFilms, like players.
 */
const playing = (page: Page): Promise<number> =>
  page.evaluate(() => (window as any).films.filter((film: HTMLVideoElement) => !film.paused).length);

/** Swipes up, to the next video. */
async function next(screen: Locator): Promise<void> {
  const { x, y, width, height } = (await screen.boundingBox())!;
  // In a screen of 400 by 800 at the origin, the finger goes from (160, 704) straight up to (160,
  // 80).
  const from = { x: x + width * 0.4, y: y + height * 0.88 };
  const lift = await drawFinger(screen.page(), from, { ...from, y: y + height * 0.1 });
  // The finger stays down until this call, which ends the swipe.
  await lift();
}

/**
 * The same text may stand in several videos at once. Hidden ones are dropped before the first is
 * taken, as the first of all might be out of sight.
 */
const shown = (screen: Locator, text: string | RegExp) => screen.getByText(text).and(screen.locator(':visible')).first();

test.describe('members', () => {
  test.use({ ...knownPlace, as: 'member' });

  test('videos of goods: one plays, the next is ready, and no more than three have players', async ({ app, page }) => {
    await watchFilms(page);
    // The real answer is fetched and only one address in it changed. Item 6 of page 1 is video-6,
    // the one in view after six swipes, so that page must hold at least seven videos. Answers
    // without videos pass unchanged.
    await page.route('**/indexByProduct_v2.do', async (route) => {
      const json = await (await route.fetch()).json();
      const { video } = json.returnValue;
      if (video && route.request().postDataJSON().page === 1) video[DAMAGED].feedTypeVideo = '/videos/none.mp4';
      await route.fulfill({ json });
    });
    await app.open();
    const feed = await app.show('VideoIndexPage', { title: '视频看货' });
    await expect.poll(() => playing(page)).toBe(1);
    // A tap pauses the film. The first swipe must start the next one all the same.
    await feed.getByTestId('video-page').first().click();
    await expect.poll(() => playing(page)).toBe(0);

    let most = 0;
    for (let swipes = 1; swipes <= SWIPES; swipes++) {
      await next(feed);
      // With nine tenths in view the swipe has come to rest, and the counts below belong to this
      // video.
      await expect(feed.getByTestId(`video-${swipes}`)).toBeInViewport({ ratio: 0.9 });
      // The highest count of all swipes is kept, so a single excess along the way fails the test
      // at the end.
      most = Math.max(most, await players(page));
      // The damaged film shows a notice instead of playing. The swipe after it expects a playing
      // film again, so one failure must not stop the rest.
      if (swipes === DAMAGED) await expect(shown(feed, '此视频无法播放')).toBeInViewport();
      else await expect.poll(() => playing(page)).toBe(1);
    }
    expect(most).toBeLessThanOrEqual(3);
  });

  test('a call to a seller, and a search that leads to another one', async ({ app, page }) => {
    await app.open();
    const feed = await app.show('VideoIndexPage');
    await app.nextAnswer('index/callTheSeller.do', { drop: true });
    await button(feed, '电话').first().click();
    await confirm(page, '请求失败，请稍后再试');
    // The dropped answer served one request only, so the same tap now gets through to the
    // question.
    await button(feed, '电话').first().click();
    const question = page.getByRole('alertdialog').filter({ hasText: '是否拨打电话 (若对方要求支付定金，请谨慎支付!)' });
    await button(question, '拨打').click();
    // The call is handed to the device, so it is looked for among the native calls, and only its
    // arguments are compared.
    await expect.poll(() => app.nativeCalls()).toContainEqual(expect.objectContaining({ args: ['tel:13700000300'] }));

    await feed.getByText('输入关键词汇搜索').click();
    const search = await app.screen('indexSearchPage');
    const field = search.getByPlaceholder('请输入想搜索的内容');
    await expect(field).toBeFocused();
    await field.fill('船板');
    await field.press('Enter');
    await expect(search.getByTestId('video-card').first()).toContainText('船板拆解料');
    await search.getByText('大连：船板拆解料').click();
    // The first feed is still open below, and this parameter tells the two apart. The check for
    // the missing search field is therefore limited to found.
    const found = await app.screen('VideoIndexPage', { isFromSearchPage: true });
    await expect(found.getByText('辽宁 大连').first()).toBeInViewport();
    await expect(found.getByText('输入关键词汇搜索')).toHaveCount(0);
  });

  test('an editors\' video is liked and discussed, each under its own comments', async ({ app, page }) => {
    await app.open();
    const home = await app.show('VideoHomePage');
    await button(home, '设备').click();
    const category = await app.screen('VideoDetailPage');
    await category.getByText('打包机选型').click();
    const screen = await app.screen('VideoListPage');
    const first = screen.getByTestId('video-0');
    const like = button(first, '点赞');
    const likes = Number(await like.innerText());
    await like.click();
    await expect(button(first, '取消点赞')).toHaveText(String(likes + 1));
    await button(first, '取消点赞').click();
    await expect(like).toHaveText(String(likes));

    // The next video has to be there before the swipe, or there would be nothing to swipe to.
    await expect(screen.getByTestId('video-1')).toBeAttached();
    await next(screen);
    const second = screen.getByTestId('video-1');
    await expect(second).toBeInViewport({ ratio: 0.9 });
    // Read before anything is written. With 4 comments, the list says 5 after the comment, and the
    // button says 6 at the end, because the reply counts too.
    const count = Number(await button(second, '评论').innerText());
    await second.getByText('写评论…').click();
    const comments = screen.getByTestId('comments');
    const field = comments.getByPlaceholder('表达自己的看法吧');
    await expect(field).toBeFocused();
    await field.fill('这条讲得清楚');
    // The first attempt is refused. The words have to be in the field when it opens again, and
    // sending them a second time succeeds.
    await app.nextAnswer('video/saveComment.do', { code: 500, message: '服务繁忙' });
    await button(comments, '发布').click();
    await confirm(page, '服务繁忙');
    await comments.getByText('写评论…').click();
    await expect(field).toHaveValue('这条讲得清楚');
    await button(comments, '发布').click();
    const mine = comments.getByTestId('comment').filter({ hasText: '这条讲得清楚' });
    await expect(mine).toBeVisible();
    await expect(comments.getByText(`${count + 1}条评论`)).toBeVisible();

    await button(mine, '回复').click();
    await field.fill('同意');
    await button(comments, '发布').click();
    await expect(mine.getByTestId('reply')).toContainText('同意');
    // Loading all replies fails once. The reply already shown must remain, and the button must
    // stay for another try; it goes away only when the replies have come.
    await app.nextAnswer('video/getCommentDetails.do', { drop: true });
    await button(mine, '展开全部回复').click();
    await confirm(page, '操作失败，请检查网络后重试');
    await expect(mine.getByTestId('reply')).toContainText('同意');
    await button(mine, '展开全部回复').click();
    await expect(button(mine, '展开全部回复')).toHaveCount(0);
    await expect(mine.getByTestId('reply')).toContainText('同意');

    // A tap on the video closes them and pauses nothing.
    await page.touchscreen.tap(150, 120);
    await expect(comments).toHaveCount(0);
    // The button offers 暂停 only while the film plays, so the closing tap didn't pause it.
    await expect(button(second, '暂停')).toBeVisible();
    await expect(button(second, '评论')).toHaveText(String(count + 2));
  });
});

test.describe('an author', () => {
  test.use({ ...knownPlace, home: 'usual', as: 'author' });

  test('publishes a video, which is the first in the feed and on the home tab until it is deleted', async ({ app, page }) => {
    await app.open();
    // Opened before the video exists and looked at again after publishing and deleting, so the
    // home tab has to take in both changes.
    const home = await app.screen('HomePage');
    const feed = await app.show('VideoIndexPage');
    await button(feed, '发布').first().click();
    const form = await app.screen('PublishZelvoVideoPage');
    // The time keeps the title apart from those of earlier runs, as the video is later recognised
    // by it.
    const title = `压块现货${Date.now()}`;
    await form.getByPlaceholder('请输入标题').fill(title);
    const publish = () => form.getByText('发布', { exact: true }).click();
    // The form is sent too early on purpose, first without a video and then without a city. Each
    // time it has to name what is missing and keep what was entered.
    await publish();
    await confirm(page, '请添加一段视频！');
    await pickFiles(page, button(form, '添加视频'), [{ name: 'press.mp4', mimeType: 'video/mp4', buffer: CLIP }]);
    await expect(form.getByTestId('chosen-video')).toBeVisible();
    await publish();
    await confirm(page, '请选择所在城市！');
    await button(form, '请选择所在城市').click();
    const places = await app.screen('AreaPickerPage');
    // From the province to the city to the district: each choice brings up the names for the next.
    for (const name of ['江苏', '无锡', '江阴市']) await button(places, name).click();

    // Leaving with unsent entries raises a question, and 取消 stays in the form. The publishing
    // below relies on those entries.
    await page.keyboard.press('Escape');
    const question = page.getByRole('alertdialog').filter({ hasText: '您的视频还在编辑中,是否需要退出?' });
    await button(question, '取消').click();
    await expect(question).toHaveCount(0);
    // The first sending is lost. The form has to stay open and filled, since it is sent again
    // without any new entry.
    await app.nextAnswer('index/saveSupplyAndDemand.do', { drop: true });
    const agree = () => button(page.getByRole('alertdialog').filter({ hasText: '确定需要发布吗?' }), '是的').click();
    await publish();
    await agree();
    await confirm(page, '操作失败');
    await publish();
    // The wait begins before the tap that causes the request, so it can't be missed. The lost
    // request came earlier and isn't the one caught here.
    const sent = page.waitForRequest('**/saveSupplyAndDemand.do');
    await agree();
    // These three fields and no others. The address joins the three chosen names with spaces, and
    // the video is a path from the upload, not the file itself.
    expect((await sent).postDataJSON()).toEqual({
      address: '江苏 无锡 江阴市',
      feedType: title,
      feedTypeVideo: expect.stringMatching(/^uploads\//),
    });
    await confirm(page, '发布成功!');

    await app.screen('VideoIndexPage');
    await expect(feed.getByTestId('video-0')).toContainText(title);
    await expect(home.getByTestId('source-videos')).toContainText(title);

    // Only the list of apps tells that accounts have a tab of videos.
    await expect((await app.show('HomeAppManagerPage')).getByText('首页应用')).toBeVisible();
    const account = await app.show('MyZelvoIndexPage');
    await account.getByRole('tab', { name: '视频' }).click();
    await expect(account.getByText(title)).toBeVisible();
    await button(account, '删除').first().click();
    // Two dialogs in a row: the question first, then the news that it was done.
    await confirm(page, '确定需要删除吗?');
    await confirm(page, '操作成功');
    await expect(home.getByTestId('source-videos')).not.toContainText(title);
  });
});

test.describe('the home tab', () => {
  test.use({ home: 'usual' });

  test('its videos fall silent when another channel or screen comes', async ({ app, page }) => {
    await watchFilms(page);
    await app.open();
    const home = await app.screen('HomePage');
    await home.getByRole('tab', { name: '视频', exact: true }).click();
    await expect.poll(() => playing(page)).toBe(1);
    await expect(home.getByTestId('video-0')).toBeInViewport();
    await home.getByRole('tab', { name: '推荐', exact: true }).click();
    await expect.poll(() => playing(page)).toBe(0);
    await home.getByRole('tab', { name: '视频', exact: true }).click();
    // Back in the channel the film waits for a tap on 播放.
    await button(home.getByTestId('video-0'), '播放').click();
    await expect.poll(() => playing(page)).toBe(1);
    // The call needs a login first. The film has to fall silent under the login screen, and the
    // question about the call must come afterwards without a second tap.
    await button(home.getByTestId('video-0'), '电话').click();
    await app.screen('UserLoginPage');
    await expect.poll(() => playing(page)).toBe(0);
    // The home tab begins anew with the login, and the call goes on.
    await passLogin(app);
    await expect(page.getByRole('alertdialog')).toContainText('是否拨打电话');
  });
});

test('a browser that refuses sound plays without it, until the user turns it on', async ({ app, page }) => {
  await watchFilms(page);
  await page.addInitScript(() => {
    // The real play is taken before it is replaced and called with the film as its this, as it
    // belongs to no film by itself.
    const { play } = HTMLMediaElement.prototype;
    let hasTouched = false;
    // Listens on the window in the capture phase, so the touch is noted before the page's own
    // handlers run and perhaps call play.
    addEventListener('touchend', () => (hasTouched = true), true);
    HTMLMediaElement.prototype.play = function () {
      // Mimics a browser that wants a gesture before sound: muted films play, others are refused
      // with the same kind of error until the first touch.
      return this.muted || hasTouched ? play.call(this) : Promise.reject(new DOMException('no gesture', 'NotAllowedError'));
    };
  });
  await app.open();
  const feed = await app.show('VideoIndexPage');
  const muted = () => page.evaluate(() => (window as any).films.some((film: HTMLVideoElement) => !film.paused && film.muted));
  await expect.poll(muted).toBe(true);
  await button(feed, '开启声音').click();
  await expect(button(feed, '开启声音')).toHaveCount(0);
  await expect.poll(muted).toBe(false);
  // No muted film would also be true if nothing played, so only both checks together show that the
  // film goes on with sound.
  await expect.poll(() => playing(page)).toBe(1);
});

test('a visitor who likes a video logs in first, and the like counts', async ({ app }) => {
  await app.open();
  const screen = await app.show('VideoListPage', { videoID: 645_012 });
  // Only this one tap is made. The like has to survive the login and be carried out after it.
  await button(screen.getByTestId('video-0'), '点赞').click();
  await passLogin(app);
  await expect(button(screen.getByTestId('video-0'), '取消点赞')).toBeVisible();
});

test('after a lost connection the next video can be asked for again, and the one before is silent meanwhile', async ({ app, page }) => {
  await watchFilms(page);
  await app.open();
  // Page 1 comes through and later ones break off, so the first video plays while the second can't
  // be fetched.
  await page.route('**/getVideoDetail.do', (route) => (route.request().postDataJSON().page > 1 ? route.abort() : route.fallback()));
  const screen = await app.show('VideoListPage', { videoID: 645_012 });
  const retry = screen.getByText('加载失败,点击重新加载');
  // The notice is there but not yet in view, because the next video is asked for ahead while the
  // first still plays.
  await expect(retry).toBeAttached();
  await expect(screen.getByTestId('video-0')).toBeInViewport({ ratio: 0.9 });
  await expect.poll(() => playing(page)).toBe(1);
  await next(screen);
  await expect.poll(() => playing(page)).toBe(0);
  // The connection has to be back before the tap, or the new attempt would fail as well.
  await page.unroute('**/getVideoDetail.do');
  await retry.click();
  await expect(screen.getByTestId('video-1')).toBeAttached();
  await next(screen);
  await expect(screen.getByTestId('video-1')).toBeInViewport({ ratio: 0.9 });
  await expect.poll(() => playing(page)).toBe(1);
});

test.describe("the editors' videos", () => {
  test.use({ as: 'member' });

  // Registers one test for each system, which the app learns from the address.
  for (const os of ['android', 'ios']) {
    test(`a comment is kept until it is sent, once and to its place, on ${os}`, async ({ app, page }) => {
      await app.open(`/?os=${os}`);
      const sent = requestsOf(page, 'video/saveComment.do');
      await (await app.show('VideoHomePage')).getByTestId('video-card').first().click();
      const screen = await app.screen('VideoListPage');
      const comments = screen.getByTestId('comments');
      const field = comments.getByPlaceholder('表达自己的看法吧');
      const words = `讲得好${app.account!.sms}`;
      const write = () => screen.getByTestId('video-0').getByText('写评论…').click();
      await write();
      await field.fill(words);
      // The tap lands on the video beside the comments and closes them with the words unsent.
      await page.touchscreen.tap(150, 120);
      await expect(comments).toHaveCount(0);
      await write();
      // A soft check notes a failure and lets the test go on. The field is filled anew below, so
      // the sending is tested even if the words were lost.
      await expect.soft(field).toHaveValue(words);

      await field.fill(words);
      // The answer is held back, so all three taps fall while the first sending is still under
      // way.
      const letGo = await app.holdBack('video/saveComment.do');
      // Measured once, before the taps, because the button may look different or be covered while
      // the comment is sent.
      const { x, y } = (await button(comments, '发布').boundingBox())!;
      for (let taps = 0; taps < 3; taps++) {
        // Puts 600 milliseconds between the taps on the page's clock. Only one request may go out
        // in spite of these gaps.
        await page.clock.fastForward(600);
        await page.touchscreen.tap(x + 10, y + 10);
      }
      await expect.soft(comments.getByTestId('loading-view')).toBeVisible();
      letGo();
      const mine = comments.getByTestId('comment').filter({ hasText: words });
      await expect(mine).toBeVisible();
      expect.soft(sent).toHaveLength(1);

      // Opens the field for the user's own comment; the words go to that comment because 回复 was
      // tapped on it.
      const reply = async (text: string) => {
        await button(mine, '回复').click();
        await field.fill(text);
        await button(comments, '发布').click();
      };
      await reply('同意');
      await button(mine, '展开全部回复').click();
      // The replies are unfolded by now, and a new one has to appear among them as well.
      await reply('补充一句');
      await expect.soft(mine.getByTestId('reply').filter({ hasText: '补充一句' })).toBeVisible();

      await app.nextAnswer('video/saveComment.do', { code: 500, message: '服务繁忙' });
      await reply('再补充');
      await confirm(page, '服务繁忙');
      await comments.getByText('写评论…').click();
      await field.fill('另说一件事');
      await button(comments, '发布').click();
      // After the refused reply a plain comment is written. Its replyID must be null, so the
      // target of the failed reply isn't carried over to it.
      await expect.poll(() => sent.at(-1)).toMatchObject({ content: '另说一件事', replyID: null });
    });
  }

  test('the same keyword searches again', async ({ app, page }) => {
    await app.open();
    const asked = requestsOf(page, 'video/indexList.do');
    const home = await app.show('VideoHomePage');
    await expect(home.getByTestId('video-card').first()).toBeVisible();
    const field = home.getByPlaceholder('请输入想搜索的内容');
    // The first load is request 1, so the two searches make it 2 and 3. The second one types the
    // same word and still has to ask again.
    for (const count of [2, 3]) {
      await field.fill('打包机');
      await field.press('Enter');
      await expect.poll(() => asked.length).toBe(count);
    }
    expect(asked.map(({ search }) => search)).toEqual(['', '打包机', '打包机']);
  });
});
