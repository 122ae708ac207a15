import { getUuid } from '@/services/values/random';

import type { RequestBody } from './dataServer';

type Unanswered = { id: string; wish: unknown };

/**
 * Gives each thing that a user sends an id, by which the server does it only once. Without an answer
 * nobody knows whether it arrived, so the same thing sent again goes by the same id.
 */
export class Submissions {
  private readonly unanswered = new Map<string, Unanswered>();

  /** `wish` tells apart what is sent in the same words, such as turning a mark on and turning it off. */
  idFor(action: string, params: RequestBody, wish?: unknown): string {
    const key = keyOf(action, params);
    const known = this.unanswered.get(key);
    if (known && known.wish === wish) return known.id;
    const id = getUuid();
    this.unanswered.set(key, { id, wish });
    return id;
  }

  /** The server has done it or refused it; the same words are a new thing from now on. */
  end(action: string, params: RequestBody): void {
    this.unanswered.delete(keyOf(action, params));
  }
}

const keyOf = (action: string, params: RequestBody) => JSON.stringify([action, params ?? null]);
