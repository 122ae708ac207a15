import { View } from 'react-native';

import { ActionUtils } from '@/services/links/ActionUtils';
import { globals } from '@/base/globals';

import { AdBanner, type AdBannerProps } from './AdBanner';

type Props = AdBannerProps & { marginH?: number; marginV?: number };

/** The ad banner of most screens; several ads take turns by themselves. */
export function AdImagePagerView({ marginH = 10, marginV = 6, adHeight, ...rest }: Props) {
  const width = globals.__ScreenWidth__ - 2 * marginH;
  const count = rest.adData?.length ?? 0;
  if (!count) return null;
  return (
    <View style={{ marginHorizontal: marginH, marginVertical: marginV }}>
      <AdBanner
        {...rest}
        width={width}
        adHeight={adHeight ?? 0.171875 * width}
        autoPlay={count > 1}
        openLink={ActionUtils.intentAction}
      />
    </View>
  );
}
