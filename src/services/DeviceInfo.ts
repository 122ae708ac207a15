export const DeviceInfo = {
  asyncInfoByDebug: async (): Promise<void> => {},
  getJump: async (): Promise<string> => '',
};
