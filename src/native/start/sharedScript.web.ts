type LoadScript = (address: string) => Promise<void>;

/** Where the bundler's `import()` finds what loads a screen's script. */
const page = globalThis as unknown as { __loadBundleAsync: LoadScript };

/** The address that the build gives to what lies in the shared script itself. */
const SHARED = 'shared';

/** By then the first screen stands, with what the server has sent for it. */
const AFTER_MS = 1000;

const failedBefore = new Set<string>();

const isGone = async (script: string) => (await fetch(script)).status === 404;

/** A newer build takes the scripts of open pages away. Who tries again gets its page; a lost connection is no reason. */
async function renewPage(address: string, shared: string): Promise<void> {
  const isAgain = failedBefore.has(address);
  failedBefore.add(address);
  if (isAgain && ((await isGone(shared)) || (address !== SHARED && (await isGone(address))))) location.reload();
}

/** What other screens than the first one share is a script of its own, which comes with the first of them or soon after the start. */
export function loadSharedInTime(): void {
  const shared = document.querySelector<HTMLMetaElement>('meta[name="shared-script"]')?.content;
  if (!shared) return;
  const load = page.__loadBundleAsync;
  page.__loadBundleAsync = async (address) => {
    try {
      await Promise.all([load(shared), address !== SHARED && load(address)]);
    } catch (error) {
      renewPage(address, shared).catch(() => {});
      throw error;
    }
  };
  addEventListener('load', () => setTimeout(() => load(shared).catch(() => {}), AFTER_MS));
}
