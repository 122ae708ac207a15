import { sampleAccounts } from '../../users/accounts';
import { photoOf } from '../../pictures';
import { now, published } from '../calendar';

/** A video that an author has published. */
type AuthorVideo = { zelvoVideoID: number; videoTitle: string; coverUrl: string; hits: number; updateTime: string };

const FIRST_ID = 360_001;

const TITLES = [
  '张家港码头到船实拍：重废料型一看便知',
  '三分钟看懂破碎料的分级',
  '打包块里有没有掺杂，老师傅教你看断面',
  '夜里十二点的钢厂门口，排队的车有多长',
];

const videos = new Map<number, AuthorVideo[]>([
  [
    sampleAccounts.author.id,
    TITLES.map((videoTitle, index) => ({
      zelvoVideoID: FIRST_ID + index,
      videoTitle,
      coverUrl: photoOf(videoTitle, 140 + index),
      hits: 260 + index * 173,
      updateTime: published(index * 3, '14:20').time,
    })),
  ],
]);

/** An author's videos, newest first. */
export const ownVideos = (corpID: number): readonly AuthorVideo[] => videos.get(corpID) ?? [];

/** A video goes by the id that it has in the feed. */
export function addVideo(corpID: number, zelvoVideoID: number, videoTitle: string, coverUrl: string): void {
  const video = { zelvoVideoID, videoTitle, coverUrl, hits: 0, updateTime: now().slice(11) };
  videos.set(corpID, [video, ...ownVideos(corpID)]);
}

/** Answers whether the author had it. */
export function deleteVideo(id: unknown, corpID: number): boolean {
  const rest = ownVideos(corpID).filter(({ zelvoVideoID }) => String(zelvoVideoID) !== String(id));
  const had = rest.length < ownVideos(corpID).length;
  videos.set(corpID, rest);
  return had;
}
