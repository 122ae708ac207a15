/*
 * Checks how the settings in the environment change what a phone build takes in. `read` loads a
 * config file anew under given settings; `linked` uses it to list the packages that stay in, and
 * other tests run the last plugin's changes on small samples of the native project files. Expo's
 * own linking is asked in a separate process, as it finds packages by looking into folders.
 */
import { execFileSync } from 'node:child_process';
import { readdirSync } from 'node:fs';

import { expo } from '../../app.json';

const SETTINGS = { PUSH_APP_KEY: '0a1b2c', EXPO_PUBLIC_WX_APP_ID: 'wx0000000000000000' };
const APPLE = { APPLE_PUSH: 'production' };
/**
 * Empty values rather than missing ones, so that they cover settings which the machine running the
 * tests may have.
 */
const NONE = Object.fromEntries(Object.keys({ ...SETTINGS, ...APPLE }).map((name) => [name, '']));
const PUSH = ['jcore-react-native', 'jpush-react-native'];

type Platforms = { android?: null; ios?: null };

const before = process.env;
// `read` replaces the whole environment, which would else leak into the next test.
afterEach(() => void (process.env = before));

function read(file: string, settings: object): any {
  // A module kept from an earlier call would still hold the answers for the earlier settings.
  jest.resetModules();
  process.env = { ...before, ...settings };
  return jest.requireActual(`../../${file}`);
}

/** The packages of services that a build takes in; the toolkit takes all that it isn't told to leave out. */
function linked(platform: keyof Platforms, settings: object): string[] {
  const { dependencies } = read('react-native.config', settings);
  // Only an explicit null leaves a package out; one that the config doesn't mention gives
  // undefined and counts as linked.
  const isLeftOut = (name: string) => (dependencies[name]?.platforms as Platforms)?.[platform] === null;
  return [...PUSH, ...readdirSync('modules')].filter((name) => !isLeftOut(name));
}

test('a phone build has the native code of a service only with its settings', () => {
  expect([...linked('android', NONE), ...linked('ios', NONE)]).toEqual([]);
  expect(linked('android', SETTINGS)).toEqual([...PUSH, 'online-pay']);
  expect(linked('ios', SETTINGS)).toEqual([]);
});

test('the native projects are the same as ever without settings', () => {
  expect(read('app.config', NONE)({ config: expo })).toEqual(expo);
});

test("Android's project gets the key of the push service, and none of the permissions that go too far", async () => {
  // The plugin under test has to be the last in the list, as a pair of its name and options.
  const [name, options] = read('app.config', SETTINGS)({ config: expo }).plugins.at(-1);
  const { mods } = read(name, SETTINGS)({}, options);
  const change = async (file: string, modResults: object) =>
    (await mods.android[file]({ mods, modRequest: {}, modResults })).modResults;

  const contents = "    defaultConfig {\n        applicationId 'com.zelvo.app'\n    }\n";
  const gradle = await change('appBuildGradle', { language: 'groovy', contents });
  // `[^}]*` can't pass a closing brace, so the key must stand inside the `defaultConfig` block.
  expect(gradle.contents).toMatch(/applicationId 'com.zelvo.app'\n[^}]*JPUSH_APPKEY: "0a1b2c"/);

  const { manifest } = await change('manifest', { manifest: { $: {} } });
  // `remove` makes Android's manifest merger drop the permission even when a library's manifest
  // asks for it.
  const location = { 'android:name': 'android.permission.ACCESS_BACKGROUND_LOCATION', 'tools:node': 'remove' };
  expect(manifest['uses-permission']).toContainEqual({ $: location });
});

/** The packages that Expo's own tools link, which look into these folders besides the usual ones. */
function linkedByExpo(platform: 'android' | 'apple', folders: string[] = []): string[] {
  // With `--eval` there is no script path; the name after the code takes its place in the
  // arguments, and `resolve` is read as the command.
  const tool = ['--eval', "require('expo/bin/autolinking')", 'expo-modules-autolinking', 'resolve'];
  const answer = execFileSync('node', [...tool, '--json', '--platform', platform, ...folders], { encoding: 'utf8' });
  return JSON.parse(answer).modules.map((module: { packageName: string }) => module.packageName);
}

test("an iPhone's project gets Apple's push messages only with their setting", async () => {
  const library = 'expo-notifications';
  expect([...linkedByExpo('android'), ...linkedByExpo('apple')]).not.toContain(library);

  const [name, options] = read('app.config', { ...NONE, ...APPLE })({ config: expo }).plugins.at(-1);
  const { mods } = read(name, APPLE)({}, options);
  const change = async (file: string, modResults: object) =>
    (await mods.ios[file]({ mods, modRequest: {}, modResults })).modResults;

  expect(await change('entitlements', {})).toEqual({ 'aps-environment': 'production' });
  const { contents } = await change('podfile', { contents: "target 'app' do\n  use_expo_modules!\n" });
  // The Podfile's path starts one folder below the root. The leading `../` stays out of the match,
  // because the tool is run from the root.
  const [, folder] = /use_expo_modules!\(searchPaths: \['\.\.\/(.+)'\]\)/.exec(contents)!;
  expect(linkedByExpo('apple', [folder])).toContain(library);
});
