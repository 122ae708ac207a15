/** A broker that opens accounts. */
export type FuturesCompany = {
  id: number;
  company?: string | null;
  introduction?: string | null;
  iconUrl?: string | null;
  /** 2 when a talk is booked in the app; otherwise the broker has a page of its own. */
  clickEvent?: number | null;
  webUrl?: string | null;
};

export const BOOKED_IN_APP = 2;

/** What the user is asked before an account is opened. */
export type Questionnaire = {
  name?: string | null;
  sms?: string | null;
  /** The answers to whether he has traded before. */
  listAttr?: { id: number; attributeName: string }[] | null;
  /** The products to choose from. */
  list?: string[] | null;
};
