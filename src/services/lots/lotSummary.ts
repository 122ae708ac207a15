/** Supply, purchase, a factory's own notice, and an auction or tender. */
export type LotLabel = 'sell' | 'buy' | 'dispose' | 'auction';

/** A listing of the disposal board as every list of it has it. */
export type DisposalLotSummary = {
  articleId?: string | number;
  /** Takes the place of `articleId` among favourites and in the history. */
  targetId?: string | number;
  title?: string | null;
  label?: LotLabel | (string & {}) | null;
  region?: string | null;
  updateTime?: string | null;
  isToday?: boolean | null;
  defaultPicUrl?: string | null;
  noticeTypeName?: string | null;
  biddingMethod?: string | null;
  auctionBidsTime?: string | null;
  /** 5 for what only members may read and call about. */
  permissionRoles?: string | number | null;
};

export const lotId = ({ articleId, targetId }: DisposalLotSummary) => articleId ?? targetId;

/** Whether the listing bears the badge of members. */
export const isForMembers = ({ permissionRoles }: Pick<DisposalLotSummary, 'permissionRoles'>): boolean =>
  String(permissionRoles) === '5';
