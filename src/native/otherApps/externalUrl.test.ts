/*
 * Runs the config plugin with the schemes that `app.json` lists for it, and reads them back from
 * the queries it writes into an empty manifest.
 */
import { expo } from '../../../app.json';

type Config = { mods: { android: { manifest(mod: object): Promise<{ modResults: any }> } } };

test('the manifest lets Android tell which address schemes another app opens', async () => {
  const name = './plugins/withVisibleApps';
  const [, schemes] = expo.plugins.find(([plugin]) => plugin === name)!;
  const config: Config = jest.requireActual('../../../plugins/withVisibleApps')({}, schemes);
  const mod = { ...config, modRequest: {}, modResults: { manifest: {} } };
  const { queries } = (await config.mods.android.manifest(mod)).modResults.manifest;
  const seen = queries.map(({ intent }: any) => intent[0].data[0].$['android:scheme']);
  // The list may hold more schemes in another order; one of these missing fails the test.
  expect(seen).toEqual(expect.arrayContaining(['tel', 'mailto', 'amapuri', 'bdapp', 'pelko-zelvo']));
});
