/*
 * Runs the trade circles: which circles an account follows, the lists of buy and sell posts,
 * favourites, shop pages and publishing. Lists go through postsBy, then pageOf, then rowOf, and
 * the section pages differ only in how they work out the circle and the type. Published posts land
 * in the shared circlePosts, so lists and shop pages find them without another step. Followed
 * circles are held in a map in memory and last no longer than the process.
 */
import type { QuanShopInfo } from '../../src/pages/market/circles/shop';
import type { QuanCircleLists } from '../../src/services/market/quanCircle';
import type { PostType, QuanPostRow } from '../../src/services/market/quanPost';
import { type Account, accountOf } from '../users/accounts';
import { type Action, type Actions, Failure, loggedIn } from '../action';
import { typedText } from '../data/articles/article';
import { circleOfCategory, circles, isWithin } from '../data/circles';
import { type CirclePost, circlePosts, findCirclePost, ownerOf, publishPost } from '../data/circles/posts';
import { findCompany } from '../data/companies';
import { channelIcons } from '../data/home/channelIcons';
import { placeText } from '../data/places';
import { contactsFor } from '../memberships/contacts';
import { amountIn, neededIn, titleIn } from '../requests/fields';
import { pageOf } from '../requests/paging';
import { favourites, visits } from '../users/savedItems';
import { found } from '../requests/search';
import { uploadsIn } from '../media/uploads';

const FOLLOWED_AT_FIRST = 4;
const usual = circles.slice(0, FOLLOWED_AT_FIRST).map(({ quanID }) => String(quanID));
/** The circles that accounts follow, in their order. */
const followed = new Map<number, readonly string[]>();

const circleLists = (account?: Account): QuanCircleLists => {
  // Visitors, and accounts that have never saved a choice, get the first four circles.
  const ids = (account && followed.get(account.id)) ?? usual;
  const shown = circles.map(({ quanID, name, list }) => ({ quanID, name, list }));
  // The first list goes through ids so that it keeps the user's own order; the second keeps the
  // order of circles. An id without a circle simply drops out.
  return {
    myQuan: ids.flatMap((id) => shown.filter(({ quanID }) => String(quanID) === id)),
    otherQuan: shown.filter(({ quanID }) => !ids.includes(String(quanID))),
  };
};

/**
 * The key of the id depends on the type: a buy post carries buyID, a sell post sellID. Photo,
 * price and unit are added for sell posts alone, because spreading false adds nothing.
 */
const rowOf = (post: CirclePost, account?: Account): QuanPostRow => ({
  [post.type === 'buy' ? 'buyID' : 'sellID']: post.id,
  title: post.title,
  tradeAddress: placeText(post.place),
  datetime: post.datetime,
  ...(post.type === 'sell' && { firstPhoto: post.photos[0] ?? '', retailPrice: post.price, unit: post.unit }),
  isRead: visits.has(post.id, account),
});

/**
 * Anything other than 'buy' counts as a sale, a missing type included.
 */
const typeIn = (type: unknown): PostType => (type === 'buy' ? 'buy' : 'sell');

/** Whether a post is filed under the category, or under one of its kinds. */
const isFiledUnder = ({ vid }: CirclePost, wanted: unknown) =>
  String(vid) === String(wanted) ||
  circles.some(({ list }) => list.some((category) => String(category.id) === String(wanted) && isWithin(category, vid)));

/**
 * The circle id and the type must match, while an empty province, city, area or vid puts no limit
 * on the posts. The keyword search then runs on what is left, over title, owner's name and place.
 */
function postsBy({ id, type, province, city, area, vid, keyword }: Record<string, unknown>): CirclePost[] {
  const wanted = circlePosts.filter(
    (post) =>
      String(post.circleId) === String(id) &&
      post.type === typeIn(type) &&
      (!province || post.place.province === province) &&
      (!city || post.place.city === city) &&
      (!area || post.place.district === area) &&
      (!vid || isFiledUnder(post, vid)),
  );
  return found(wanted, ({ title, owner, place }) => [title, owner.name, placeText(place)], keyword);
}

/** The trade page of a section shows one circle, which the page's menu entry tells. */
const SECTION_CIRCLES: Record<number, string> = { 9: '小金属', 52: '铁合金' };

function circleOfEntry(id: unknown): number | string {
  // Finds the section that holds the menu entry. An unknown entry leaves section undefined, and
  // the two fallbacks below then lead to 不锈钢; an entry in section 52 leads to 铁合金.
  const [section] = [...channelIcons].find(([, icons]) => icons.some((icon) => String(icon.id) === String(id))) ?? [];
  const name = SECTION_CIRCLES[section ?? 0] ?? '不锈钢';
  // The assertion holds only while circles has an entry for each name used here, so renaming a
  // circle means changing these names too.
  return circles.find((circle) => circle.name === name)!.quanID;
}

/**
 * A type given here is fixed for the action and overrides the one in the request; without it, the
 * request decides.
 */
const sectionPosts =
  (type?: PostType): Action =>
  (body, session): QuanPostRow[] => {
    const account = accountOf(session);
    const posts = postsBy({ id: circleOfEntry(body.id), type: type ?? body.type, keyword: body.keyword });
    return pageOf(posts, body).map((post) => rowOf(post, account));
  };

const keep = (isWanted: boolean): Action =>
  loggedIn(({ generalID }, session) => {
    const account = accountOf(session)!;
    const post = findCirclePost(generalID);
    if (!post) throw new Failure('该信息不存在或已下架');
    // Toggling flips the state, so it may run only when the state differs from the wanted one.
    // Otherwise saving a favourite twice would remove it.
    if (favourites.has(post.id, account) !== isWanted) {
      favourites.toggle({ kind: post.type, id: post.id, title: post.title }, account);
    }
    return true;
  });

/** What a shop tells of a user who has posted something. */
const ownerFrom = ({ id, company, name, sms }: Account, place: string, products: string) => ({
  id,
  name: company || name,
  contact: name,
  phone: sms,
  products,
  address: place.replace(/[, ]/g, ''),
});

export const circleActions: Actions = {
  'business/queryQuan2.do': (_body, session): QuanCircleLists => circleLists(accountOf(session)),

  'business/saveQuan.do': loggedIn(({ quanIDS }, session) => {
    // Removes duplicates and unknown ids but keeps the order sent, which becomes the order of the
    // followed circles. For "31,31,x", one 31 is left, provided that circle exists.
    const ids = [...new Set(String(quanIDS ?? '').split(','))].filter((id) =>
      circles.some(({ quanID }) => String(quanID) === id),
    );
    if (!ids.length) throw new Failure('您最少要关注一个商圈');
    followed.set(accountOf(session)!.id, ids);
    return true;
  }),

  'business/queryListSell.do': (body): QuanPostRow[] => {
    const posts = postsBy(body);
    // Sorting in place is possible because postsBy works on a filtered copy, not on circlePosts
    // itself. With prices 2200 and 1800, 'asc' gives 400 and puts 1800 first, while any other
    // sortType gives -400 and puts 2200 first. A null price, as buy posts have, counts as 0.
    if (body.sort === 'price') {
      const sign = body.sortType === 'asc' ? 1 : -1;
      posts.sort((one, other) => sign * ((one.price ?? 0) - (other.price ?? 0)));
    }
    return pageOf(posts, body).map((post) => rowOf(post));
  },

  'index/queryListSellByFDud.do': sectionPosts(),
  'index/queryListBuyByFBxg.do': sectionPosts('buy'),
  'index/queryListSellByFBxg.do': sectionPosts('sell'),

  'business/saveFavorite.do': keep(true),
  'business/deleteFavorite.do': keep(false),

  'business/companyInfo.do': ({ corpID }, session): QuanShopInfo => {
    const posts = circlePosts.filter(({ owner }) => String(owner.id) === String(corpID));
    // The newest details are those stored with a post, so the first post found speaks for the
    // owner; ownerOf serves owners without posts.
    const owner = posts[0]?.owner ?? ownerOf(corpID);
    if (!owner) throw new Failure('该公司不存在');
    const offers = posts.filter(({ type }) => type === 'sell');
    const { name: corpName, contact: name, phone, products, address } = owner;
    const company = findCompany(corpID);
    // The number is hidden only if corpID belongs to a known company whose contacts this session
    // may not see. An owner who isn't in the company data keeps the phone visible.
    const isClosed = company !== undefined && !contactsFor(company, session).length;
    const number = isClosed ? { sms: '开通会员后即可查看', tel: '' } : { sms: phone, tel: phone };
    return { corp: { corpName, ...number, name, products, address }, sell: offers.map((post) => rowOf(post)) };
  },

  'business/addSell.do': ({ vid }) => (circleOfCategory(vid) ? '吨' : '件'),

  'business/saveSell.do': loggedIn((body, session) => {
    const title = titleIn(body.title);
    const content = neededIn(body.content, '描述不能为空');
    const quantity = String(amountIn(body.quantity, '总量'));
    const unit = neededIn(body.unit, '请选择单位');
    const tradeAddress = neededIn(body.tradeAddress, '请选择交货地');
    const type = typeIn(body.type);
    const circle = circleOfCategory(body.vid);
    if (!circle) throw new Failure('请选择类别');
    // Buy posts carry no price, so a price sent with one is ignored rather than checked.
    const price = type === 'sell' ? amountIn(body.price, '单价') : null;
    // Splits at commas and spaces: "西藏,拉萨 城关区" gives three parts, while "西藏" alone leaves city and
    // district empty.
    const [province, city = '', district = ''] = tradeAddress.split(/[, ]/);
    // Publishing comes after all the checks above, so a rejected form leaves no post behind.
    publishPost({
      type,
      circleId: Number(circle.quanID),
      vid: body.vid,
      title,
      content: typedText(content),
      price,
      quantity,
      unit,
      place: { province, city, district },
      photos: type === 'sell' ? uploadsIn(body.photo) : [],
      ...(type === 'sell' && { properties: { 交货方式: body.tradeType === '自提' ? '自提' : '发货' } }),
      owner: ownerFrom(accountOf(session)!, tradeAddress, circle.name),
    });
    return '发布成功';
  }),
};
