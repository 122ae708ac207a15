/*
 * Two demonstration screens for sharing and searching. The first draws ShareViewHint and then one
 * button per entry of a table of names and functions, so a tap runs that entry's function
 * directly. The second is a search bar that echoes the submitted keyword in a toast.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { SearchNavigatorBar } from '@/components/bars/SearchNavigatorBar';
import { ShareViewHint } from '@/components/share/ShareViewHint';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { Tools } from '@/services/Tools';
import { settings } from '@/settings';
import { events } from '@/base/events';

/**
 * Each name is the button's label and also its React key, so names must stay distinct. The actions
 * are wrapped in functions, so `settings.shareThumbnail` is read at the tap and not when the
 * module loads.
 */
const ACTIONS: [name: string, action: () => void][] = [
  ['分享资讯', () => Tools.toShare(42, '', '标题', null, settings.shareThumbnail, 7)],
  ['截屏分享', () => events.emit('screenPhoto', '')],
  ['打开小程序', () => void Tools.toWxMiniProgram('gh_0123456789ab')],
  ['佩可', () => Tools.toPelko('bases_index')],
  ['积分商城', () => Tools.toJifenShop((page) => HttpUtils.navigate('QuanPage', page))],
];

function Sharing() {
  return (
    <ScrollView style={styles.page}>
      <ShareViewHint image={settings.shareThumbnail} closeAction={() => ToastUtils.show('关闭')} />
      {ACTIONS.map(([name, action]) => (
        <ZVTouchableOpacity key={name} style={styles.action} onPress={action}>
          <Text>{name}</Text>
        </ZVTouchableOpacity>
      ))}
    </ScrollView>
  );
}

function SearchBar() {
  return <SearchNavigatorBar searchAction={(keyword) => ToastUtils.show(`搜索“${keyword}”`)} />;
}

export const sharingSections = [
  { title: '分享', View: Sharing },
  { title: '搜索导航栏', View: SearchBar },
];

const styles = StyleSheet.create({
  page: { backgroundColor: '#F6F5F5' },
  action: { marginTop: 10, padding: 15, alignItems: 'center', backgroundColor: 'white' },
});
