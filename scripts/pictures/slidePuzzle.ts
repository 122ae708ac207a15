import sharp from 'sharp';

import { drawPicture } from '../../server/pictures';
import { drawPuzzle, PUZZLE } from '../../server/puzzles/drawPuzzle';
import type { Pictures } from './shapes';

const TOP = 50;

const drawn = async () => drawPuzzle((await drawPicture('/pictures/yard/7.jpg'))!, 79, TOP);

/** The piece lies in a strip as high as the puzzle. */
async function pieceInStrip(): Promise<Buffer> {
  const { piece } = await drawn();
  const { width, height } = await sharp(piece).metadata();
  const top = (TOP * width) / PUZZLE.piece;
  const bottom = (PUZZLE.height * width) / PUZZLE.piece - top - height;
  return sharp(piece).extend({ top, bottom, background: '#0000' }).png({ palette: true }).toBuffer();
}

/** The puzzle of the demo mode. */
export const puzzlePictures: Pictures = {
  'slideVerify/puzzle.png': async () => (await drawn()).puzzle,
  'slideVerify/piece.png': pieceInStrip,
};
