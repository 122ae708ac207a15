/** A browser keeps downloaded files as stored replies, each under an address made of its path. */
const folder = () => caches.open('zelvo-files');
const address = (path: string) => `/local-files/${encodeURIComponent(path)}`;

export async function deleteFile(path: string): Promise<void> {
  await (await folder()).delete(address(path));
}

export async function fileExists(path: string): Promise<boolean> {
  return Boolean(await (await folder()).match(address(path)));
}

export async function downloadStartAd(url: string, name: string): Promise<string> {
  const reply = await fetch(url);
  if (!reply.ok) throw new Error(`${url} answered ${reply.status}.`);
  const path = `images/${name}`;
  await (await folder()).put(address(path), reply);
  return path;
}
