import AsyncStorage from '@react-native-async-storage/async-storage';

import type { UserRecord } from '@/base/globals';

export type UserCopy = {
  /** Never with the password; null when nobody is logged in. */
  user: UserRecord | null;
  /** Whether the database has yet to take this login or logout. */
  isAhead: boolean;
};

const NAME = 'userCopy';

/** What the disk has not taken holds until the app ends. */
let unwritten: string | null = null;

/**
 * The user row once more, outside the database: in a browser that one takes a while to open, can be held
 * by another page, and is missing over plain HTTP. Not in `storage`, which misses what other tabs write.
 */
export const userCopy = {
  /** Null when there is none that can be read. */
  async read(): Promise<UserCopy | null> {
    try {
      return JSON.parse(unwritten ?? (await AsyncStorage.getItem(NAME)) ?? 'null');
    } catch {
      return null;
    }
  },

  async write(copy: UserCopy): Promise<void> {
    const text = JSON.stringify(copy);
    unwritten = await AsyncStorage.setItem(NAME, text).then(
      () => null,
      () => text,
    );
  },
};
