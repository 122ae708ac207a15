import { FloatingButton } from './FloatingButton';

/** Leads to a map of prices. */
export function MapButton(button: { isHidden?: boolean; onPress(): void }) {
  return <FloatingButton {...button} icon="pin" text="地图" label="价格地图" testID="price-map" />;
}
