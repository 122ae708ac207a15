import { loadScript } from './loadScript.web';

/** Where the bundler's `import()` finds what loads a screen's script. */
const page = globalThis as unknown as { __loadBundleAsync: (address: string) => Promise<void> };

/** The address that the build gives to what lies in the shared script itself. */
const SHARED = 'shared';

/** By then the first screen stands, with what the server has sent for it. */
const AFTER_MS = 1000;

const scripts = new Map<string, Promise<void>>();

/** Loads a script once; after a failure another call tries again. */
function load(address: string, fetchPriority: 'high' | 'auto'): Promise<void> {
  const known = scripts.get(address);
  if (known) return known;
  const script = loadScript(address, { fetchPriority });
  scripts.set(address, script);
  script.catch(() => scripts.delete(address));
  return script;
}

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
  page.__loadBundleAsync = async (address) => {
    try {
      // Before the pictures of the screen that the user leaves.
      await Promise.all([load(shared, 'high'), address !== SHARED && load(address, 'high')]);
    } catch (error) {
      renewPage(address, shared).catch(() => {});
      throw error;
    }
  };
  addEventListener('load', () => setTimeout(() => load(shared, 'auto').catch(() => {}), AFTER_MS));
}
