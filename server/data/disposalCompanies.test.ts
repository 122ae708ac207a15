/*
 * Checks the size and uniqueness of the disposal companies, and the letters that their names are
 * filed under.
 */
import { disposalCompanies, disposalCompanyNamed } from './disposalCompanies';

test('two thousand companies, each with an id and a name of its own, in all provinces', () => {
  for (const key of ['id', 'name'] as const) {
    expect(new Set(disposalCompanies.map((company) => company[key])).size).toBe(2000);
  }
  expect(new Set(disposalCompanies.map(({ province }) => province).filter(Boolean)).size).toBeGreaterThanOrEqual(31);
});

test('names are found under the letter that they are spoken with', () => {
  // One name starts with a digit and the other with a bracket, so neither has a letter to be filed
  // under.
  const letters = ['3号仓库设备租赁部', '（集体）红旗拆船厂'].map((name) => disposalCompanyNamed(name)?.letter);
  expect(letters).toEqual(['', '']);
  expect(disposalCompanies.filter(({ name }) => name.startsWith('重庆')).every(({ letter }) => letter === 'C')).toBe(true);
});
