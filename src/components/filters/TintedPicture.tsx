import { Image, type ImageSourcePropType } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';

type Props = { source?: ImageSourcePropType; icon: GlyphName; size: number; color?: string };

/** The host's own picture, or the app's icon where it gives none. */
export function TintedPicture({ source, icon, size, color }: Props) {
  if (!source) return <Icon name={icon} size={size} color={color} />;
  const tint = color ? { tintColor: color } : null;
  return <Image source={source} resizeMode="contain" style={[{ width: size, height: size }, tint]} />;
}
