import { type ReactNode, useContext, useEffect, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { FittedText } from '@/components/text/FittedText';
import { FontOffset } from '@/components/text/FontOffset';
import { Text } from '@/components/text/Text';
import { textSize } from '@/components/text/textSize';
import { fittedSize } from '@/components/text/textWidth';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { colorIsLight } from '@/services/values/colorIsLight';
import { statusBarSpace } from '@/services/device/device';
import { textOf } from '@/services/values/texts';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { BackButton } from './BackButton';

type ItemProps<Side extends 'left' | 'right'> = {
  [K in `${Side}ItemTitle`]?: string;
} & { [K in `${Side}TextColor`]?: string } & {
  [K in `${Side}TitleStyle`]?: StyleProp<TextStyle>;
} & { [K in `${Side}ImageSource`]?: ImageSourcePropType } & {
  [K in `${Side}ImageStyle`]?: StyleProp<ImageStyle>;
} & { [K in `${Side}ItemFunc`]?: () => void } & { [K in `${Side}ItemView`]?: ReactNode };

export type NavigatorBarProps = ItemProps<'left'> &
  ItemProps<'right'> & {
    title?: string;
    titleTextColor?: string;
    titleStyle?: StyleProp<TextStyle>;
    titleView?: ReactNode;
    /** Gives the title all the room beside the back button. */
    wideTitle?: boolean;
    titleViewFunc?: () => void;
    /** Also decides whether the bar's items are dark or light. */
    barBGColor?: string;
    showBarBorderBottomLine?: boolean;
    barBorderBottomColor?: string;
    backButtonShow?: boolean;
    backButtonColor?: string;
    iosStatusbarShow?: boolean;
    barCustomStyle?: StyleProp<ViewStyle>;
    /** Takes the place of the whole item row. */
    customNavBar?: ReactNode;
    /** Needed by the back chevron. */
    navigation?: Pick<ScreenNavigation, 'goBack'>;
  };

/** The top bar that every screen draws for itself. */
export function ZVNavigatorBar(props: NavigatorBarProps) {
  const { barBGColor = globals.__NAV_BAR_BG_COLOR__, iosStatusbarShow = true } = props;
  const allWidth = useScreenWidth();
  const titleBar = globals.__SYS_NAV_TITLE_BAR_HEIGHT__;
  return (
    <View
      style={[
        {
          backgroundColor: barBGColor,
          width: allWidth,
          height: iosStatusbarShow ? globals.__SYS_NAV_BAR_HEIGHT__ : titleBar,
        },
        props.showBarBorderBottomLine && {
          borderBottomWidth: StyleSheet.hairlineWidth,
          borderBottomColor: props.barBorderBottomColor ?? '#CCC',
        },
        props.barCustomStyle,
      ]}
    >
      {iosStatusbarShow && statusBarSpace() && (
        <View style={{ height: globals.__SYS_STATE_BAR_HEIGHT__ }} />
      )}
      {props.customNavBar ?? (
        <View
          style={[
            styles.row,
            { height: titleBar, marginTop: globals.isIphone14promax ? 15 : 0 },
          ]}
        >
          <LeftSlot {...props} light={colorIsLight(barBGColor)} />
          <TitleSlot {...props} light={colorIsLight(barBGColor)} room={allWidth - (props.wideTitle ? BACK_WIDTH : 2 * SIDE_WIDTH)} />
          {!props.wideTitle && <RightSlot {...props} light={colorIsLight(barBGColor)} />}
        </View>
      )}
    </View>
  );
}

function useScreenWidth(): number {
  const [width, setWidth] = useState(globals.__ScreenWidth__);
  useEffect(() => events.on(__SYS_WIDTH_UPDATE__, () => setWidth(globals.__ScreenWidth__)), []);
  return width;
}

type SlotProps = NavigatorBarProps & { light: boolean };

function LeftSlot(props: SlotProps) {
  const { backButtonShow = true, leftItemFunc, light, navigation } = props;
  if (backButtonShow && !props.leftImageSource) {
    return (
      <View style={[styles.side, props.wideTitle && styles.narrow]}>
        <BackButton
          extraWidth={props.wideTitle ? -10 : undefined}
          color={props.backButtonColor ?? (light ? 'grey' : 'white')}
          onPress={leftItemFunc ?? (() => navigation?.goBack())}
        />
      </View>
    );
  }
  return (
    <View style={[styles.side, !!props.leftItemView && styles.asWideAsItsView]}>
      <BarItem
        side="left"
        light={light}
        view={props.leftItemView}
        title={props.leftItemTitle}
        textColor={props.leftTextColor}
        titleStyle={props.leftTitleStyle}
        image={props.leftImageSource}
        imageStyle={props.leftImageStyle}
        onPress={leftItemFunc}
      />
    </View>
  );
}

function TitleSlot({ titleView, titleViewFunc, room, ...props }: SlotProps & { room: number }) {
  useContext(FontOffset);
  // Rows hand over their names as the server sends them.
  const title = textOf(props.title);
  if (titleView) return <View style={styles.title}>{titleView}</View>;
  const { fontSize } = textSize([styles.titleText, props.titleStyle]);
  return (
    <ZVTouchableOpacity activeOpacity={1} style={styles.title} onPress={titleViewFunc}>
      <Text
        fixedSize
        numberOfLines={1}
        style={[
          styles.titleText,
          { color: props.titleTextColor ?? (props.light ? 'black' : 'white') },
          props.titleStyle,
          { fontSize: Math.max(SMALLEST_TITLE, fittedSize(title, fontSize!, 0.95 * room)) },
        ]}
      >
        {title}
      </Text>
    </ZVTouchableOpacity>
  );
}

function RightSlot(props: SlotProps) {
  return (
    <View style={[styles.side, styles.right]}>
      <BarItem
        side="right"
        light={props.light}
        view={props.rightItemView}
        title={props.rightItemTitle}
        textColor={props.rightTextColor}
        titleStyle={props.rightTitleStyle}
        image={props.rightImageSource}
        imageStyle={props.rightImageStyle}
        onPress={props.rightItemFunc}
      />
    </View>
  );
}

type BarItemProps = {
  side: 'left' | 'right';
  light: boolean;
  view?: ReactNode;
  title?: string;
  textColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  image?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  onPress?: () => void;
};

function BarItem({ side, light, view, title, image, onPress, ...look }: BarItemProps) {
  const margin = side === 'left' ? styles.leftItem : styles.rightItem;
  if (view) return <View style={[margin, side === 'right' && styles.narrowItem]}>{view}</View>;
  if (!title && !image) return null;
  return (
    <ZVTouchableOpacity activeOpacity={0.7} style={[margin, styles.narrowItem]} onPress={onPress}>
      {image ? (
        <Image source={image} resizeMode="contain" style={[styles.image, look.imageStyle]} />
      ) : (
        <FittedText
          style={[
            styles.itemText,
            { color: look.textColor ?? (light ? '#454545' : 'white') },
            look.titleStyle,
          ]}
        >
          {title}
        </FittedText>
      )}
    </ZVTouchableOpacity>
  );
}

/** A long title shrinks, and loses its end only when it would become smaller than that. */
const SMALLEST_TITLE = 12;

const SIDE_WIDTH = 80;
const BACK_WIDTH = 40;

/** Wider ones would lie over the title. */
const ITEM_WIDTH = 72;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  side: { width: SIDE_WIDTH, justifyContent: 'center', alignItems: 'flex-start' },
  narrow: { width: BACK_WIDTH },
  /** The title lies over what sticks out, and takes its taps. */
  asWideAsItsView: { width: 'auto', minWidth: SIDE_WIDTH },
  right: { alignItems: 'flex-end' },
  title: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  titleText: { fontSize: 18 },
  leftItem: { marginLeft: 8, paddingHorizontal: 5, justifyContent: 'center', alignItems: 'flex-start' },
  rightItem: { marginRight: 8, paddingHorizontal: 5, justifyContent: 'center', alignItems: 'flex-end' },
  narrowItem: { maxWidth: ITEM_WIDTH },
  itemText: { fontSize: 14 },
  image: { margin: 10 },
});
