import { randomInt, randomUUID } from 'node:crypto';

import { present } from '../clock';
import { drawPicture } from '../pictures';
import type { Session } from '../http/session';
import { drawPuzzle, PUZZLE } from './drawPuzzle';

type Purpose = 'requests' | 'sms';

type Puzzle = {
  purpose: Purpose;
  sessionId: string;
  posX: number;
  posY: number;
  madeAt: number;
  tries: number;
  passed: boolean;
};

const VALID_MS = 5 * 60_000;
const MAX_TRIES = 5;
const TOLERANCE = 3;
const SCENES = 24;

const puzzles = new Map<string, Puzzle>();

/** Makes a puzzle that only this session can solve. */
export async function makePuzzle(purpose: Purpose, session: Session) {
  forgetOutdated();
  const { width, height, piece } = PUZZLE;
  const posX = randomInt(70, width - piece - 5);
  const top = randomInt(5, height - piece - 5);
  // The app draws the piece at this part of the picture's width.
  const posY = (top * width) / height;
  const scene = await drawPicture(`/pictures/yard/${randomInt(1, SCENES)}.jpg`);
  const pictures = await drawPuzzle(scene!, posX, top);
  const verifyToken = randomUUID();
  puzzles.set(verifyToken, {
    purpose,
    sessionId: session.id,
    posX,
    posY,
    madeAt: present(),
    tries: 0,
    passed: false,
  });
  return {
    bigImageBase64: pictures.puzzle.toString('base64'),
    smallImageBase64: pictures.piece.toString('base64'),
    bigWidth: width,
    bigHeight: height,
    smallWidth: piece,
    posY,
    verifyToken,
  };
}

function forgetOutdated(): void {
  for (const [token, { madeAt }] of puzzles) {
    if (present() - madeAt > VALID_MS) puzzles.delete(token);
  }
}

/** 1 for a piece in its place, 0 for a miss, -1 when the puzzle can't be solved any more. */
export function checkPuzzle(
  purpose: Purpose,
  session: Session,
  { verifyToken, posX, posY }: { verifyToken?: string; posX?: number; posY?: number },
): 1 | 0 | -1 {
  forgetOutdated();
  const puzzle = puzzles.get(String(verifyToken));
  const isOpen =
    puzzle?.purpose === purpose && puzzle.sessionId === session.id && !puzzle.passed;
  if (!isOpen || puzzle.tries >= MAX_TRIES) return -1;
  puzzle.tries++;
  puzzle.passed = Number(posY) === puzzle.posY && Math.abs(Number(posX) - puzzle.posX) <= TOLERANCE;
  return puzzle.passed ? 1 : 0;
}

/** A solved puzzle pays for one SMS code. */
export function spendPassedPuzzle(verifyToken: unknown, session: Session): boolean {
  forgetOutdated();
  const puzzle = puzzles.get(String(verifyToken));
  if (!puzzle?.passed || puzzle.purpose !== 'sms' || puzzle.sessionId !== session.id) return false;
  return puzzles.delete(String(verifyToken));
}

/** Where the piece of the session's newest puzzle belongs, for tests that solve it. */
export function gapOf(session: Session): number | undefined {
  return [...puzzles.values()].reverse().find((puzzle) => puzzle.sessionId === session.id)?.posX;
}
