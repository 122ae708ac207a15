import { globals, type UserRecord } from '@/shell/globals';

export const DBManager = {
  queryUserInfo: async (): Promise<UserRecord | null> => globals.userInfo,
};
