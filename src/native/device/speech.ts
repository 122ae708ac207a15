export type Voice = {
  language?: string;
  /** 1 is the voice's normal speed. */
  rate?: number;
  volume?: number;
};

/** Stops whatever is being read, and resolves when it is silent. */
export async function stopSpeech(): Promise<void> {
  await (await import('expo-speech')).stop();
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
