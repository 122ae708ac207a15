import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

export type PictureFit = 'cover' | 'contain' | 'fill' | 'none';

export type NetworkPictureProps = {
  address: string;
  fit: PictureFit;
  referer: string;
  /** The name under which the picture is kept on the disk; its address when missing. */
  cacheKey?: string;
  /** Whether a browser hides it, which would else draw its mark over what stands in for a broken picture. */
  isHidden?: boolean;
  onLoad: () => void;
  onError: () => void;
};

/** Fills its frame with a picture that is kept on the disk. */
export function NetworkPicture({ address, fit, referer, cacheKey, onLoad, onError }: NetworkPictureProps) {
  return (
    <Image
      style={StyleSheet.absoluteFill}
      source={{ uri: address, headers: { Referer: referer }, cacheKey }}
      contentFit={fit}
      cachePolicy="disk"
      onLoad={onLoad}
      onError={onError}
    />
  );
}
