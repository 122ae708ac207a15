import { useEffect, useState } from 'react';
import {
  Image,
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import noPicture from '@imgs/no_pic.png';
import { onNetworkChange } from '@/native/device/network';
import { NetworkPicture, type PictureFit } from '@/native/pictures/NetworkPicture';

import { referer } from '@/services/images/referer';
import { textOf } from '@/services/values/texts';

type Props = Omit<ViewProps, 'style'> & {
  source?: ImageSourcePropType | { uri?: string | null } | null;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /** Shown while the picture loads, in place of a grey box. */
  defaultSource?: ImageSourcePropType;
  /** Shown when there is no picture or it can't be loaded; a sign for a picture unless given. */
  fallbackSource?: ImageSourcePropType;
  /** Whether addresses that differ in their query are different pictures. */
  useQueryParamsInCacheKey?: boolean;
  /** "none" shows nothing until the picture is there. */
  loadingIndicatorStyle?: 'none';
  onLoad?: () => void;
  onError?: () => void;
};

/** What has come of a picture: one that could not be loaded gets a second try, and is missing after that. */
type Outcome = 'loaded' | 'failed' | 'retrying' | 'missing';

const RETRY_MS = 5000;

const FITS: Record<ImageResizeMode, PictureFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
  repeat: 'none',
  none: 'none',
};

/** A picture from the network, kept on the disk; what stands between its tags is drawn over it. */
export function CachedImage({
  source,
  style,
  resizeMode = 'cover',
  defaultSource,
  fallbackSource: chosenFallback,
  useQueryParamsInCacheKey = true,
  loadingIndicatorStyle,
  onLoad,
  onError,
  children,
  ...frame
}: Props) {
  const [seen, setSeen] = useState<{ address: string; outcome: Outcome }>();
  const own = typeof source === 'number' ? source : undefined;
  const address = textOf((source as { uri?: string } | null | undefined)?.uri);
  const outcome = seen?.address === address ? seen.outcome : undefined;
  const isBroken = outcome !== undefined && outcome !== 'loaded';
  const failed = !address || isBroken;
  // What could not be loaded gets another try once the connection is back.
  useEffect(() => (isBroken ? onNetworkChange(() => setSeen(undefined)) : undefined), [isBroken]);
  // The line may also have broken off for this picture alone.
  useEffect(() => {
    if (outcome !== 'failed') return;
    const timer = setTimeout(() => setSeen({ address, outcome: 'retrying' }), RETRY_MS);
    return () => clearTimeout(timer);
  }, [address, outcome]);
  const isWaiting = own === undefined && (failed || !outcome);
  const fallbackSource = chosenFallback ?? (loadingIndicatorStyle === 'none' ? undefined : noPicture);
  const substitute = own ?? (isWaiting ? (failed ? fallbackSource : defaultSource) : undefined);

  const finish = (hasFailed: boolean) => {
    setSeen({ address, outcome: !hasFailed ? 'loaded' : outcome === 'retrying' ? 'missing' : 'failed' });
    (hasFailed ? onError : onLoad)?.();
  };

  return (
    <View
      {...frame}
      style={[
        styles.frame,
        style as StyleProp<ViewStyle>,
        isWaiting && !substitute && loadingIndicatorStyle !== 'none' && styles.placeholder,
        substitute === noPicture && styles.sign,
      ]}
    >
      {substitute !== undefined && (
        <Image source={substitute} resizeMode={substitute === noPicture ? 'contain' : resizeMode} style={styles.picture} />
      )}
      {(!failed || outcome === 'retrying') && (
        <NetworkPicture
          key={address}
          address={address}
          fit={FITS[resizeMode]}
          referer={referer()}
          isHidden={failed}
          cacheKey={useQueryParamsInCacheKey ? undefined : address.split('?')[0]}
          onLoad={() => finish(false)}
          onError={() => finish(true)}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  placeholder: { backgroundColor: '#F6F6F6' },
  // The sign's own ground.
  sign: { backgroundColor: '#F2F4F7' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
