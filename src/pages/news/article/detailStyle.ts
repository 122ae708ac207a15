import { articleStyle } from '@/services/html/articleStyle';
import { globals } from '@/base/globals';

/** The look of `detailParts`. The page has no ground of its own, for the watermark to be seen through it. */
export const detailStyle = (font = globals.font) => `${articleStyle(font)}
  .icon { vertical-align: -3px; fill: none; stroke: currentColor; stroke-width: 2;
    stroke-linecap: round; stroke-linejoin: round }
  .plain { margin: 0 0 12px; color: #585858; text-align: center }
  .plain b { color: black; font-size: ${18 + font}px }
  h1 { margin: 0 0 12px; font-size: 18px; line-height: 1.5 }
  h2 { margin: 26px 0 8px; font-size: 16px }
  .line { display: flex; align-items: center; gap: 6px; line-height: 1.6 } .end { justify-content: flex-end; gap: 16px }
  .follow, h2 > a, .time { flex: none; margin-left: auto }
  .author, .comment { display: flex; gap: 10px } .author { margin-bottom: 14px; padding-bottom: 12px; border-bottom: 1px solid #eceef2 }
  .said, .said b { min-width: 0 } .said { flex: 1 } .said b a { display: block; max-width: 150px; overflow: hidden; color: #379be9;
    font-size: 16px; white-space: nowrap; text-overflow: ellipsis }
  .portrait { position: relative; flex: none; width: 40px; height: 40px; border-radius: 20px; color: white;
    background: #dde3ec; line-height: 40px; text-align: center }
  .portrait img { display: block; width: 40px; height: 40px; border-radius: 20px; object-fit: cover }
  .portrait i { position: absolute; right: -2px; bottom: 0; width: 14px; height: 14px; border-radius: 7px;
    background: #f5a623; line-height: 12px } .portrait i .icon { vertical-align: middle; stroke-width: 4 }
  .chip { flex: none; padding: 0 4px; border-radius: 3px; color: white; background: #f43530; font-size: 10px }
  .follow { flex: none; padding: 1px 14px; border: 1px solid #f43530; border-radius: 14px; color: white; background: #f43530; font-size: 13px }
  .following { border-color: #ccc; color: #808080; background: none }
  .facts { overflow: hidden; max-width: 200px; white-space: nowrap; text-overflow: ellipsis }
  .facts, .time, .client { color: #9da1a2; font-size: 12px } .item .time { color: #222 }
  .today, .item .today { color: red }
  .reactions { display: flex; justify-content: center; gap: 24px; margin: 24px 0 10px }
  .reactions a { min-width: 84px; padding: 4px 10px; border: 1px solid #c8cdd6; border-radius: 18px; color: #808080;
    font-size: 14px; text-align: center } .reactions .icon { margin-right: 6px }
  .reactions .praised { border-color: #f43530 } .praised, .reactions .praised { color: #f43530 }
  h2 > a { font-size: 13px; font-weight: normal } h2.line { color: #3675fc }
  .item { display: flex; gap: 10px; padding: 9px 0; border-bottom: 1px solid #eceef2; color: #333; font-size: 15px; line-height: 1.5 }
  .item:last-child { border-bottom: 0 } .item > span:first-child { flex: 1 } .item .time { flex: none; line-height: 23px }
  .underlined { padding-bottom: 3px; border-bottom: 2px solid #f28f19 }
  .recommended { display: flex; gap: 2%; padding: 10px 0; border-bottom: 1px solid #eceef2; color: #222; font-size: 16px; line-height: 1.5 }
  .recommended span { flex: 1 } .recommended img { width: 25%; height: 60px; border-radius: 4px; object-fit: cover }
  .comment { margin: 14px 0; font-size: 14px; line-height: 1.6 } .comment p { margin: 6px 0 }
  .comment .said b a { max-width: 160px; font-size: 14px }
  .replies { padding: 8px 10px; border-radius: 4px; background: #f3f5f8; font-size: 13px }
  .reply + .reply { margin-top: 10px } .reply > .answer { color: #333 } .reply .line { gap: 16px } .reply .line span { margin-right: auto; color: #9da1a2; font-size: 12px }
  .line .answer { font-size: 12px } .line .praise { color: #9da1a2; font-size: 12px } .line .praised { color: #f43530 }
  .praise .icon { margin-left: 4px } .all { display: block; padding: 8px; border-radius: 4px; background: #f3f5f8; font-size: 14px; text-align: center }`;
