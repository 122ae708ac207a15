import { type ImageSourcePropType, StyleSheet } from 'react-native';

import { SectionTitleRow } from '@/components/text/SectionTitleRow';

type Props = { title: string; icon: ImageSourcePropType; height: number; onMore(): void };

/** The head of a section of the recommended channel, which leads to all there is of its kind. */
export function SectionHead({ title, icon, height, onMore }: Props) {
  return (
    <SectionTitleRow
      tag={title}
      iconSource={icon}
      textStyle={styles.title}
      containerStyle={[styles.row, { minHeight: height }]}
      callback={onMore}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 0 },
  title: { fontWeight: 'bold' },
});
