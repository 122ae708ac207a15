/*
 * Builds the detail record of a circle post and counts the visit on the way. Reading is therefore
 * not free of effects: each call raises the hits of the stored post.
 */
import type { QuanPostDetail } from '../../src/services/market/quanPost';
import { accountOf } from '../users/accounts';
import { findCirclePost } from '../data/circles/posts';
import { placeText } from '../data/places';
import { favourites, visits } from '../users/savedItems';
import type { Session } from '../http/session';

/** A post of the circles as its reader sees it, who has then visited it; undefined for anything else. */
export function circlePostDetail({ id }: { id?: unknown }, session: Session): QuanPostDetail | undefined {
  const post = findCirclePost(id);
  if (!post) return undefined;
  const account = accountOf(session);
  // Raised before the record is built, so the reader's own visit is in the number shown.
  post.hits++;
  // Visitors who are not logged in count as hits but leave no entry among the visits.
  if (account) visits.add({ kind: post.type, id: post.id, title: post.title }, account);
  const { owner, photos } = post;
  return {
    id: post.id,
    title: post.title,
    content: post.content,
    datetime: post.datetime,
    hits: post.hits,
    price: post.price,
    quantity: post.quantity,
    unit: post.unit,
    propertyStrMap: post.properties,
    tradeAddress: placeText(post.place),
    photo: photos.join(','),
    name: owner.contact,
    sms: owner.phone,
    corpName: owner.name,
    corpID: owner.id,
    isFavorite: favourites.has(post.id, account),
  };
}
