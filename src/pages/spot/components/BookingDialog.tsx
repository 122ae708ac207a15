import { StyleSheet, View } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { phoneDigits } from '@/services/values/texts';
import { globals } from '@/base/globals';

import type { Booking, BookingCompany } from '../booking';
import { CompanyHead } from './CompanyCardView';

const PHONE_LENGTH = 11;

type Props = Booking & {
  isOpen: boolean;
  company: BookingCompany | null;
  onChange(change: Partial<Booking>): void;
  onClose(): void;
  /** Opens the company's page. */
  onDetails(): void;
  onSubmit(): void;
};

/** Asks for what a company needs to get in touch. */
export function BookingDialog({ isOpen, company, sms, name, onChange, onClose, onDetails, onSubmit }: Props) {
  if (!company) return null;
  return (
    <ModalBox
      open={isOpen}
      position="center"
      width={globals.__ScreenWidth__ * 0.85}
      duration={0}
      backdropOpacity={0.3}
      closedBy={['backKey']}
      onClose={onClose}
      style={styles.box}
      testID="booking-dialog"
    >
      <View style={styles.head}>
        <CompanyHead {...company} />
        <IconButton label="关闭" name="close" size={20} color="#999999" hitSlop={12} onPress={onClose} />
      </View>
      <TextInput
        style={styles.field}
        placeholder="请输入手机号码"
        placeholderTextColor="#999999"
        keyboardType={globals.__IS_ANDROID__ ? 'numeric' : 'number-pad'}
        value={sms}
        onChangeText={(text) => onChange({ sms: phoneDigits(text).slice(0, PHONE_LENGTH) })}
      />
      <TextInput
        style={styles.field}
        placeholder="请输入公司名称"
        placeholderTextColor="#999999"
        maxLength={20}
        value={name}
        onChangeText={(text) => onChange({ name: text })}
      />
      <ZVTouchableOpacity accessibilityRole="button" style={styles.submit} onPress={onSubmit}>
        <Text style={styles.submitText}>立即预约合作</Text>
      </ZVTouchableOpacity>
      <View style={styles.about}>
        <Text style={styles.aboutTitle}>公司简介</Text>
        <Text numberOfLines={4} style={styles.text}>
          {company.introduction}
        </Text>
      </View>
      <ZVTouchableOpacity accessibilityRole="link" onPress={onDetails}>
        <Text style={styles.link}>{`详情了解${company.company ?? ''}》`}</Text>
      </ZVTouchableOpacity>
      <Text style={styles.hint}>将通过您所填写的手机号码为您提供一对一免费指导服务</Text>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 15, borderRadius: 10 },
  head: { flexDirection: 'row', gap: 8 },
  field: {
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#dddddd',
    borderRadius: 6,
    fontSize: 15,
    color: '#333333',
  },
  submit: { minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22, backgroundColor: '#3675fc' },
  submitText: { fontSize: 16, color: 'white' },
  about: { gap: 4, padding: 10, borderRadius: 6, backgroundColor: '#f1f1f1' },
  aboutTitle: { fontSize: 14, fontWeight: 'bold', color: '#333333' },
  text: { fontSize: 13, color: '#666666' },
  link: { fontSize: 14, color: '#3675fc' },
  hint: { fontSize: 12, color: '#999999' },
});
