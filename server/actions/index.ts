import type { Action, Actions } from '../action';
import * as subjects from './subjects';

/** Puts the subjects together; a path that stands in two of them is a mistake that must not pass. */
export function mergeActions(parts: Record<string, Actions>): ReadonlyMap<string, Action> {
  const merged = new Map<string, Action>();
  for (const [subject, actions] of Object.entries(parts)) {
    for (const [path, action] of Object.entries(actions)) {
      if (merged.has(path)) throw new Error(`${subject} defines "${path}", which another subject has already.`);
      merged.set(path, action);
    }
  }
  return merged;
}

/** Every action of the data server by its path. A new subject gets its line in subjects.ts. */
export const actions = mergeActions(subjects);
