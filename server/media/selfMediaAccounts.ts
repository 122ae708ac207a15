import type { ZelvoAccountStatus, ZelvoSignProfile } from '../../src/pages/media/accounts/account';
import type { Account } from '../users/accounts';
import { addAuthor, type Author, authorOfCorp } from '../data/selfMedia';
import { tell } from '../users/messages';

type Review = { status?: ZelvoAccountStatus; remark?: string };

const UNDER_REVIEW = 1;
const REFUSED = 3;
const OPEN: Review = {};

/** What stands in the way of accounts, by their owners. */
const reviews = new Map<number, Review>();

export const reviewOf = ({ corpID }: Author): Review => reviews.get(corpID) ?? OPEN;

/** The self-media account that a user has, open or not. */
export function ownAuthor(account: Account | undefined): Author | undefined {
  if (!account) return undefined;
  const known = authorOfCorp(account.id);
  if (known || !account.isAuthor) return known;
  const { id, name, avatar, company } = account;
  return addAuthor({ corpID: id, nickname: name, avatar, introduction: company, zelvoSignLevel: 2 });
}

/** The user's self-media account once it is open: only then they publish, follow and praise. */
export function openAuthor(account: Account | undefined): Author | undefined {
  const author = ownAuthor(account);
  return author && reviewOf(author).status === undefined ? author : undefined;
}

/** Opens an account with this profile, or changes the one that there is; the service looks at it next. */
export function submitProfile(account: Account, profile: ZelvoSignProfile): void {
  const author = ownAuthor(account);
  if (author) Object.assign(author, profile);
  else addAuthor({ ...profile, corpID: account.id, zelvoSignLevel: 0 });
  reviews.set(account.id, { status: UNDER_REVIEW });
}

const RULES: [broken: RegExp, remark: string][] = [
  [/\d{7}/, '昵称或简介中不能包含电话号码，请修改后重新提交'],
  [/二维码|微信|加V/i, '昵称或简介中不能包含二维码或其他联系方式，请修改后重新提交'],
  [/暴力|赌博|色情/, '昵称或简介中有不雅词语，请修改后重新提交'],
];

/** The service has decided by the time at which the owner looks again. */
export function decide(author: Author): void {
  if (reviewOf(author).status !== UNDER_REVIEW) return;
  const [, remark] = RULES.find(([broken]) => broken.test(`${author.nickname} ${author.introduction}`)) ?? [];
  if (remark) {
    reviews.set(author.corpID, { status: REFUSED, remark });
    tell(author.corpID, `您的泽沃号未能通过审核：${remark}`);
    return;
  }
  reviews.delete(author.corpID);
  author.zelvoSignLevel ||= 1;
  tell(author.corpID, '您的泽沃号已通过审核，现在可以发表文章了。');
}
