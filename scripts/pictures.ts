/** Draws the app's own pictures, and those that the sample server gives from the content host: `npm run pictures`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

import { accountPictures } from './pictures/account';
import { articlePictures } from './pictures/articles';
import { brandPictures } from './pictures/brand';
import { homePictures } from './pictures/home';
import { invitationPictures } from './pictures/invitations';
import { memberRightsPictures } from './pictures/memberRights';
import { paymentPictures } from './pictures/payment';
import { newsPictures } from './pictures/news';
import { placePictures } from './pictures/places';
import { playerPictures } from './pictures/player';
import { priceExportPictures } from './pictures/priceExport';
import { puzzlePictures } from './pictures/slidePuzzle';
import type { Pictures } from './pictures/shapes';
import { statePictures } from './pictures/states';
import { tabPictures } from './pictures/tabs';
import { vipPictures } from './pictures/vip';

/**
 * The keys are paths below `imgs`. Should two sets hold the same key, the later spread silently
 * wins.
 */
const inApp = {
  ...accountPictures,
  ...brandPictures,
  ...homePictures,
  ...invitationPictures,
  ...memberRightsPictures,
  ...paymentPictures,
  ...newsPictures,
  ...placePictures,
  ...playerPictures,
  ...priceExportPictures,
  ...puzzlePictures,
  ...statePictures,
  ...tabPictures,
  ...vipPictures,
};

/**
 * Both folders are relative to the working directory, so the script has to start from the
 * project's root.
 */
async function main(): Promise<void> {
  await write('imgs', inApp);
  await write('server/data/files', articlePictures);
}

async function write(folder: string, pictures: Pictures): Promise<void> {
  // One picture is drawn and written before the next begins; if a drawing fails, the rest are
  // skipped and the files already written stay.
  for (const [name, draw] of Object.entries(pictures)) {
    const path = `${folder}/${name}`;
    // A name may hold folders of its own: `user/set.png` needs `imgs/user`. With `recursive`, a
    // folder that exists already is no error.
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, await draw());
  }
}

void main();
