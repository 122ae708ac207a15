export type Voice = {
  language?: string;
  /** 1 is the voice's normal speed. */
  rate?: number;
  volume?: number;
};

let engineStarted: Promise<unknown> | undefined;

/**
 * Stops whatever is being read, and resolves when the engine is silent and has started. Android's takes
 * a while for that, and would keep texts until then that no stop takes back.
 */
export async function stopSpeech(): Promise<void> {
  const speech = await import('expo-speech');
  await speech.stop();
  engineStarted ??= speech.getAvailableVoicesAsync().catch(() => undefined);
  await engineStarted;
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
