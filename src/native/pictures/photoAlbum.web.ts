import { recordCall } from '../calls';

/** A browser's album is the folder that it saves files to. */
export async function savePictureToAlbum(address: string): Promise<void> {
  recordCall('MediaLibrary', 'save', address);
  const reply = await fetch(address);
  if (!reply.ok) throw new Error('There is no such picture.');
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await reply.blob());
  link.download = address.split('?')[0].split('/').pop() || 'picture.jpg';
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 10_000);
}
