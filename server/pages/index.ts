import type { Session } from '../http/session';
import { aboutPages } from './about';
import { agreementPages } from './agreements';
import { messagePages } from './appMessages';
import { biddingPages } from './bidding';
import { conferencePages } from './conference';
import { dataHubPages } from './dataHub';
import { forecastPages } from './forecastShare';
import { calendarPages } from './financialCalendar';
import { futuresPages } from './futures';
import { goodsPages } from './goodsShare';
import { invitationPages } from './invitation';
import { mallPages } from './mall';
import { mapPages } from './maps';
import { millPages } from './millShare';
import { newsPages } from './newsShare';
import { offerPages } from './offers';
import { paidArticlePages } from './paidArticle';
import { scrapIndexPages } from './scrapIndex';
import { shopPages } from './shops';
import { siblingPages } from './siblingApp';
import { videoPages } from './videoShare';

/** A web page of the server: from the query and the session to its HTML. */
export type Page = (query: URLSearchParams, session: Session) => string;

/** Every page by its path. */
export const pages: Record<string, Page> = {
  ...aboutPages,
  ...agreementPages,
  ...biddingPages,
  ...conferencePages,
  ...dataHubPages,
  ...forecastPages,
  ...calendarPages,
  ...futuresPages,
  ...goodsPages,
  ...invitationPages,
  ...mallPages,
  ...mapPages,
  ...messagePages,
  ...millPages,
  ...newsPages,
  ...offerPages,
  ...paidArticlePages,
  ...scrapIndexPages,
  ...shopPages,
  ...siblingPages,
  ...videoPages,
};
