import { useEffect, useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

import noPortrait from '@imgs/other/no_portrait.png';
import { storage } from '@/services/storage/storage';
import { getImageUrl } from '@/services/images/images';

import { CachedImage } from './CachedImage';

type Props = { size: number; style?: StyleProp<ImageStyle> };

/** The picture of who is logged in, as the last login brought it. */
export function UserPortrait({ size, style }: Props) {
  const [avatar, setAvatar] = useState<string | null>(null);
  useEffect(() => {
    const take = (sign: { avatar?: string | null } | null) => setAvatar(sign?.avatar ?? null);
    void storage.load({ key: 'zelvoSign' }).then(take, () => undefined);
  }, []);
  return (
    <CachedImage
      source={avatar ? { uri: getImageUrl(size, size, avatar) } : null}
      fallbackSource={noPortrait}
      style={[{ width: size, height: size }, style]}
    />
  );
}
