/*
 * Checks what the filter pieces tell their host: each callback is written to the page as a line of
 * text, and `calls` reads these lines in order. Most tests compare the entire list, so a callback
 * too many, missing or out of order fails. The steps of a test build on each other, since the list
 * only grows while a piece stays open. The helpers find the field, the filter button and the rows
 * of an open panel.
 */
import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';

/** What a piece of the gallery has told its host so far. */
const calls = (page: Page) => page.getByTestId('call').allTextContents();
const expectCalls = (page: Page, expected: string[]) =>
  expect.poll(() => calls(page)).toEqual(expected);

async function openPiece(app: App, title: string): Promise<void> {
  await app.openGallery(title);
  // Waits for the piece to be scrolled into view before anything in it is tapped.
  await expect(app.page.getByText(title).first()).toBeInViewport();
}

const field = (page: Page) => page.getByRole('textbox');
/**
 * A label can stand both on the button that opens a panel and in the panel itself; the last one is
 * taken, which is the one in the panel while it is open.
 */
const row = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const filter = (page: Page) => page.getByTestId('search-bar-filter');

test.describe('drop-down menu', () => {
  test('opens one column at a time and reports every choice', async ({ app, page }) => {
    await openPiece(app, '下拉筛选');
    await row(page, '全国').click();
    await row(page, '全部品种').click();
    // Going to the second column closes the first before it opens: menuClose and closeHandler come
    // between the two menuOpen.
    await expectCalls(page, ['menuOpen', 'menuClose', 'closeHandler', 'menuOpen']);
    const choice = page.getByTestId('filter-panel').getByRole('button', { name: '轻废' });
    await choice.click();
    await row(page, '轻废').click();
    await choice.click();
    const chosen = ['handler 1,[2,-1]', 'menuClose', 'closeHandler'];
    // The first four calls were checked above. The handler gets the column and a pair of indexes,
    // here 1 and [2,-1], with -1 where there is no second level. Choosing the same value again is
    // reported in full.
    await expect.poll(async () => (await calls(page)).slice(4)).toEqual([...chosen, 'menuOpen', ...chosen]);
  });

  test('a group is looked into before one of its values is chosen', async ({ app, page }) => {
    await openPiece(app, '下拉筛选');
    await row(page, '全国').click();
    await row(page, '河北').click();
    await expect(row(page, '唐山')).toBeVisible();
    // The group just looked into stands on the button as well as in the list. Leaving by the
    // backdrop puts 全国 back, and no handler call is made.
    await expect(page.getByRole('button', { name: '河北' })).toHaveCount(2);
    await page.getByTestId('filter-backdrop').click({ position: { x: 100, y: 700 } });
    await expect(page.getByRole('button', { name: '全国' })).toHaveCount(1);
    expect(await calls(page)).toEqual(['menuOpen', 'menuClose', 'closeHandler']);

    await row(page, '全国').click();
    await row(page, '新疆').click();
    await row(page, '全部').click();
    // 全部 within a group shows the group's name on the button, not the word 全部.
    await expect(row(page, '新疆')).toBeVisible();
    await row(page, '新疆').click();
    // The chosen group is brought into view after 400 ms.
    await expect(page.getByRole('button', { name: '新疆' }).last()).toBeInViewport();
    await row(page, '吐鲁番').click();
    await expect(row(page, '吐鲁番')).toBeVisible();
    expect(await calls(page)).toContain('handler 0,[34,3]');
  });

  test('obeys a host with buttons of its own', async ({ app, page }) => {
    await openPiece(app, '下拉筛选（自绘按钮）');
    await page.getByText('选轻废').click();
    await expectCalls(page, ['handler 1,[2,-1]', 'menuClose']);
    await page.getByText('地区').click();
    await row(page, '河北').click();
    await row(page, '唐山').click();
    await page.getByText('重置').click();
    await page.getByText('地区').click();
    await expect(row(page, '全国')).toHaveAttribute('aria-selected', 'true');
    // The host's reset selects 全国 again without a handler call, and closeHandler doesn't appear in
    // this variant.
    expect(await calls(page)).toEqual([
      ...['handler 1,[2,-1]', 'menuClose'],
      ...['menuOpen', 'handler 0,[1,3]', 'menuClose', 'menuOpen'],
    ]);
  });
});

test.describe('search bars', () => {
  test('a keyword counts once the field is left', async ({ app, page }) => {
    await openPiece(app, '搜索栏');
    await expectCalls(page, ['reload {"keyword":""}']);
    await field(page).fill('废铜');
    // Typing alone must not reload, even after a second; Enter does.
    await page.clock.runFor(1000);
    expect(await calls(page)).toHaveLength(1);
    await field(page).press('Enter');
    await expectCalls(page, ['reload {"keyword":""}', 'reload {"keyword":"废铜"}']);

    await field(page).click();
    await page.getByRole('button', { name: '清除' }).click();
    await expect(field(page)).toHaveValue('');
    // Clearing empties the field at once, but the reload waits until the focus leaves it.
    expect(await calls(page)).toHaveLength(2);
    await field(page).blur();
    await expect.poll(() => calls(page)).toHaveLength(3);
    expect((await calls(page))[2]).toBe('reload {"keyword":""}');
    expect(await calls(page)).not.toContain('toSearch');
  });

  test('the two-level filter reloads with every choice', async ({ app, page }) => {
    await openPiece(app, '搜索栏（地区）');
    await field(page).fill('基地');
    await filter(page).click();
    await row(page, '山西').click();
    await row(page, '太原').click();
    await expect(filter(page)).toHaveText('太原');
    await filter(page).click();
    await row(page, '太原').click();
    // Opening the filter takes the focus from the field, so the keyword is reloaded first, still
    // with 全国. Choosing 太原 twice gives the same reload twice.
    await expectCalls(page, [
      'reload "","全国","全部"',
      'reload "基地","全国","全部"',
      'reload "基地","山西","太原"',
      'reload "基地","山西","太原"',
    ]);
  });

  test('a panel that does not fit takes its share of the free height', async ({ app, page }) => {
    await openPiece(app, '搜索栏（地区）');
    await filter(page).click();
    // 844 - 50 - 44 - 10 leaves 740, and four fifths of that are 592 px. The check allows less
    // than half a pixel either way.
    const free = 844 - 50 - 44 - 10;
    const panel = page.getByTestId('filter-panel');
    await expect.poll(async () => (await panel.boundingBox())?.height).toBeCloseTo(0.8 * free, 0);
    await page.getByTestId('filter-backdrop').click({ position: { x: 100, y: 720 } });
    await expect(panel).toHaveCount(0);
  });

  test('grids report the tapped item and leave the query alone', async ({ app, page }) => {
    await openPiece(app, '搜索栏（分类）');
    await filter(page).click();
    await row(page, '铝').click();
    await expect(filter(page)).toHaveText('铝');
    // The choice goes to itemClick alone; the query keeps the one reload from the start. In the
    // next piece 全部 reports three empty strings.
    await expectCalls(page, ['reload ""', 'itemClick 2,"铝",2']);

    await openPiece(app, '搜索栏（品牌）');
    await filter(page).click();
    await row(page, '奔驰').click();
    await expect(filter(page)).toHaveText('奔驰');
    await filter(page).click();
    await page.getByRole('button', { name: '全部' }).last().click();
    await expect(filter(page)).toHaveText('全部');
    await expectCalls(page, ['reload ""', 'itemClick 3,"奔驰",1', 'itemClick "","",""']);
  });

  test('the province bar reloads on explicit acts only', async ({ app, page }) => {
    await openPiece(app, '搜索栏（省份）');
    const reload = (keyword: string, category: string) =>
      `reload ${JSON.stringify({ keyword, category })}`;
    const expected = [reload('', '全国')];
    await field(page).fill('东岭');
    await field(page).blur();
    await filter(page).click();
    // Neither leaving the field nor choosing the province already set may reload; the panel just
    // closes.
    await row(page, '全国').click();
    await expect(page.getByTestId('filter-panel')).toHaveCount(0);
    await expectCalls(page, expected);

    await filter(page).click();
    await row(page, '江苏').click();
    // The keyword typed earlier goes along with the first real choice.
    expected.push(reload('东岭', '江苏'));
    await expectCalls(page, expected);
    // The second round repeats the same query and must reload all the same. The field is
    // overwritten in between, so that finding 江岭 there again proves the tap has filled it.
    for (let time = 0; time < 2; time++) {
      await page.getByText('热词：江岭').click();
      await expect(field(page)).toHaveValue('江岭');
      expected.push(reload('江岭', '江苏'));
      await expectCalls(page, expected);
      await field(page).fill('别的');
    }
    await page.getByRole('button', { name: '清除' }).click();
    // Clearing reloads at once here, and the province stays.
    await expectCalls(page, [...expected, reload('', '江苏')]);
  });

  test('a host can take the keyword in place of the query', async ({ app, page }) => {
    await openPiece(app, '搜索栏（仅关键词）');
    await field(page).fill('焦炭');
    await field(page).press('Enter');
    await page.getByRole('button', { name: '清除' }).click();
    // Once a search is made, onSearch stands where reload would, and clearing reports an empty
    // keyword.
    await expectCalls(page, ['reload {"keyword":""}', 'onSearch "焦炭"', 'onSearch ""']);
    await expect(filter(page)).toHaveCount(0);
  });
});

test('tags fold after the eighth and report every tap', async ({ app, page }) => {
  await openPiece(app, '单选标签');
  const tags = page.getByRole('radio');
  // One group of twelve is folded to eight, one is open with its button to fold it, and the third
  // has eight. Unfolding brings the total from 28 to 32.
  await expect(tags).toHaveCount(8 + 8 + 12);
  await expect(page.getByRole('button', { name: '收起' })).toHaveCount(1);
  await page.getByRole('button', { name: '展开' }).click();
  await expect(tags).toHaveCount(12 + 8 + 12);
  // Index 11 is the twelfth tag of the first group, which did not exist before unfolding. Tapping
  // it again must not clear the choice, but is reported again.
  await tags.nth(11).click();
  await tags.nth(11).click();
  await expectCalls(page, ['change {"city":"武安"},11', 'change {"city":"武安"},11']);
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(2);
});
