/*
 * Clears the global record before the first await, then the stores one after another; a rejection
 * skips the remaining steps.
 */
import { DBManager } from '@/services/DBManager';
import { storage } from '@/services/storage';
import { globals } from '@/shell/globals';

/** Forgets the user. */
export async function logout(): Promise<void> {
  globals.userInfo = null;
  await DBManager.clearInboxs();
  await DBManager.clearUsers();
  await storage.save({ key: 'zelvoSign', data: { avatar: null, sessionID: null } });
}
