/*
 * Covers the lists that lead to articles: sections, futures analyses, the searches and the news
 * tab. The tests open a list, tap or search, and check which screen comes up with which data,
 * because the kinds of news open different screens. Lost pages and damaged rows are put in through
 * queued answers, set before the step that asks for them.
 */
import { expect, test } from '../app';
import { button, frame } from '../controls';

test('a section lists its news, greys what was read, and has resources among them', async ({ app, page }) => {
  await app.open();
  await app.show('CommonNewsListPage', { id: 5005, pid: 20, pName: '废有色快讯' });
  const title = page.getByText('再生铜原料供应偏紧').first();
  // A function and not a value, because the colour is read again on each poll after the return
  // from the article.
  const color = () => title.evaluate((node) => getComputedStyle(node).color);
  const before = await color();
  await title.click();
  await expect(frame(page).locator('.title')).toContainText('再生铜原料供应偏紧');
  await app.back();
  await expect.poll(color).not.toBe(before);

  // This row stands among the news but is a resource, so it must open the auction screen with its
  // own id and type.
  await page.getByText('台州现货：光亮铜线').click();
  await app.screen('AuctionDetailPage', { id: 650_001, type: 'fyszy', isHidden: true });
});

test('futures analyses change with their category, and a page that failed comes with the next tap', async ({
  app,
  page,
}) => {
  await app.open();
  await app.show('FuturesAnalyzeNewsPage');
  await expect(page.getByText(/螺纹钢.*期货点评/).first()).toBeVisible();
  await page.getByRole('button', { name: '贵金属' }).click();
  await expect(page.getByText(/黄金.*期货点评/).first()).toBeVisible();
  // Rows of the former category have to go, not merely be joined by the new ones.
  await expect(page.getByText(/螺纹钢.*期货点评/)).toHaveCount(0);

  await page.getByRole('button', { name: '煤焦' }).click();
  await expect(page.getByText(/焦炭.*期货点评/).first()).toBeVisible();
  // Queued once the first page is there, so that it hits the page that scrolling asks for.
  await app.nextAnswer('business/queryNewsByMore.do', { drop: true });
  // Scrolls to the row that is last at the moment and looks for the closing line. It fails while
  // more rows are coming in, and toPass then calls it again.
  const end = async (text: string) => {
    await page.getByText(/期货点评/).last().scrollIntoViewIfNeeded();
    await expect(page.getByText(text)).toBeVisible({ timeout: 1500 });
  };
  await expect(() => end('点击加载更多')).toPass();
  await page.getByText('点击加载更多').click();
  await expect(() => end('所有数据已加载完毕')).toPass();
});

test('a search starts from a word or from the field, and going back skips its start', async ({ app, page }) => {
  await app.open();
  const analyses = await app.show('FuturesAnalyzeNewsPage');
  await analyses.getByText('请输入搜索的内容').click();
  let search = await app.screen('NewsSearchPage');
  // Enter in an empty field must not start a search.
  await search.getByPlaceholder('请输入搜索的内容').press('Enter');
  await app.screen('NewsSearchPage');
  await button(search, '白银').click();
  const found = await app.screen('NewsSearchListPage');
  await expect(found.getByText(/^白银.*期货点评/).first()).toBeVisible();
  // The screen where the search began is missing from the routes, so one step back from the
  // results reaches the analyses.
  expect(await app.routeNames()).toEqual(['Tab', 'FuturesAnalyzeNewsPage', 'NewsSearchListPage']);
  await app.back();

  await analyses.getByText('请输入搜索的内容').click();
  search = await app.screen('NewsSearchPage');
  await search.getByPlaceholder('请输入搜索的内容').fill('没有这样的期货');
  await search.getByPlaceholder('请输入搜索的内容').press('Enter');
  await expect((await app.screen('NewsSearchListPage')).getByText('无此数据')).toBeVisible();
});

test('each kind of news is searched in its own place', async ({ app, page }) => {
  await app.open();
  // The mode is spread last, so a test can override the defaults. The word typed here replaces the
  // keyword that the screen was opened with.
  const start = async (mode: object, word: string) => {
    const search = await app.show('NewsSearchPage', { hideKeywords: true, keywords: '废钢', ...mode });
    await expect(search.getByText('热搜')).toHaveCount(0);
    await search.getByPlaceholder('请输入搜索的内容').fill(word);
    await search.getByPlaceholder('请输入搜索的内容').press('Enter');
  };
  const policy = page.getByText('江苏：再生资源回收企业增值税');
  // The two words stand apart in the title, so the search has to match each by itself and not the
  // text as a whole.
  await start({ isFromPolicy: true, isFromBusiness: '' }, '江苏 增值税');
  await policy.click();
  await app.screen('NewsContentPage', { policyData: { categoryID: 32, hasRight: true } });
  await app.back();
  // Light grey, the colour of a row that was read.
  await expect(policy).toHaveCSS('color', 'rgb(211, 211, 211)');
  await app.back();

  await start({ isFromZelvoNumber: true }, '扣杂');
  await page.getByText('手把手教你看懂钢厂扣杂').click();
  await app.screen('NewsContentPage', { isFromBusiness: 'zelvo', data: { isSelf: false } });
  // Two steps, for the article and for the search, so that the next search starts from the same
  // place as the others.
  await app.back(2);

  await start({}, '硅锰招标');
  await page.getByText('硅锰招标价格公布').click();
  await app.screen('NewsContentPage2', { text: '硅锰招标' });
});

test('the news tab changes its channel and category, has ads among its rows, and offers what is closed', async ({
  app,
  page,
}) => {
  await app.openGallery('资讯：频道与分类');
  await expect(page.getByText('积分商城上新')).toBeVisible();
  await page.getByText(/废钢市场价格/).first().click();
  await page.getByText('下次再说').click();

  // Several buttons bear this name. The one with aria-selected switches the category, while the
  // last one, tapped below, opens the category's own list.
  await page.locator('[role=button][aria-selected]', { hasText: '钢厂' }).click();
  await expect(page.getByText('积分商城上新')).toHaveCount(0);
  await button(page, '钢厂').last().click();
  await app.screen('NewsCategoryListPage', { title: '钢厂' });
  await app.back();

  const paper = page.getByRole('tab', { name: '废纸', exact: true });
  // Announces a channel chosen elsewhere by its id; the tab that becomes selected must be the one
  // with that id.
  await app.emit('news_subscribe_item_key', { data: { id: 98 }, index: 0 });
  await expect(paper).toHaveAttribute('aria-selected', 'true');
  await button(page, '更多').click();
  await app.screen('UserLoginPage');
});

test('damaged rows among categories and under an article leave the others in sight', async ({ app, page }) => {
  const answer = (returnValue: unknown) => ({ body: { ok: true, code: 0, message: '', returnValue } });
  await app.open();
  // A missing row and an empty one come before the good one, so a list that stops at the first bad
  // row would show nothing.
  await app.nextAnswer('business/queryFuturesNews.do', answer([null, {}, { id: 7, title: '黑色', list: [{ id: 1, title: '螺纹走高' }] }]));
  await app.show('FuturesAnalyzeNewsPage');
  await expect(page.getByText('螺纹走高')).toBeVisible();
  await app.back();

  // Each list in the article begins with null, the replies under a comment included, and the good
  // entry after it must still appear.
  const article = {
    content: '<p>正文</p>',
    zelvoSignID: 1,
    listArticle: [null, { articleID: 5, title: '推荐的文章' }],
    listComment2: [null, { commentID: 1, content: '说得好', listComment: [null] }],
    rNewsData: { id: 1, list: [null, { id: 2, title: '相关的文章' }] },
  };
  await app.nextAnswer('business/getZelvoNews.do', answer(article));
  await app.show('NewsContentPage', { data: { id: 1 }, isFromBusiness: 'zelvo' });
  await expect(frame(page).getByText('说得好')).toBeVisible();
  await frame(page).getByText('推荐的文章').click();
  await app.screen('NewsContentPage', { data: { id: 5 } });
});
