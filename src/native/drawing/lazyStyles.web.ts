import { StyleSheet } from 'react-native';

const { create } = StyleSheet;

/** The toolkit turns all styles of a module into rules of the page when it runs; here, each when it is first used. */
function createLazily(styles: Record<string, object>) {
  const made = new Set<string>();
  return new Proxy(styles, {
    get(all, name: string) {
      if (!made.has(name)) {
        made.add(name);
        create({ [name]: all[name] });
      }
      return all[name];
    },
  });
}

StyleSheet.create = createLazily as typeof create;
