import { createRef } from 'react';
import { StyleSheet, Switch, View } from 'react-native';

import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { spokenLabel } from '@/components/touch/spokenLabel';
import { switchColors } from '@/native/drawing/switchColors';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { hasFailed } from '@/services/http/actionFailed';

/** A kind of push messages, with whether the user gets them. */
export type PushCategory = { attrID: number; title: string; subtitle?: string | null; enable?: boolean };

/** The kinds of messages that the service may send to the user's phone. */
export default class PushSettingsPage extends BasePage {
  private readonly list = createRef<ListHandle<PushCategory>>();

  private readonly onFetch = this.requests.whole('mobile/getPushMap.do', {});

  private readonly toggleSwitch = (category: PushCategory): void => {
    this.flip(category);
    this.requests.send(
      'mobile/push.do',
      { attrID: category.attrID },
      () => this.list.current?.refresh(),
      {
        wish: category.enable,
        hidesLostConnection: true,
        failed: (error) => {
          this.flip(category);
          if (hasFailed(error)) AlertUtils.alertWithMsg('操作失败，请稍后再试');
        },
      },
    );
  };

  private flip(category: PushCategory): void {
    category.enable = !category.enable;
    this.forceUpdate();
  }

  render() {
    return (
      <ScreenFrame screen={this} bar={{ title: '推送设置' }}>
        <ListView<PushCategory>
          ref={this.list}
          refreshable={false}
          pagination={false}
          onFetch={this.onFetch}
          renderItem={(category) => (
            <CategoryRow category={category} onToggle={() => this.toggleSwitch(category)} />
          )}
        />
      </ScreenFrame>
    );
  }
}

function CategoryRow({ category, onToggle }: { category: PushCategory; onToggle(): void }) {
  const { title, subtitle, enable } = category;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      </View>
      <Switch
        accessibilityLabel={spokenLabel(title)}
        value={Boolean(enable)}
        {...switchColors}
        onValueChange={onToggle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 13, paddingHorizontal: 17 },
  texts: { flex: 1, marginRight: 12 },
  title: { fontSize: 16, color: '#333333' },
  subtitle: { marginTop: 4, fontSize: 14, color: '#A0A5AF' },
});
