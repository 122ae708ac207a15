import { View, type ViewStyle } from 'react-native';

import { AdPicture, type AdPictureProps } from './AdPicture';

type Props = Omit<AdPictureProps, 'style'> & {
  heightToWidth: number;
  /** Room around the picture. */
  frame?: ViewStyle;
};

/** An ad from side to side, as above a list; nothing without one. */
export function AdStrip({ heightToWidth, frame, ...picture }: Props) {
  if (!picture.ad?.imgUrl) return null;
  return (
    <View style={frame}>
      <AdPicture testID="list-ad" {...picture} style={{ width: '100%', aspectRatio: 1 / heightToWidth }} />
    </View>
  );
}
