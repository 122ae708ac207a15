import { escapeHtml } from '@/services/html/cleanHtml';
import { COMPOSED } from '@/services/html/composedBody';

export type ArticleChannel = { channelID: number | string; channelName: string };

/** An article as the composer sends it. */
export type ArticleSubmission = {
  channelID: number | string;
  title: string;
  /** HTML. */
  content: string;
  /** The cover. */
  defaultPicUrl: string | null;
};

type TextBlock = {
  key: string;
  type: 'word';
  /** Missing until something was typed. */
  text?: string;
  /** Deleted, and on its way out of sight. */
  isLeaving?: boolean;
};
export type PictureBlock = {
  key: string;
  type: 'image';
  url: string;
  /** The user's own copy. */
  path: string;
  /** Of its height to its width. */
  ratio: number;
  isLeaving?: boolean;
};
export type Block = TextBlock | PictureBlock;

const BREAKS = '</br></br>';

const blockBody = (block: Block) =>
  block.type === 'word'
    ? (escapeHtml(block.text) || '</br>') + BREAKS
    : `<img src='${escapeHtml(block.url)}' width='100%'></img>${BREAKS}`;

/** The body as published articles hold it, odd tags included; its readers rely on them. */
export const articleBody = (blocks: readonly Block[]): string => `${COMPOSED}${blocks.map(blockBody).join('')}</p>`;
