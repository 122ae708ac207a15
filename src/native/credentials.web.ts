const passwords = new Map<string, string>();

/** A browser has no protected store: passwords live as long as the page. */
export const credentials = {
  save: async (username: string, password: string): Promise<void> => {
    passwords.set(username, password);
  },
  load: async (username: string): Promise<string | null> => passwords.get(username) ?? null,
  remove: async (username: string): Promise<void> => {
    passwords.delete(username);
  },
};
