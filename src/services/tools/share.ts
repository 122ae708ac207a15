import { openExternal } from '@/services/openExternal';

export type MiniProgram = string | { mpid: string; path: string };

export function toWxMiniProgram(_program: MiniProgram): void {}

export function openURL(url: string, onFailure?: (code: number) => void): void {
  openExternal(url, onFailure);
}

export function toDownloadPelkoApp(): void {}
