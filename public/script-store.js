/**
 * Keeps the scripts that every start needs. The browser stores them compiled from the first start on,
 * where it otherwise compiles them anew for the first few. It finds them without running this worker.
 */
const SCRIPTS = ['the build names them here'];
const NAME = 'scripts';

async function store(event) {
  // Only browsers that serve stored scripts by themselves gain anything.
  if (!event.addRoutes) return;
  const scripts = await caches.open(NAME);
  await scripts.addAll(SCRIPTS);
  await event.addRoutes(
    SCRIPTS.map((pathname) => ({ condition: { urlPattern: { pathname } }, source: { cacheName: NAME } })),
  );
  await self.skipWaiting();
}

/** Forgets the scripts of an older build. */
async function tidy() {
  const scripts = await caches.open(NAME);
  const stored = await scripts.keys();
  const old = stored.filter(({ url }) => !SCRIPTS.includes(new URL(url).pathname));
  await Promise.all(old.map((script) => scripts.delete(script)));
}

self.addEventListener('install', (event) => event.waitUntil(store(event)));
self.addEventListener('activate', (event) => event.waitUntil(tidy()));
