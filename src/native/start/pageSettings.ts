export type PageSettings = {
  /** Where the data server is, when the place the app was loaded from tells. */
  origin?: string;
  /** Whether the app may be driven from outside for tests. */
  testHooks: boolean;
};

/** A phone app is loaded from nowhere: its build settings decide. */
export const pageSettings: PageSettings = { testHooks: false };
