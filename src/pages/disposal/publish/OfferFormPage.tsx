import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { chooseText } from '@/components/form/chooseText';
import { DigitsField, FormField } from '@/components/form/FormField';
import { MediaUploader } from '@/components/media/MediaUploader';
import { PhotoGrid } from '@/components/media/PhotoGrid';
import { Icon } from '@/components/icons/Icon';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { ScreenProps } from '@/base/navigationTypes';

import type { Offer } from './offer';

export const PHOTO_LIMIT = 9;

type LabelProps = { text: string; isRequired?: boolean; hint?: string };

/** What stands over a field. */
const FieldLabel = ({ text, isRequired, hint }: LabelProps) => (
  <Text style={styles.label}>
    {text}
    {isRequired && (
      <Text style={styles.hint}>
        （<Text style={styles.required}>必填</Text>
        {hint}）
      </Text>
    )}
    {!isRequired && hint && <Text style={styles.hint}>{hint}</Text>}
  </Text>
);

/** The fields that both forms of the older board have. */
export abstract class OfferFormPage<Extra extends object> extends BasePage<ScreenProps, Offer & Extra> {
  protected readonly uploader = createRef<MediaUploader>();

  protected change(part: Partial<Offer & Extra>): void {
    this.setState(part as Offer & Extra);
  }

  protected renderTitle(prefix: string, placeholder: string, maxLength?: number): ReactNode {
    return (
      <FormField
        label={prefix}
        value={this.state.title}
        maxLength={maxLength}
        placeholder={placeholder}
        onChangeText={(title) => this.change({ title } as Partial<Offer & Extra>)}
      />
    );
  }

  protected renderQuantity(placeholder: string, units: readonly string[]): ReactNode {
    const { quantity, unit } = this.state;
    const chooseUnit = () =>
      chooseText(this, {
        title: '请选择单位',
        texts: units,
        chosen: unit,
        take: (index) => this.change({ unit: units[index] } as Partial<Offer & Extra>),
      });
    return (
      <DigitsField
        isAmount
        value={quantity}
        placeholder={placeholder}
        onChangeText={(text) => this.change({ quantity: text } as Partial<Offer & Extra>)}
      >
        <ZVTouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.unit} onPress={chooseUnit}>
          <Text style={styles.unitText}>{unit || '请选择'}</Text>
          <Icon name="chevron-down" size={11} color="#808080" />
        </ZVTouchableOpacity>
      </DigitsField>
    );
  }

  protected renderPhotos(): ReactNode {
    const { images } = this.state;
    return (
      <PhotoGrid
        photos={images}
        limit={PHOTO_LIMIT}
        uploader={this.uploader}
        onChange={(change) => this.setState((last) => ({ ...last, images: change(last.images) }))}
      />
    );
  }

  /** A field under its label. */
  protected renderPart(label: LabelProps, content: ReactNode): ReactNode {
    return (
      <View style={styles.part}>
        <FieldLabel {...label} />
        {content}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  part: { marginTop: 18, paddingHorizontal: 10 },
  label: { fontSize: 16, color: '#333333' },
  required: { fontSize: 13, color: 'red' },
  hint: { fontSize: 13, color: '#A3A8B3' },
  unit: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 12 },
  unitText: { fontSize: 15, lineHeight: 22, color: '#333333' },
});
