/** A part of the service with an icon of its own. */
export type HomeApp = {
  quanID: number;
  name: string;
  /** The link that it opens. */
  url: string;
  /** The address of its icon. */
  oldPLogo: string;
};

export type AppLists = {
  subscription?: HomeApp[] | null;
  /** The apps on the user's home screen, in their order. */
  mySubscribeids?: HomeApp[] | null;
  otherSubscribeids?: HomeApp[] | null;
};

export type Shelves = { home: readonly HomeApp[]; others: readonly HomeApp[] };

/** Puts an app at the end of the other shelf. */
export function moveApp({ home, others }: Shelves, app: HomeApp): Shelves {
  const without = (apps: readonly HomeApp[]) => apps.filter((other) => other !== app);
  return home.includes(app)
    ? { home: without(home), others: [...others, app] }
    : { home: [...home, app], others: without(others) };
}

/** The apps' ids as the server takes and keeps them. */
export const idsOf = (apps: readonly HomeApp[]): string => apps.map(({ quanID }) => quanID).join(',');
