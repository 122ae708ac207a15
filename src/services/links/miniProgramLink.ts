import type { MiniProgram } from '@/native/otherApps/OnlinePay';
import { toWxMiniProgram } from '@/services/sharing/handOffs';

/** How the server's links to mini programs begin. */
export const MINI_PROGRAM = 'http://mini_program:';

/** The mini program that a link names by the pair "ghid" of its query; null for a link without one. */
export function miniProgramOf(link: string): MiniProgram | null {
  const target = link.replaceAll(MINI_PROGRAM, '');
  const queryStart = target.indexOf('?');
  if (queryStart < 0) return null;
  let path = target.slice(0, queryStart + 1);
  let mpid = '';
  // The program's own part of the query is handed on as it stands, with the "&" behind each pair.
  for (const pair of target.slice(queryStart + 1).match(/[^&]+&?/g) ?? []) {
    if (pair.startsWith('ghid=')) mpid = pair.slice('ghid='.length).replace('&', '');
    else path += pair;
  }
  return { mpid, path };
}

/** Opens a menu's or banner's mini program; answers whether the link is one. */
export function openMiniProgramLink(link?: string | null): boolean {
  if (!link?.startsWith(MINI_PROGRAM)) return false;
  toWxMiniProgram(miniProgramOf(link));
  return true;
}
