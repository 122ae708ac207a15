/*
 * Draws both invitation pictures and decodes them again, so a change that makes the code
 * unreadable fails here.
 */
import jsqr from 'jsqr';
import sharp from 'sharp';

import { drawInvitation } from './invitations';

test.each(['inviteCode', 'invitation'])('a camera reads where the code on the %s leads', async (kind) => {
  const picture = await drawInvitation(`/pictures/${kind}/ZW10001.jpg`, 'http://192.168.0.7:4680');
  // jsqr expects four bytes for each pixel, and a JPEG has no alpha channel.
  const { data, info } = await sharp(picture).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const read = jsqr(new Uint8ClampedArray(data), info.width, info.height);
  expect(read?.data).toBe('http://192.168.0.7:4680/data2/whistling.html?inviteCode=ZW10001');
});
