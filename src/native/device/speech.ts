import { device } from './device';

export type Voice = {
  language?: string;
  /** 1 is the voice's normal speed. */
  rate?: number;
  volume?: number;
};

const SLOWEST_START_MS = 3000;
let engineStarted: Promise<void> | undefined;

/**
 * Android's engine tells of its start by reading a blank. Asked for its voices it would tell, too, but
 * some makers' engines have none to name, and then the library ends the app.
 */
function startEngine({ speak }: Pick<typeof import('expo-speech'), 'speak'>): Promise<void> {
  return new Promise((started) => {
    const done = () => started();
    setTimeout(done, SLOWEST_START_MS);
    speak(' ', { volume: 0, onDone: done, onStopped: done, onError: done });
  });
}

/**
 * Stops whatever is being read, and resolves when the engine is silent and has started. Android's takes
 * a while for that, and would keep texts until then that no stop takes back.
 */
export async function stopSpeech(): Promise<void> {
  const speech = await import('expo-speech');
  await speech.stop();
  if (device.os === 'android') await (engineStarted ??= startEngine(speech));
}

export async function startSpeech(text: string, voice: Voice): Promise<void> {
  const speech = await import('expo-speech');
  const limit = Math.min(speech.maxSpeechInputLength, 3000);
  for (const part of speechParts(text, limit)) speech.speak(part, voice);
}

/** An engine refuses long texts: this cuts one into parts, after a sentence where it can. */
export function speechParts(text: string, limit: number): string[] {
  const sentences = `[^]{1,${limit - 1}}(?:[。！？；\\n]|$)`;
  return text.match(new RegExp(`${sentences}|[^]{1,${limit}}`, 'g')) ?? [];
}
