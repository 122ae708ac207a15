/*
 * Shows a scrap base's name and address as one `TitleTimeRow`, the address in its time slot.
 */
import { TitleTimeRow } from '@/components/feed/TitleTimeRow';

export type ScrapBase = { corpID: number | string; corpName?: string | null; address?: string | null };

export function ScrapBaseRow({ corpName, address }: ScrapBase) {
  return <TitleTimeRow title={corpName} time={address} />;
}
