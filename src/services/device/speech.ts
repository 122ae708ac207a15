import { startSpeech, stopSpeech } from '@/native/device/speech';
import { globals } from '@/base/globals';

type SpeechRequest = {
  action: 'start' | 'stop';
  text?: string | null;
  language?: string;
  rate?: number;
  /** Told true when reading has started, false when it has been stopped, whoever did it. */
  callback?: (speaking: boolean) => void;
};

/** iPhones call this rate their normal speed. */
const NORMAL_RATE = 0.5;

/** Requests run one after another, so that the latest text is the one that is read. */
let last: Promise<void> = Promise.resolve();
let latest = 0;
/** The callback of the text that is read. */
let reader: SpeechRequest['callback'];

function inTurn(work: (isLatest: () => boolean) => Promise<void>): void {
  const number = ++latest;
  last = last.then(() => work(() => number === latest)).catch(() => undefined);
}

async function silence(): Promise<void> {
  await stopSpeech();
  const dismissed = reader;
  reader = undefined;
  dismissed?.(false);
}

export function speak({
  action,
  text,
  language = 'zh-CN',
  rate = NORMAL_RATE,
  callback,
}: SpeechRequest): void {
  if (text == null) return;
  if (action === 'stop') {
    stopSpeak();
    callback?.(false);
    return;
  }
  // Android takes the rate as the volume and reads with the engine's own language.
  const voice = globals.__IS_ANDROID__ ? { volume: rate } : { language, rate: rate / NORMAL_RATE };
  inTurn(async (isLatest) => {
    await silence();
    if (!isLatest()) return;
    await startSpeech(text, voice);
    reader = callback;
    callback?.(true);
  });
}

export function stopSpeak(): void {
  inTurn(silence);
}
