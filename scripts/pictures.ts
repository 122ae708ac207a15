/** Draws the app's own pictures: `npm run pictures`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

import { brandPictures } from './pictures/brand';
import { playerPictures } from './pictures/player';
import { puzzlePictures } from './pictures/slidePuzzle';
import { statePictures } from './pictures/states';
import { tabPictures } from './pictures/tabs';

const pictures = {
  ...brandPictures,
  ...playerPictures,
  ...puzzlePictures,
  ...statePictures,
  ...tabPictures,
};

async function main(): Promise<void> {
  for (const [name, draw] of Object.entries(pictures)) {
    const path = `imgs/${name}`;
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, await draw());
  }
}

void main();
