/** Unit and component tests run as the Android app; what browsers do differently is tested in e2e/. */
module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/{src,server}/**/*.test.{ts,tsx}'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@imgs/(.*)$': '<rootDir>/imgs/$1',
  },
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  clearMocks: true,
  testTimeout: 20_000,
};
