import { START_TIME } from './e2e/startTime';

// The sample data of browser tests is that of the others, too.
process.env.START_TIME = START_TIME;

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
