import { findArticle } from './articles';
import { findPolicy } from './policies';
import { findSelfMediaArticle } from './selfMedia';

export type Reading = { title: string; summary: string; updateTime: string; picture?: string };

/** Whatever can be read, shared and kept as a favourite: news, self-media articles and policies. */
export const findReading = (id: unknown): Reading | undefined =>
  findArticle(id) ?? findSelfMediaArticle(id) ?? findPolicy(id);
