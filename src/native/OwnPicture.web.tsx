import type { OwnPictureProps } from './OwnPicture';

/** The browser draws it by itself; the toolkit's picture would load it and be drawn anew first. */
export function OwnPicture({ source, size }: OwnPictureProps) {
  const { uri } = source as unknown as { uri: string };
  return <img src={uri} alt="" draggable={false} width={size} height={size} />;
}
