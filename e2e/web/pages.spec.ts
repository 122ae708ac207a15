/*
 * Checks how the app hosts web pages, HTML texts, PDF files and maps: what a page inside the frame
 * may order, where its links go and what comes back to the caller. The helpers press buttons and
 * links within the frame, and the tests then look at the outer page, the recorded native calls and
 * the route stack. Pages from the data server and the same pages under a foreign host name are
 * played through the same steps, so that a difference in outcome comes from the origin. Where
 * nothing is expected to happen, a later visible effect is awaited first, as an empty list read
 * too early would prove nothing.
 */
import type { Page } from '@playwright/test';

import { answers, showForAnswer } from '../answers';
import { type App, expect, test } from '../app';
import { frame } from '../controls';

/**
 * Given to the app as it stands, without host or /data2; the address for a stranger has to add
 * both.
 */
const MESSAGES = '/common/appMessages.do';

// The app has to be open before a test body runs, since several of them build addresses from
// page.url().
test.beforeEach(({ app }) => app.open());

const say = (page: Page, label: string) => frame(page).getByRole('button', { name: label }).click();
const tap = (page: Page, label: string) => frame(page).getByRole('link', { name: label }).click();
/**
 * Looks for the heading inside the frame, so that the same words in the app's own title bar don't
 * count.
 */
const heading = (page: Page, text: string) => frame(page).getByRole('heading', { name: text, level: 1 });

/**
 * The extra data is spread last and can replace the defaults, as a stranger's url does. Waiting
 * for the button makes sure the page inside the frame is there before a test talks to it.
 */
async function openMessages(app: App, data: object = {}): Promise<void> {
  await app.show('QuanPage', { url: MESSAGES, showWebViewTitleBar: true, ...data });
  await expect(frame(app.page).getByRole('button', { name: '提示消息' })).toBeVisible();
}

/** The same server under another name: to the app, a page of strangers. */
const asStranger = (page: Page) =>
  new URL(`/data2${MESSAGES}`, page.url()).href.replace('localhost', '127.0.0.1');

test('a page of the data server can have the app call, share, pay and log in', async ({ app, page }) => {
  await openMessages(app);
  await say(page, '提示消息');
  await expect(page.getByText('来自网页的消息')).toBeVisible();
  await page.getByRole('button', { name: '确定' }).click();

  await say(page, '联系客服');
  await expect.poll(() => app.callsOf('openURL')).toEqual([['tel:021-60000000']]);
  // The recorded calls are turned into one string, so a single pattern can check title, address
  // and picture in the order of the arguments.
  await say(page, '分享本页');
  await expect
    .poll(async () => JSON.stringify(await app.callsOf('shareWithTitle')))
    .toMatch(/互动功能.*appMessages\.do\?c=16.*news\/1\.jpg/);

  await say(page, '抽奖一次');
  await app.screen('RoulettePayPage');
  // The payment screen has to go first, as the next button is on the web page under it.
  await app.back();
  await say(page, '登录');
  await app.screen('UserLoginPage');
});

test("a stranger's page shows messages, but orders nothing", async ({ app, page }) => {
  await openMessages(app, { url: asStranger(page) });
  // The four orders are sent before the harmless message. Once the alert of that message shows,
  // the orders have had their turn, so the empty list of calls and the unchanged stack mean a
  // refusal and not a delay.
  for (const label of ['联系客服', '分享本页', '抽奖一次', '登录']) await say(page, label);
  await say(page, '提示消息');
  await expect(page.getByText('来自网页的消息')).toBeVisible();
  expect(await app.nativeCalls()).toEqual([]);
  expect(await app.routeNames()).toEqual(['Tab', 'QuanPage']);
});

test('a page can neither pile up alerts nor show any once it has closed', async ({ app, page }) => {
  await openMessages(app, { url: asStranger(page) });
  // Keeps what arrives at the outer window in an array on that window, where the wait below can
  // read it.
  await page.evaluate(() => {
    const heard: string[] = ((window as any).heard = []);
    window.addEventListener('message', ({ data }) => heard.push(JSON.stringify(data)));
  });
  // Looks at the latest message alone, so it answers once the given one has come in last.
  const hears = (text: string) =>
    page.waitForFunction((part) => (window as any).heard.at(-1)?.includes(part), text);
  await frame(page)
    .locator('body')
    .evaluate(() => {
      const say = (msg: string) => window.postMessage(JSON.stringify({ type: 'toastMsg', msg }));
      for (let i = 1; i <= 500; i++) say(`第${i}条`);
    });
  await expect(page.getByText('第1条', { exact: true })).toBeVisible();
  // By now the whole flood has arrived while the first alert was open. Without this wait, no alert
  // after the click could simply mean that the others were still on their way.
  await hears('第500条');
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await frame(page)
    .locator('body')
    .evaluate(() => {
      // The request to close comes first, and messages follow at 1 to 500 milliseconds, so that
      // some can fall into the time in which the page is closing.
      window.postMessage(JSON.stringify({ type: 'goBack' }));
      for (let i = 1; i <= 500; i++) {
        setTimeout(() => window.postMessage(JSON.stringify({ type: 'toastMsg', msg: `再来${i}` })), i);
      }
    });
  await expect(page.locator('iframe')).toHaveCount(0);
  expect(await app.routeNames()).toEqual(['Tab']);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a page that takes the place of a trusted one is no longer trusted', async ({ app, page }) => {
  await openMessages(app);
  const stranger = asStranger(page);
  // The page moves itself to the foreign host from within, so the app's route and its url
  // parameter stay as they were.
  await frame(page)
    .locator('body')
    .evaluate((_, url) => window.location.assign(url), `${stranger}?page=9`);
  // Both pages have the same buttons, so a button in sight would not tell them apart. The mark
  // page=9 in the frame's address does.
  await expect.poll(() => page.frames().some((item) => item.url().includes('page=9'))).toBe(true);
  await expect(frame(page).getByRole('button', { name: '联系客服' })).toBeVisible();
  await say(page, '联系客服');
  await say(page, '提示消息');
  await expect(page.getByText('来自网页的消息')).toBeVisible();
  expect(await app.nativeCalls()).toEqual([]);
});

test('links with a meaning to the app go to it, and other schemes nowhere', async ({ app, page }) => {
  await openMessages(app, { boxData: { title: '抽奖', uri: 'https://a.example/', description: '来' } });
  await tap(page, '拨打电话');
  await tap(page, '下载价格单');
  // Each call is a list of arguments; flat() joins them into one list of addresses, in the order
  // of the taps.
  await expect
    .poll(async () => (await app.callsOf('openURL')).flat())
    .toEqual(['tel:021-60000000', expect.stringMatching(/price\.pdf$/)]);
  await tap(page, '分享链接');
  await expect.poll(async () => (await app.callsOf('shareWithTitle')).length).toBe(1);
  await tap(page, '地图导航');
  await expect(page.getByText('检测到未安装该应用')).toBeVisible();
  // The alert has to be closed before the links under it can be tapped.
  await page.getByRole('button', { name: '确定' }).click();

  // Calls have been recorded already, so the check compares their number before and after instead
  // of expecting none.
  const before = (await app.nativeCalls()).length;
  await tap(page, '本机文件');
  await tap(page, '其他应用');
  // The page still answers in its frame, so neither link has led it away.
  await expect(frame(page).getByRole('button', { name: '提示消息' })).toBeVisible();
  expect(await app.nativeCalls()).toHaveLength(before);
});

test('back goes through the pages first, and flags in an address switch the bars', async ({ app, page }) => {
  await openMessages(app);
  await expect(page.getByRole('button', { name: '分享' })).toHaveCount(0);
  // The second page brings the share button with it, and going back takes the button away again.
  await tap(page, '下一页');
  await expect(page.getByText('互动功能 2')).toBeVisible();
  await page.getByRole('button', { name: '分享' }).click();
  await expect
    .poll(async () => JSON.stringify(await app.callsOf('shareWithTitle')))
    .toMatch(/互动功能 2.*网页与应用互动.*page=2.*news\/2\.jpg/);

  // Escape stands for the back key. It returns to the first page inside the frame, and the route
  // stack below stays at two entries.
  await page.keyboard.press('Escape');
  // Without exact this would also match 互动功能 2, the title of the page just left.
  await expect(page.getByText('互动功能', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: '分享' })).toHaveCount(0);
  expect(await app.routeNames()).toEqual(['Tab', 'QuanPage']);
  await say(page, '打开用户协议');
  await expect(heading(page, '用户服务协议')).toBeVisible();
  await page.keyboard.press('Escape');
  await say(page, '普通文本');
  await say(page, '后退');
  await app.screen('HomePage');
});

test('a page of the data server has the font size that the reader chose', async ({ app, page }) => {
  // The size is set before the page is shown, so it is in place when the page is asked for. Choice
  // 2 has to come out as 18 pixels.
  await page.evaluate(() => {
    const { globals } = (window as any).__app;
    globals.font = 2;
  });
  await app.show('QuanPage', { url: '/agreement.jsp', showWebViewTitleBar: true });
  await expect(heading(page, '用户服务协议')).toBeVisible();
  await expect(frame(page).locator('body')).toHaveCSS('font-size', '18px');
  await page.getByRole('button', { name: '返回' }).click();
  await app.screen('HomePage');
});

test('a page that does not load can be asked for again', async ({ app, page }) => {
  // Aborts one request and then steps aside, so the tap on the retry text reaches the server. The
  // star at the end allows for a query after the name.
  await page.route('**/data2/agreement.jsp*', (route) => route.abort(), { times: 1 });
  await app.show('QuanPage', { url: '/agreement.jsp' });
  await page.getByText('加载失败,点击重新加载').click();
  await expect(heading(page, '用户服务协议')).toBeVisible();
  await expect(page.getByText('加载失败,点击重新加载')).toHaveCount(0);
});

test('a map hands its area over once and closes', async ({ app, page }) => {
  await showForAnswer(app, 'QuanPage', { url: '/map/zvduvavav_map.jsp?source=zelvo' }, 'mapCallback');
  await say(page, '江苏');
  // Waits for the map to close before the answers are read once. The nested list then means one
  // call with one argument.
  await app.screen('HomePage');
  expect(await answers(page)).toEqual([['江苏']]);
});

test('the price map opens the history of a quote after a login', async ({ app, page }) => {
  // Built from the address of the running app, since the screen is given a full URL here.
  const url = new URL('/map/zvduvavav_standard_map.jsp?topBar=true', page.url()).href;
  await app.show('QuanPage', { url, isDuvavav: true });
  await expect(page.getByText('废钢基准价')).toBeVisible();
  await say(page, '江苏');
  // Without a login the tap on the province leads to the login screen; the same tap after the
  // login opens the history.
  await app.screen('UserLoginPage');
  await app.back();
  await app.logIn();
  await say(page, '江苏');
  await app.screen('SpotHistoryTrendPage');
});

test('HTML of a server shows in its full height and hands its links over', async ({ app, page }) => {
  await app.show('GalleryPage', { title: '正文' });
  const height = async () => (await page.getByTestId('article').boundingBox())!.height;
  await expect.poll(height).toBeGreaterThan(100);
  // Measured after the text has taken up its height, as the basis for the growth of more than 40
  // pixels that unfolding has to bring.
  const closed = await height();
  await frame(page).getByText('展开').click();
  await expect.poll(height).toBeGreaterThan(closed + 40);
  await expect(page.getByText('不该出现')).toHaveCount(0);
  await tap(page, '查看更多');
  // The screen shows the address it was handed, and the text is still in the frame, so the link
  // was not followed there.
  await expect(page.getByText('http://toPay')).toBeVisible();
  await expect(frame(page).getByText('今日废钢')).toBeVisible();
});

test('a text inside a screen grows with its content, and its links leave it where it is', async ({ app, page }) => {
  await app.show('GalleryPage', { title: '网页片段' });
  // The screen holds several pieces of HTML, so measurements and clicks are confined to this one.
  const lot = page.getByTestId('拍卖详情');
  const text = lot.frameLocator('iframe');
  const height = async () => (await lot.getByTestId('html-block').boundingBox())!.height;
  await expect.poll(height).toBeGreaterThan(300);
  const closed = await height();
  await text.getByText('竞价须知').click();
  await expect.poll(height).toBeGreaterThan(closed + 20);
  // Without content there is no block at all, rather than an empty one.
  await expect(page.getByTestId('没有内容').getByTestId('html-block')).toHaveCount(0);

  await text.getByRole('link', { name: '13800138000' }).click();
  await expect.poll(() => app.callsOf('openURL')).toEqual([['tel:13800138000']]);
  await text.getByRole('link', { name: '竞价规则' }).click();
  await app.screen('QuanPage');
  // The rules opened on a screen above; going back has to find the text in place, with its picture
  // ready to be tapped.
  await app.back();
  await text.getByRole('img').click();
  await app.screen('ImageGalleryPage');
});

test('a PDF is shown and shared as a file', async ({ app, page }) => {
  const url = new URL('/documents/price.pdf', page.url()).href;
  // The file is held back until deliver() is called. That leaves time to tap the share button
  // while the PDF is loading, which must share nothing.
  const deliver = await app.holdBack('/documents/price.pdf');
  await app.show('PDFViewPage', { url, title: '重废价格单' });
  const share = page.getByRole('button', { name: '分享至微信' });
  await share.click();
  expect(await app.callsOf('shareToWeixin')).toEqual([]);
  deliver();
  await expect(page.getByTitle('PDF')).toBeVisible();
  await share.click();
  // What is shared is a blob: address made in the browser, not the address on the server.
  await expect.poll(() => app.callsOf('shareToWeixin')).toEqual([[expect.stringMatching(/^blob:/)]]);
});

test('an address is picked on the map', async ({ app, page, context }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 31.39, longitude: 121.38 });
  // The first lookup gets an answer with an error code. The test has to close the alert and tap
  // the text for another try before there are addresses to choose from.
  await app.nextAnswer('business/getAddress.do', { code: 500, message: '服务器繁忙' });
  await showForAnswer(app, 'MapAddressPage', { title: '选择地址' });
  await page.getByRole('button', { name: '确定' }).click();
  await page.getByText('定位失败,请重试!').click();

  const third = page.getByRole('radio').nth(2);
  // The last line of the entry is its address: from a name, a line break and a street, the street
  // remains.
  const address = (await third.innerText()).split('\n').pop()!.trim();
  const confirm = page.getByRole('button', { name: '确定' });
  await expect(confirm).toHaveCount(0);
  await third.click();
  await expect(confirm).toBeVisible();
  await page.getByRole('button', { name: '我的位置' }).click();
  // Finding the own position again drops the choice, and the confirm button goes with it until an
  // entry is chosen anew.
  await expect(confirm).toHaveCount(0);
  await third.click();
  await confirm.click();
  await app.screen('HomePage');
  expect(await answers(page)).toEqual([[address]]);
});

test('a page that asks for a login finds the user logged in by the app', async ({ app, page }) => {
  await app.logIn();
  // Takes the web session away while the app still knows its user, so the page starts as not
  // logged in.
  await page.context().clearCookies();
  await openMessages(app);
  await expect(frame(page).getByText('未登录')).toBeVisible();
  await say(page, '登录');
  await expect(frame(page).getByText('已登录')).toBeVisible();
  // The page became logged in without a login screen being put on the stack.
  expect(await app.routeNames()).toEqual(['Tab', 'QuanPage']);
});
