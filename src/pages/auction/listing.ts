import { listOf } from '@/services/http/paging';

type Text = string | null;

/** The texts of listings are to be read, not to be copied. */
export const BODY_STYLE = 'body { -webkit-user-select: none; user-select: none }';

type ListingContact = { contactName?: Text; sms?: Text };
/** A company with those who answer its phones. */
export type ContactGroup = { name?: Text; companyContacts?: ListingContact[] | null };
export type ListingAttachment = { name: string; url: string };

/** What every listing of the disposal board has. */
export type ListingDetail = {
  title: string;
  /** HTML, as its publisher wrote it. */
  content?: Text;
  /** Addresses joined by commas. */
  imgUrl?: Text;
  videoUrl?: Text;
  /** The user's level: 0 and 1 may call. */
  roleID?: number | null;
  /** Whether the user may read the text and see the contacts. */
  isRole?: boolean | null;
  isFavorite?: boolean | null;
  region?: Text;
  industryTypeName?: Text;
  price?: Text;
  updateTime?: Text;
  permissionRoles?: string | number | null;
};

/** A supply, a purchase or a factory's own notice. */
export type TradeDetail = ListingDetail & {
  czSms?: Text;
  ownerContacts?: (ListingContact & { name?: Text })[] | null;
};

/** An auction or a tender. */
export type AuctionDetail = ListingDetail & {
  infoTypeName?: Text;
  noticeTypeName?: Text;
  auctionBidsTime?: Text;
  ownerCompany?: Text;
  agencyCompany?: Text;
  /** Whether the company can be monitored. */
  isShowOwner?: boolean | null;
  isShowAgency?: boolean | null;
  isSubOwner?: boolean | null;
  isSubAgency?: boolean | null;
  /** What the user may do. */
  isCompanyRole?: boolean | null;
  isPDFRole?: boolean | null;
  isSignRole?: boolean | null;
  ownerContacts?: ContactGroup[] | null;
  agencyContacts?: ContactGroup[] | null;
  attachmentList?: ListingAttachment[] | null;
  /** Where bidders register. */
  sourceUrl?: Text;
  tel?: Text;
};

/** What a listing is opened with; its openers name more. */
export type ListingParams = {
  id?: string | number;
  /** The listing's label. */
  type?: string;
  isFromResource?: boolean;
  fromSearch?: boolean;
  isFromModule0?: boolean;
};

export function hasRight(roleID: unknown, isFromResource = false): boolean {
  return roleID === 1 || (roleID === 0 && !isFromResource);
}

/** A row of the contact sheet: what a company is here, and who answers for it. */
export type ContactSection = { role: string; name?: Text; contacts: ListingContact[] };

/** Null when the listing has no number to call. */
export function tradeContacts({ czSms, ownerContacts }: TradeDetail): ContactSection[] | null {
  if (!czSms) return null;
  const contacts = listOf<ListingContact & { name?: Text }>(ownerContacts);
  return contacts.length ? [{ role: '业主公司', name: contacts[0].name, contacts }] : [];
}

/** Null when the reply names no contacts at all; an empty list of them counts. */
export function auctionContacts({ ownerContacts, agencyContacts }: AuctionDetail): ContactSection[] | null {
  if (!ownerContacts && !agencyContacts) return null;
  const sections = (role: string, groups: unknown) =>
    listOf<ContactGroup>(groups).map(({ name, companyContacts }) => ({
      role,
      name,
      contacts: listOf<ListingContact>(companyContacts),
    }));
  return [...sections('业主公司', ownerContacts), ...sections('代理公司', agencyContacts)];
}
