/*
 * Shows one video, found by the videoID in the query, with its title, film, introduction and time.
 * The clip of the video is turned into an address by filmOf.
 */
import { filmOf } from '../data/videos/clips';
import { findVideo } from '../data/videos/editorial';
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

/** What those see who get the link of a video. */
const videoShare: Page = (query) => {
  const video = findVideo(query.get('videoID'));
  if (!video) return layout({ title: '视频不存在', query, body: '<div class="card">该视频不存在或已下架。</div>' });
  // The attribute playsinline keeps iPhones from switching to full screen when the film starts.
  return layout({
    title: video.title,
    query,
    style: 'video { width: 100%; border-radius: 8px }',
    body: `<div class="card"><h1>${escapeHtml(video.title)}</h1><video src="${filmOf(video.clip)}" controls playsinline></video>
      <p>${escapeHtml(video.intro)}</p><p class="quiet">${video.updateTime}</p></div>`,
  });
};

export const videoPages: Record<string, Page> = { '/data2/common/getVideo.do': videoShare };
