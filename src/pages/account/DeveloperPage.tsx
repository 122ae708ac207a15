import { StyleSheet } from 'react-native';

import { SettingRow } from '@/components/form/SettingRow';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { settings } from '@/settings';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

const SWITCHES = {
  /** Changes nothing: calls go to the numbers as they are. */
  setting_10086_phone: '设置所有电话为10086',
  setting_showHttpParams: '显示请求的参数',
  setting_showHttpResult: '显示返回结果',
} as const;

type SwitchName = keyof typeof SWITCHES;

/** Switches for trying the app with other servers; they last until the app ends. */
export default class DeveloperPage extends BasePage {
  constructor(props: ScreenProps) {
    super(props);
    globals.server_array = [...settings.developmentServers];
  }

  private toggle(name: SwitchName): void {
    globals[name] = !globals[name];
    this.forceUpdate();
  }

  private readonly chooseServer = (): void =>
    this.navigateWithHorizontal('ListViewPage', {
      id: '',
      array: globals.server_array,
      title: '请选择服务器',
      index: null,
      showAddButton: true,
      canSwipe: true,
      callback: (address: string, _id: string, _index: number, list?: string[]) => {
        if (list) globals.server_array = list;
        if (address) globals.setting_server_address = address;
        this.forceUpdate();
      },
    });

  render() {
    return (
      <ScreenFrame screen={this} bar={{ title: '开发者模式' }}>
        <Text style={styles.warning}>WARNING：退出程序将会还原所有设置</Text>
        {(Object.keys(SWITCHES) as SwitchName[]).map((name) => (
          <SettingRow
            key={name}
            text={SWITCHES[name]}
            checked={Boolean(globals[name])}
            onPress={() => this.toggle(name)}
          />
        ))}
        <SettingRow text="设置服务器地址" onPress={this.chooseServer}>
          <Text numberOfLines={2} style={styles.address}>
            {globals.setting_server_address ?? ''}
          </Text>
        </SettingRow>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  warning: {
    paddingVertical: 10,
    paddingHorizontal: 17,
    fontSize: 14,
    color: 'white',
    backgroundColor: '#F43530',
  },
  address: { flex: 1, marginHorizontal: 10, textAlign: 'right', fontSize: 13, color: 'gray' },
});
