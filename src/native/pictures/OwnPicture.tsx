import { Image, type ImageSourcePropType } from 'react-native';

export type OwnPictureProps = { source: ImageSourcePropType; size: number };

/** A small square picture that comes with the app. */
export function OwnPicture({ source, size }: OwnPictureProps) {
  return <Image source={source} style={{ width: size, height: size }} />;
}
