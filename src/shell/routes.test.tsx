/*
 * Draws the stack screens one after another and gathers what a phone could not draw, with requests
 * answered by the sample server in the same process. The login comes first, so the screens find a
 * stored user. From then on `serve` and the loop share `awaited`: a screen's tree is read only
 * once no request is under way. `faults` walks that tree, and its findings are joined over all
 * screens before the one check at the end.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactTestRendererJSON, ReactTestRendererNode } from 'react-test-renderer';

import { HttpUtils } from '@/services/http/HttpUtils';

import { openedWith } from '../../e2e/screens';
import { openTestAccount } from '../../server/users/accounts';
import { actions } from '../../server/actions';
import { answer } from '../../server/http/envelope';
import { openSession } from '../../server/http/session';
import { lazyScreen } from './LazyScreen';
import { stackScreens } from './routes';

jest.mock('@/native/storage/database', () => ({
  // Jest lifts mock factories above the imports, so the memory database is fetched inside the
  // function, when it is first opened.
  openDatabase: () => jest.requireActual('@/native/testing/memoryDatabase').openMemoryDatabase(),
}));
jest.mock('@/native/device/network', () => ({ onNetworkChange: () => () => {} }));
jest.mock('@/native/pictures/pictureSize', () => ({ pictureSize: async () => ({ width: 300, height: 200 }) }));
jest.mock('@/native/video/VideoSurface', () => ({ VideoSurface: 'Video' }));
jest.mock('react-native-pdf', () => 'Pdf');
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const { session } = openSession();
/**
 * Requests begun and not yet answered; the test waits for zero before it reads a tree.
 */
let awaited = 0;

/** The sample server, without a network in between. */
async function serve(url: string, { body }: { body?: string }) {
  awaited++;
  // A URL that ends in `/data2/mobile/login.do` gives `mobile/login.do`, the key under which the
  // action is looked up.
  const path = url.split('/data2/')[1];
  const reply = await answer(actions.get(path), body ? JSON.parse(body) : {}, session);
  const text = JSON.stringify(reply).replaceAll('@origin', 'http://localhost');
  awaited--;
  return { json: async () => JSON.parse(text) };
}

/** The navigator's part, for a screen that stays in front. */
const library = {
  isFocused: () => true,
  addListener(event: string, listener: () => void) {
    // The listener runs only after `addListener` has returned, so the caller already holds its
    // unsubscribe function.
    if (event === 'focus') queueMicrotask(listener);
    return () => {};
  },
  setParams() {},
  setOptions() {},
};

const nextTurn = () => act(() => new Promise((resolve) => setTimeout(resolve)));

/** What a phone can't draw: text that stands in no text view ends the app. */
function faults(node: ReactTestRendererNode | ReactTestRendererNode[] | null, parent = ''): string[] {
  if (node === null) return [];
  if (Array.isArray(node)) return node.flatMap((one) => faults(one, parent));
  // The parent's type decides: "abc" directly in a `View` gives `"abc" in View`, while any type
  // with `Text` in its name passes.
  if (typeof node === 'string') return /Text/.test(parent) ? [] : [`"${node}" in ${parent}`];
  const { type, props, children } = node as ReactTestRendererJSON;
  return [...(props.testID === 'part-failed' ? ['can not be drawn'] : []), ...faults(children, type)];
}

test('a phone can draw every screen', async () => {
  global.fetch = serve as never;
  const { sms: username, password } = openTestAccount('member');
  // What is saved is the password from the reply, not the one typed in.
  await HttpUtils.post('mobile/login.do', { sms: username, password }, (user) => HttpUtils.saveData(user, { username, password: user.password }));

  const found: string[] = [];
  for (const [name, load] of Object.entries(stackScreens)) {
    const Screen = lazyScreen(load);
    const view = render(<Screen route={{ key: name, name, params: { data: openedWith[name] } }} navigation={library} />);
    // At least one turn passes before the count is looked at, since a screen whose code is still
    // loading has asked for nothing yet.
    do await nextTurn();
    while (awaited);
    // The count falls before the caller has read the reply, so one more turn lets the last answer
    // reach the screen.
    await nextTurn();
    found.push(...faults(view.toJSON()).map((fault) => `${name}: ${fault}`));
    view.unmount();
  }
  expect(found).toEqual([]);
}, 300_000);
