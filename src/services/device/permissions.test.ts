/*
 * Checks what a user gets to see while permissions are asked for, and in which order. A faked
 * phone answers the status checks and prompts, and the fakes write each visible step into one
 * shared list, which the tests compare whole, so an extra or misplaced step fails too.
 */
import { checkPermission, type PermissionStatus, requestPermission } from '@/native/device/permissions';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { globals } from '@/base/globals';

import { ensurePermission, ensurePermissionPair } from './permissions';

jest.mock('@/native/device/permissions');

/** What the user sees, in order: explanations, system prompts and the alert after a refusal. */
const seen: string[] = [];

function phone(known: Record<string, PermissionStatus | Error>, refused: string[] = []) {
  // Empties the list in place, because the fakes and the tests hold the same array.
  seen.length = 0;
  jest.mocked(checkPermission).mockImplementation(async (kind) => {
    const status = known[kind] ?? 'undetermined';
    // A failing check stands for an unknown status: askPermission then skips the explanation and
    // goes straight to the prompt.
    if (status instanceof Error) throw status;
    return status;
  });
  jest.mocked(requestPermission).mockImplementation(async (kind) => {
    // A permission granted before is answered without a prompt, so nothing is noted.
    if (known[kind] === 'authorized') return 'authorized';
    seen.push(`ask ${kind}`);
    return refused.includes(kind) ? 'denied' : 'authorized';
  });
  jest.spyOn(AlertUtils, 'alertTipsWithPermissions').mockImplementation((text, next) => {
    seen.push(text);
    // The explanation's promise resolves only through this call; without it the request would wait
    // forever.
    next();
  });
  jest
    .spyOn(AlertUtils, 'alertMessageWithPermissions')
    .mockImplementation((kind) => void seen.push(`refused ${kind}`));
}

afterEach(() => {
  globals.__IS_ANDROID__ = true;
});

test.each([
  ['granted before', { photo: 'authorized' as const }, [], true, []],
  ['asked', {}, [], true, ['why', 'ask photo']],
  ['refused', {}, ['photo'], false, ['why', 'ask photo', 'refused photo']],
  ['unknown', { photo: new Error() }, [], true, ['ask photo']],
])('one permission: %s', async (_name, known, refused, granted, expected) => {
  phone(known, refused);
  expect(await ensurePermission('photo', 'why')).toBe(granted);
  expect(seen).toEqual(expected);
});

test('an iPhone explains in its own prompt', async () => {
  globals.__IS_ANDROID__ = false;
  phone({});
  await ensurePermission('photo', 'why');
  expect(seen).toEqual(['ask photo']);
});

// The first permission's earlier status decides about the second explanation: if the camera was
// missing, "both" has covered the microphone, which is then requested directly. A refused camera
// ends the matter before the microphone is asked for.
test.each([
  ['both missing', {}, [], true, ['both', 'ask camera', 'ask microphone']],
  ['second missing', { camera: 'authorized' as const }, [], true, ['second', 'ask microphone']],
  ['first refused', {}, ['camera'], false, ['both', 'ask camera', 'refused camera']],
  [
    'second refused',
    {},
    ['microphone'],
    false,
    ['both', 'ask camera', 'ask microphone', 'refused microphone'],
  ],
])('two permissions: %s', async (_name, known, refused, granted, expected) => {
  phone(known, refused);
  const pair = ensurePermissionPair(['camera', 'microphone'], { both: 'both', second: 'second' });
  expect(await pair).toBe(granted);
  expect(seen).toEqual(expected);
});
