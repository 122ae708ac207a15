import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';

import sky from '@imgs/invitaBg.png';
import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

type Props = { title: string; navigation: ScreenNavigation };

/** The title in white over whatever lies behind it. */
export function WhiteTitleBar({ title, navigation }: Props): ReactNode {
  return (
    <ZVNavigatorBar
      navigation={navigation}
      title={title}
      titleTextColor="white"
      titleStyle={styles.title}
      barBGColor="transparent"
      backButtonColor="white"
    />
  );
}

/** The same over the picture that goes on behind the upper part of the screen. */
export function PictureTitleBar(props: Props): ReactNode {
  return (
    <>
      <Image source={sky} resizeMode="cover" style={[styles.picture, { width: globals.__ScreenWidth__ }]} />
      <WhiteTitleBar {...props} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 20 },
  picture: { position: 'absolute', top: 0, left: 0, height: 300 },
});
