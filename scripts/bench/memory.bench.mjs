/** An hour of use: a member goes through the app again and again, and what the page holds must level off. */
const MEMBER = { sms: '13800000001', password: 'member123' };
const KNOWN_USER = { userPrivacyConfirmCache: 'true', popAds: '{"hide":true}' };
const TABS = ['SpotPage', 'VipPage', 'AuctionIndexPage', 'MyPage', 'HomePage'];
/** Lists, charts, articles, forms and web pages, with what they are opened with. */
const SCREENS = [
  ['NewsContentPage2', { id: 300501 }],
  ['HotRankPage'],
  ['NewSearchPage'],
  ['FuturePage1'],
  ['FuturesDetailPage', { data: { code: '050101', name: '伦铜', kLine: true } }],
  ['PriceForcastPage'],
  ['IndustryDataPage'],
  ['SteelScrapBaseIndexPage'],
  ['PriceCalculatePage'],
  ['BiddingPage'],
  ['AuctionDetailPages2', { id: 670001, type: 'auction' }],
  ['AuctionPublishPage'],
  ['QuanPage', { url: '/agreement.jsp' }],
  ['SettingPage'],
  ['GalleryPage', { title: '两千行' }],
];
/** The page's clock goes on by so much at each stay; a round has more than thirty. */
const STAY_MS = 60_000;
/** What has come is drawn by then. */
const DRAWING_MS = 150;
const ROUNDS_AN_HOUR = 2;
/** By then every cache is filled. */
const WARM_UP = 3;

/** What may be left of an hour, as a part of what was there before: caches that fill slowly, and the chance of the moment. */
const MOST = 0.05;

async function logIn(page) {
  const problem = await page.evaluate(
    (member) =>
      new Promise((done) => {
        const { http } = window.__app;
        void http.post('mobile/login.do', member, (user, error) => {
          if (error === null) void http.saveData(user, { username: member.sms, password: member.password });
          done(error);
        });
      }),
    MEMBER,
  );
  if (problem !== null) throw new Error(`The member can't log in: ${problem}`);
}

/** Waits for what the server sends and for its drawing. */
async function stay(page) {
  await page.waitForTimeout(DRAWING_MS);
  await page.getByTestId('loading-view').filter({ visible: true }).first().waitFor({ state: 'hidden' });
  await page.clock.fastForward(STAY_MS);
  await page.waitForTimeout(DRAWING_MS);
}

async function scroll(page) {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 1500);
}

async function goThrough(page) {
  for (const tab of TABS) {
    await page.getByTestId(`tab-${tab}`).click();
    await stay(page);
  }
  for (const [name, data] of SCREENS) {
    await page.evaluate(([route, fields]) => window.__app.push(route, fields), [name, data]);
    await page.waitForFunction((route) => window.__app.routes().at(-1).name === route, name);
    await stay(page);
    await scroll(page);
    await stay(page);
    await page.evaluate(() => window.__app.back());
    await page.waitForFunction(() => window.__app.routes().length === 1);
  }
  await stay(page);
}

async function held(session) {
  for (let time = 0; time < 3; time++) await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  const { nodes, jsEventListeners } = await session.send('Memory.getDOMCounters');
  return { heap: usedSize, nodes, listeners: jsEventListeners };
}

const written = ({ heap, nodes, listeners }) =>
  `${(heap / 2 ** 20).toFixed(1)} MB, ${nodes} nodes, ${listeners} listeners`;

export default async function memory({ browser, address, report }) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    permissions: ['geolocation'],
    geolocation: { latitude: 31.91, longitude: 120.28 },
  });
  await context.addInitScript((user) => Object.assign(localStorage, user), KNOWN_USER);
  const page = await context.newPage();
  await page.clock.install();
  await page.goto(address);
  await page.waitForFunction(() => window.__app?.routes().length > 0);
  await logIn(page);
  const session = await context.newCDPSession(page);

  for (let round = 0; round < WARM_UP; round++) await goThrough(page);
  const before = await held(session);
  for (let round = 0; round < ROUNDS_AN_HOUR; round++) await goThrough(page);
  const after = await held(session);
  await context.close();

  report('memory', `${written(before)}; after an hour of use ${written(after)} (at most ${MOST * 100} % more)`);
  const grown = Object.keys(after).filter((name) => after[name] > before[name] * (1 + MOST));
  if (grown.length) throw new Error(`The app goes on growing: ${grown.join(', ')}.`);
}
