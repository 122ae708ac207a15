import { ValueRow } from '@/components/form/ValueRow';

export const MOST_PHOTOS = 4;

type Props = { label: string; photos: readonly string[]; onPress(): void };

/** The line of a form that takes some photos and tells how many it has. */
export function PhotosRow({ label, photos, onPress }: Props) {
  return (
    <ValueRow
      label={label}
      value={photos.length ? `已上传 ${photos.length} 张` : null}
      placeholder={`最多添加${MOST_PHOTOS}张`}
      onPress={onPress}
    />
  );
}
