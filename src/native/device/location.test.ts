/**
 * Tests the location module against fake geolocation libraries, once as on an iPhone and once as
 * on Android. `start` loads a fresh copy of the module for each case, with the system and the
 * library replaced. The iPhone cases control when permission requests are answered; the Android
 * case controls which permissions are held and how old the known position is.
 */
type Status = 'undecided' | 'allowed' | 'refused';
type Fail = (error: { code: number; TIMEOUT: number }) => void;

const PLACE = { latitude: 31.9, longitude: 120.3 };
const REFUSED = { code: 1, TIMEOUT: 3 };
const TIMED_OUT = { code: 3, TIMEOUT: 3 };

const PermissionsAndroid = { check: jest.fn<Promise<boolean>, [string]>() };

/** The module as a new run of the app finds it. */
function start(os: 'android' | 'ios', library: object): typeof import('./location') {
  // Without the reset, a later case would get the copy already loaded, with its old mocks and the
  // first decision it remembers.
  jest.resetModules();
  jest.doMock('react-native', () => ({ PermissionsAndroid }));
  jest.doMock('./device', () => ({ device: { os } }));
  jest.doMock('@react-native-community/geolocation', () => ({ __esModule: true, default: library }));
  return jest.requireActual('./location');
}

/**
 * A timer fires only after the pending promise callbacks, so by then the requests have reached the
 * library.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

describe('on an iPhone', () => {
  /** The library answers requests only when the system reports the status: at its first use, and at each change. */
  function iPhone(status: Status) {
    const waiting: (() => void)[] = [];
    const prompt = jest.fn();
    let isUsed = false;
    // `splice(0)` empties the list, so each waiting request is answered once; "undecided" leaves
    // them all waiting.
    const decide = (decision: Status) => {
      status = decision;
      if (status !== 'undecided') waiting.splice(0).forEach((answer) => answer());
    };
    const { locationPermission } = start('ios', {
      requestAuthorization(allowed: () => void, fail: Fail) {
        // Reads the status when the answer is given, not when the request was made.
        waiting.push(() => (status === 'allowed' ? allowed() : fail(REFUSED)));
        if (status === 'undecided') prompt();
        // Only the first request triggers a report by itself. A second one stays in `waiting`, so
        // a module that awaited its own request each time would hang here.
        if (!isUsed) decide(status);
        isUsed = true;
      },
      // Anything but a refusal ends in a timeout, which the module reads as permission granted.
      getCurrentPosition: (_found: unknown, fail: Fail) => fail(status === 'refused' ? REFUSED : TIMED_OUT),
    });
    return { prompt, decide, ask: async () => (await locationPermission().request()).status };
  }

  test.each<[Status, Status, string[]]>([
    ['allowed', 'refused', ['granted', 'granted', 'denied']],
    ['refused', 'allowed', ['denied', 'denied', 'granted']],
  ])('every request is answered: %s in an earlier run, then %s in the settings', async (earlier, later, answers) => {
    const { ask, decide } = iPhone(earlier);
    const before = [await ask(), await ask()];
    // The module's first decision is long settled, so the changed answer can come only from the
    // search it makes at each request.
    decide(later);
    expect([...before, await ask()]).toEqual(answers);
  });

  test('a prompt that went away unanswered comes again, and its answer reaches all who asked', async () => {
    const { ask, decide, prompt } = iPhone('undecided');
    const answers = Promise.all([ask(), ask()]);
    await settle();
    // One prompt for each of the two requests, though both wait for the first one's decision.
    expect(prompt).toHaveBeenCalledTimes(2);
    decide('refused');
    expect(await answers).toEqual(['denied', 'denied']);
  });
});

describe('on Android', () => {
  test('a rough position is enough, needs no Google services, and may be as old as the system leaves it', async () => {
    const AGE_MS = 5 * 60_000;
    // Only the rough permission is held, so the module accepts ten minutes, more than the fake's
    // five, and gets the position.
    PermissionsAndroid.check.mockImplementation(async (name) => name.includes('COARSE'));
    const setRNConfiguration = jest.fn();
    const { currentFix, locationPermission } = start('android', {
      setRNConfiguration,
      // Past a known position that is too old the library waits for a newer one, which doesn't come.
      getCurrentPosition: (found: (position: object) => void, fail: Fail, { maximumAge }: { maximumAge: number }) =>
        maximumAge > AGE_MS ? found({ coords: PLACE }) : fail(TIMED_OUT),
    });

    expect((await locationPermission().request()).granted).toBe(true);
    expect(await currentFix(false)).toEqual(PLACE);
    expect(setRNConfiguration).toHaveBeenCalledWith({ locationProvider: 'android', skipPermissionRequests: true });

    // With the exact permission too, the limit falls to one second and the same position is too
    // old.
    PermissionsAndroid.check.mockResolvedValue(true);
    await expect(currentFix(false)).rejects.toEqual(TIMED_OUT);
  });
});
