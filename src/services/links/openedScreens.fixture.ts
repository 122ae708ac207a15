import { HttpUtils } from '@/services/http/HttpUtils';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';
import { stackScreens } from '@/shell/routes';

export type OpenedScreen = { route: string; data?: any; transition?: string };

/** Stands in for the first screen's navigation and notes what gets opened. */
export function openedScreens(): OpenedScreen[] {
  const opened: OpenedScreen[] = [];
  const note = (route: string, params?: { data?: any; transition?: string }) =>
    void opened.push({ route, ...params });
  HttpUtils.setNavigation({ push: note, navigate: note } as unknown as ScreenNavigation);
  globals.routes = { ...stackScreens };
  return opened;
}
