import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** The system's launch screen stays until the app says that it has something to show. */
export function keepLaunchScreen(): void {
  preventAutoHideAsync().catch(() => {});
}

export function hideLaunchScreen(): void {
  hideAsync().catch(() => {});
}
