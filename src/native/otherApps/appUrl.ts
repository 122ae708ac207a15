import { Linking } from 'react-native';

/** Addresses of the app's own scheme, with which other apps and web pages open it. */
export type AppUrl = {
  /** The address that started the app. */
  launch(): Promise<string | null>;
  onOpen(listener: (url: string) => void): () => void;
};

export const appUrl: AppUrl = {
  launch: () => Linking.getInitialURL(),
  onOpen(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
