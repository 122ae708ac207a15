import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { globals } from '@/base/globals';

type Props = { suggestion: string; onSubmit(name: string): void; onClose(): void };

/** Asks under which name a filter is to be saved. */
export function NameBox({ suggestion, onSubmit, onClose }: Props) {
  const [name, setName] = useState(suggestion);
  const submit = () => {
    if (name.trim()) onSubmit(name.trim());
    else ToastUtils.show('请填写名称后提交！');
  };
  return (
    <ModalBox
      open
      position="center"
      width={0.9 * globals.__ScreenWidth__}
      closedBy={['backKey', 'backdrop']}
      style={styles.box}
      onClose={onClose}
    >
      <Text style={styles.head}>请填写你想要的名称</Text>
      <TextInput
        style={styles.input}
        value={name}
        clearButtonMode="while-editing"
        returnKeyType="done"
        onChangeText={setName}
        onSubmitEditing={submit}
      />
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={[styles.submit, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}
        onPress={submit}
      >
        <Text fixedSize style={styles.submitText}>
          提交
        </Text>
      </ZVTouchableOpacity>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  box: { padding: 20, gap: 16, borderRadius: 8 },
  head: { textAlign: 'center', fontSize: 16, color: 'black' },
  input: { minHeight: 44, paddingHorizontal: 10, borderWidth: 1, borderColor: '#CCCCCC', borderRadius: 4, fontSize: 15 },
  submit: { minHeight: 44, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  submitText: { fontSize: 16, color: 'white' },
});
