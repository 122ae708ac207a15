/*
 * Shows the photos of a form as small pictures, each with a button that removes it, in a row whose
 * tap adds more. The photos stay with the form; photoSteps turns it into the two actions at each
 * render.
 */
import { StyleSheet, View } from 'react-native';

import { SettingRow } from '@/components/form/SettingRow';
import { CachedImage } from '@/components/images/CachedImage';
import { type FormPhotos, photoSteps } from '@/components/media/formPhotos';
import { RemoveButton } from '@/components/media/RemoveButton';
import { Text } from '@/components/text/Text';
import { getImageUrl } from '@/services/images/images';

/**
 * Used for the requested image as well as for its box, so the two sizes stay equal.
 */
const SIDE = 30;

/**
 * With a limit of 3, no photo gives the invitation, 1 photo says that 2 more fit, and 3 give the
 * plain title.
 */
function titleOf(held: number, limit: number): string {
  if (!held) return '添加照片';
  return held < limit ? `还能添加${limit - held}张` : '照片';
}

/** The line of a form that takes a few photos. */
export function PhotoRow(form: FormPhotos) {
  const { photos, limit } = form;
  const { add, remove } = photoSteps(form);
  // The index is part of the key, so the same photo held twice still has two distinct keys.
  return (
    <SettingRow text={titleOf(photos.length, limit)} onPress={add}>
      <View style={styles.photos}>
        {photos.map((photo, index) => (
          <View key={`${index} ${photo}`} testID="photo">
            <CachedImage source={{ uri: getImageUrl(SIDE, SIDE, photo) }} style={styles.photo} />
            <RemoveButton label={`删除照片${index + 1}`} style={styles.remove} onPress={() => remove(photo)} />
          </View>
        ))}
        {!photos.length && <Text style={styles.hint}>{`最多添加${limit}张(可选)`}</Text>}
      </View>
    </SettingRow>
  );
}

const styles = StyleSheet.create({
  photos: { flex: 1, marginHorizontal: 8, flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
  photo: { width: SIDE, height: SIDE },
  remove: { top: -8, right: -8 },
  hint: { flexShrink: 1, fontSize: 15, textAlign: 'right', color: '#A3A8B3' },
});
