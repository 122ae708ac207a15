import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type NavigatorBarProps, ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import type { UserWatch } from '@/services/account/UserWatch';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import type { ScreenProps } from '@/base/navigationTypes';

import { RequestCover } from './RequestCover';
import { SubmitCover } from './SubmitCover';
import { UserWatchContext } from './UserWatchContext';

type Props = {
  screen: { readonly props: ScreenProps; readonly requests: ScreenRequests; readonly userWatch?: UserWatch };
  /** The settings of the usual bar, or a bar of the screen's own. */
  bar?: NavigatorBarProps | ReactElement;
  /** Stands under the bar and stays in reach while the content loads or has failed, such as filters. */
  header?: ReactNode;
  children?: ReactNode;
  /** Lies over everything, such as sheets and drop-down panels. */
  overlay?: ReactNode;
  loadingText?: string;
  style?: StyleProp<ViewStyle>;
};

/** What every screen is made of: its bar, its content, and over that what its requests are doing. */
export function ScreenFrame({ screen, bar, header, children, overlay, loadingText, style }: Props) {
  return (
    <UserWatchContext value={screen.userWatch ?? null}>
      <View style={[styles.page, style]}>
        {isValidElement(bar) ? (
          bar
        ) : (
          <ZVNavigatorBar navigation={screen.props.navigation} {...(bar as NavigatorBarProps)} />
        )}
        {header}
        <RequestCover requests={screen.requests} loadingText={loadingText}>
          {children}
        </RequestCover>
        {overlay}
        <SubmitCover requests={screen.requests} navigation={screen.props.navigation} />
      </View>
    </UserWatchContext>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
