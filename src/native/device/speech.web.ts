/*
 * Reads texts aloud with the browser's speech synthesis and records each call, even where the
 * browser has none and nothing is spoken.
 */
import { recordCall } from '../calls';
import type { Voice } from './speech';

export async function stopSpeech(): Promise<void> {
  recordCall('Speech', 'stop');
  window.speechSynthesis?.cancel();
}

export async function startSpeech(text: string, voice: Voice): Promise<void> {
  recordCall('Speech', 'speak', text, voice);
  if (!window.speechSynthesis) return;
  const utterance = new SpeechSynthesisUtterance(text);
  // `voice` comes last, so its own `rate` replaces the 1.
  Object.assign(utterance, { lang: voice.language ?? 'zh-CN', rate: 1, ...voice });
  window.speechSynthesis.speak(utterance);
}
