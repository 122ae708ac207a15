/*
 * Hands out slide puzzles and checks the answers for two separate purposes; making and checking
 * must name the same purpose and session.
 */
import type { Actions } from '../action';
import { checkPuzzle, makePuzzle } from '../puzzles/slidePuzzles';

export const verificationActions: Actions = {
  'corpVerify/getImage.do': (_body, session) => makePuzzle('requests', session),
  'corpVerify/getSmsImage.do': (_body, session) => makePuzzle('sms', session),
  'corpVerify/check.do': (body, session) => checkPuzzle('requests', session, body),
  'corpVerify/checkSms.do': (body, session) => checkPuzzle('sms', session, body),
};
