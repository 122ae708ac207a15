import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { parseCoordinate } from '@/services/CommonUtils';
import { openExternal } from '@/services/links/openExternal';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { findMapApps, type MapApp } from '@/services/regions/maps';

import { ActionSheet } from './ActionSheet';

type Place = {
  /** "latitude,longitude" as the country's own map apps count them. */
  qqCoordinate?: string | null;
  address?: string | null;
};

export type ShowOnMap = (place: Place) => void;

type Props = {
  /** Says so when the chosen app does not open. */
  tellsFailure?: boolean;
  /** Gets nothing while no map app is known. */
  children: (showOnMap: ShowOnMap | undefined) => ReactNode;
};

const isNumber = (text?: string) => Boolean(text?.trim()) && Number.isFinite(Number(text));

/** Where a place is, when the server knows. */
export function spotOf({ qqCoordinate, address }: Place) {
  const { latitude, longitude } = parseCoordinate(qqCoordinate);
  if (!isNumber(latitude) || !isNumber(longitude)) return null;
  return { latitude: Number(latitude), longitude: Number(longitude), address: address ?? '' };
}

/** Lets what it holds show places in one of the phone's map apps, for the user to choose. */
export function MapChoice({ tellsFailure = false, children }: Props) {
  const [apps, setApps] = useState<MapApp[]>([]);
  const [place, setPlace] = useState<Place>({});
  const [open, setOpen] = useState(false);

  useEffect(() => {
    let isWanted = true;
    void findMapApps().then((found) => isWanted && setApps(found));
    return () => {
      isWanted = false;
    };
  }, []);

  const show = ({ name, urlOf }: MapApp) => {
    setOpen(false);
    const spot = spotOf(place);
    const tell = () => tellsFailure && ToastUtils.show(`无法打开${name},长按地址可复制`);
    if (spot) openExternal(urlOf(spot), tell);
  };
  const choose: ShowOnMap = (wanted) => {
    if (!spotOf(wanted)) return;
    setPlace(wanted);
    setOpen(true);
  };
  return (
    <View style={styles.area}>
      {children(apps.length ? choose : undefined)}
      <ActionSheet
        open={open}
        onClose={() => setOpen(false)}
        actions={apps.map((app) => ({ text: app.name, onPress: () => show(app) }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
