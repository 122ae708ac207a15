import { ScrollView, StyleSheet } from 'react-native';

import { CorpItemView } from '@/components/company/CorpItemView';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';

import { leadingRows, type SectionMill } from '../sectionReply';
import type { SectionHeaderProps } from '../sectionScreens';

/** The mills that head a section; its prices take their place where it has no mills. */
export function MillStrip({ reply }: SectionHeaderProps) {
  const mills = listOf<SectionMill>(leadingRows(reply));
  if (!mills.length) return null;
  return (
    <ScrollView horizontal nestedScrollEnabled testID="mill-strip" showsHorizontalScrollIndicator={false} style={styles.strip}>
      {mills.map(({ id, name, logo }, index) => (
        <ZVTouchableOpacity
          key={index}
          testID="mill"
          activeOpacity={0.7}
          // A price among them is no mill that has a page.
          disabled={!id}
          onPress={() => HttpUtils.navigate('SteelFactoryDetailPage', { id })}
        >
          <CorpItemView name={name} logo={logo} columnNum={2.5} logoSize={39} bgColor="#3094F4" />
        </ZVTouchableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    flexShrink: 0,
    minHeight: 80,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#CCC',
  },
});
