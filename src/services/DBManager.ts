import { globals, type UserRecord } from '@/shell/globals';

export type StoredUser = UserRecord & { password?: string | null };

let row: StoredUser | null = null;

/** The user row, in memory until the database stands. */
export const DBManager = {
  async saveUsers(user?: StoredUser | null): Promise<void> {
    if (user) row = { ...user };
    globals.userInfo = user ?? null;
  },
  async queryUserInfo(): Promise<StoredUser | null> {
    globals.userInfo = row;
    return row;
  },
  async clearInboxs(): Promise<void> {},
  async clearUsers(): Promise<void> {
    row = null;
  },
};
