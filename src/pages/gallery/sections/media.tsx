/*
 * Puts the video, picture, picker and upload components on pages that also show what those
 * components report. Callbacks write into local state, and the state is drawn as text or fed back
 * in as props, so an event can be seen on the screen. The picker and the uploader are driven
 * through refs: they are mounted beside the buttons, and a press calls a method on them. The
 * sample addresses are built from the data host in the settings.
 */
import { type ComponentProps, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { PhotoPager } from '@/components/images/PhotoPager';
import { ImagePickerView } from '@/components/media/ImagePickerView';
import { PhotoGrid } from '@/components/media/PhotoGrid';
import { MediaUploader } from '@/components/media/MediaUploader';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import type { PickedMedia } from '@/native/pictures/mediaPicker';
import { HttpUtils } from '@/services/http/HttpUtils';
import { settings } from '@/settings';

const VIDEO = `${settings.dataHost}/videos/yard.mp4`;

function Playback() {
  const [events, setEvents] = useState<string[]>([]);
  // Appends through the updater form, so two events that arrive before the next render are both
  // kept. Full screen and back again gives 全屏 退出全屏.
  const note = (text: string) => setEvents((all) => [...all, text]);
  return (
    <View style={styles.page}>
      <VideoPlayer
        source={{ uri: VIDEO }}
        onBack={() => note('关闭')}
        onEnd={() => note('播放结束')}
        toggleFullscreen={(full) => note(full ? '全屏' : '退出全屏')}
      />
      <Text testID="media-events">{events.join(' ')}</Text>
    </View>
  );
}

function OtherPlayers() {
  // The second player has its own controls disabled, so this state and the button below are what
  // start and stop it. It begins paused.
  const [paused, setPaused] = useState(true);
  return (
    <View style={styles.page}>
      <VideoPlayer source={{ uri: `${settings.dataHost}/videos/missing.mp4` }} disableVolume />
      <VideoPlayer
        source={{ uri: VIDEO }}
        paused={paused}
        controlTimeout={100}
        disableBack
        disableVolume
        disableFullscreen
        disablePlayPause
        disableTimer
        disableSeekbar
        topControlStyle={styles.still}
      />
      <Button title={paused ? '播放' : '暂停'} onPress={() => setPaused(!paused)} />
    </View>
  );
}

/**
 * `callback` is left out because `Picking` supplies its own to record the result.
 */
type PickerProps = Omit<ComponentProps<typeof ImagePickerView>, 'callback'>;

/** Shows what the picker hands back, and the key that it was opened with. */
function Picking(props: PickerProps) {
  const picker = useRef<ImagePickerView>(null);
  // Undefined until the picker first answers, so the text stays empty till then. The text gives
  // the count for an array, but a single file or null is written out as it came.
  const [result, setResult] = useState<{ files: PickedMedia[] | PickedMedia | null; key?: string }>();
  // Brings the possible answers to one array: two files [a, b] become [[a, b]] and flatten to [a,
  // b], a single file f becomes [f], and null or no result yet gives [].
  const files = [result?.files ?? []].flat();
  // `cell-1` is a key chosen here; the text shows the key the callback gets. A file without a
  // `mime` counts as '' and so is drawn as a video, not an image.
  return (
    <View style={styles.page}>
      <Button title="添加" onPress={() => picker.current?.open('cell-1')} />
      <Text testID="picked">
        {result && JSON.stringify({ ...result, files: Array.isArray(result.files) ? files.length : result.files })}
      </Text>
      {files.map(({ path, mime = '' }) =>
        /^image/.test(mime) ? (
          <Image key={path} source={{ uri: path }} style={styles.picture} />
        ) : (
          <VideoPlayer key={path} source={{ uri: path }} paused disableVolume />
        ),
      )}
      <ImagePickerView
        ref={picker}
        {...props}
        callback={(picked, key) => setResult({ files: picked, key })}
      />
    </View>
  );
}

/** The photos and the video of a form on their way to the server. */
function FormMedia() {
  // One ref serves three places: `MediaUploader` fills it, `PhotoGrid` receives it, and the video
  // button calls `addVideo` on it. Without the mounted uploader the button would do nothing, since
  // the call is optional.
  const uploader = useRef<MediaUploader>(null);
  // Starts with two of the five photos that `limit` names. `PICTURES` is declared further down,
  // which works because this line runs at render, after the whole module has loaded.
  const [photos, setPhotos] = useState(PICTURES.slice(0, 2));
  const [video, setVideo] = useState<string>();
  return (
    <View style={styles.page}>
      <PhotoGrid
        photos={photos}
        limit={5}
        uploader={uploader}
        onChange={setPhotos}
      />
      {video && <VideoPlayer source={{ uri: video }} paused disableVolume />}
      <Button title="添加视频" onPress={() => uploader.current?.addVideo(setVideo)} />
      <MediaUploader ref={uploader} />
    </View>
  );
}

const picture = (kind: string, number: number) =>
  `${settings.dataHost}/pictures/${kind}/${number}.jpg`;
/**
 * Four addresses from four different folders. The form takes the first two, the gallery page takes
 * all of them, and the photo pager gets them joined with commas into one string.
 */
const PICTURES = [picture('lot', 1), picture('mill', 2), picture('none', 3), picture('yard', 4)];

function Galleries() {
  const [closedAt, setClosedAt] = useState<number>();
  // `data` is spread last, so a button could also replace the shared `images` or `callback`. The
  // gallery's callback writes straight into `closedAt`, which the text below shows.
  const open = (data: object) =>
    HttpUtils.navigate('ImageGalleryPage', { images: PICTURES, callback: setClosedAt, ...data });
  return (
    <View style={styles.page}>
      <Button title="多张图片" onPress={() => open({ index: 1, showdownloadBtn: true })} />
      <Button title="单击关闭" onPress={() => open({ showCloseButton: false, showPageMark: false })} />
      <Text testID="closed-at">{closedAt}</Text>
    </View>
  );
}

function Button({ title, onPress }: { title: string; onPress(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
      <Text style={styles.buttonText}>{title}</Text>
    </ZVTouchableOpacity>
  );
}

/**
 * The inline `View` functions are made once with this array. Creating them during a render would
 * give React a new component type each time and lose the state of `Picking`.
 */
export const mediaSections = [
  { title: '视频播放', View: Playback },
  { title: '视频状态', View: OtherPlayers },
  { title: '图片浏览', View: Galleries },
  { title: '货物照片', View: () => <PhotoPager pics={PICTURES.join()} /> },
  { title: '选择图片', View: () => <Picking maxFiles={3} /> },
  { title: '表单照片和视频', View: FormMedia },
  { title: '选择视频', View: () => <Picking mediaType="video" /> },
];

const styles = StyleSheet.create({
  page: { flex: 1, gap: 12 },
  still: { marginTop: 0 },
  picture: { height: 160, margin: 12 },
  button: { margin: 12, padding: 12, borderRadius: 6, backgroundColor: '#3675FC' },
  buttonText: { textAlign: 'center', color: 'white' },
});
