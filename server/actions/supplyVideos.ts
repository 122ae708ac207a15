/*
 * Serves the supply and demand videos: listing, search and publishing. A published video is
 * entered twice under one id, in the public feed and in its publisher's own list. Deleting it, in
 * the self-media account actions, relies on that shared id to clear both.
 */
import { accountOf } from '../users/accounts';
import { type Action, type Actions, Failure, loggedIn } from '../action';
import { addVideo } from '../data/selfMedia/videos';
import { findSupplyVideo, publishVideo, supplyVideos } from '../data/videos/supply';
import { neededIn, titleIn } from '../requests/fields';
import { pageOf } from '../requests/paging';
import { mayCallSellers } from '../memberships/rights';
import { found } from '../requests/search';
import { uploadsIn } from '../media/uploads';

const search = (keyword: unknown) =>
  found(supplyVideos(), ({ feedType, address }) => [String(feedType), String(address)], keyword);

/** The home tab's channel of videos, and the search in it. */
export const videoChannel: Action = (body) => ({ video: pageOf(search(body.keyword), body) });

export const supplyVideoActions: Actions = {
  /** Begins with the chosen video, if any. */
  'index/getVideoViewSearch.do': (body) => {
    const chosen = findSupplyVideo(body.id);
    // The chosen video is taken out here and put in front below, so it appears once, even if the
    // keyword does not match it. This happens before paging, so later pages neither repeat nor
    // skip a video.
    const others = search(body.keyword).filter((video) => video !== chosen);
    return { video: pageOf(chosen ? [chosen, ...others] : others, body) };
  },

  'index/callTheSeller.do': loggedIn((_body, session) => mayCallSellers(accountOf(session))),

  'index/saveSupplyAndDemand.do': loggedIn(({ address, feedTypeVideo, feedType }, session) => {
    // Puts a slash before a path that has neither a scheme nor a slash: 'a/b.mp4' becomes
    // '/a/b.mp4'.
    const path = String(feedTypeVideo ?? '').replace(/^(?!https?:|\/)/, '/');
    const [film] = uploadsIn(path);
    if (!film) throw new Failure('视频不存在，请重新上传');
    const title = titleIn(feedType);
    const place = neededIn(address, '请选择所在城市');
    // No picture is stored; the address asks for the frame at time 0 of the film as a JPEG.
    const cover = `${film}?x-oss-process=video/snapshot,t_0,f_jpg`;
    const publisher = accountOf(session)!;
    // The fields are checked above, so a refused request leaves nothing in either list.
    const id = publishVideo(publisher, film, cover, title, place);
    addVideo(publisher.id, id, title, cover);
    return true;
  }),
};
