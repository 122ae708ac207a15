import { pageSettings } from '@/native/start/pageSettings';

/**
 * Everything about the app that differs from one installation to another.
 * In a browser the servers are those that delivered the page; a phone build takes them from the
 * EXPO_PUBLIC_ variables of its build.
 */
const origin =
  pageSettings.origin ?? process.env.EXPO_PUBLIC_DATA_HOST ?? 'https://data.zelvo.example';

const mapHost = process.env.EXPO_PUBLIC_MAP_HOST ?? origin;
const contentHost = process.env.EXPO_PUBLIC_CONTENT_HOST ?? origin;
const shareThumbnail =
  process.env.EXPO_PUBLIC_SHARE_THUMBNAIL ??
  `${contentHost}/bimg/upfiles/biz/2018-12/20181218101053358/thumb.png`;

export const settings = {
  dataHost: origin,
  mapHost,
  contentHost,
  /** Whose web pages may have the app log in, pay, share and dial. */
  trustedWebHosts: [origin, mapHost, contentHost],
  logHost: process.env.EXPO_PUBLIC_LOG_HOST ?? origin,
  /** The pay server with the folder that its pages stand in. */
  payServer: process.env.EXPO_PUBLIC_PAY_SERVER ?? `${origin}/pay`,
  /** Base address of pictures that the data server names by path. */
  imageHost: process.env.EXPO_PUBLIC_IMAGE_HOST ?? origin,
  /** Picture requests name the app as `Referer`: this prefix, the system and version, and the domain. */
  refererPrefix: 'zelvoapp-',
  webDomain: process.env.EXPO_PUBLIC_WEB_DOMAIN ?? 'zelvo.example',
  /** Whose agreement and privacy pages the mobile operator shows. */
  webHost: process.env.EXPO_PUBLIC_WEB_HOST ?? origin,
  /** Does nothing: no map of the app asks for a key. */
  amapKey: process.env.EXPO_PUBLIC_AMAP_KEY ?? '',
  wxAppId: process.env.EXPO_PUBLIC_WX_APP_ID ?? '',
  /** The id of the service's own mini program, "gh_…". */
  wxMiniProgram: process.env.EXPO_PUBLIC_WX_MINI_PROGRAM ?? 'gh_000000000000',
  /** The address in ads that leads to the sibling app, or to its download. */
  pelkoShortLink: process.env.EXPO_PUBLIC_PELKO_SHORT_LINK ?? `${origin}/sibling`,
  /** Login name of the account that app-store reviewers use. */
  reviewAccount: process.env.EXPO_PUBLIC_REVIEW_ACCOUNT ?? '',
  /** The MD5 digest of an Android package that is offered without one. */
  packageDigest: process.env.EXPO_PUBLIC_PACKAGE_DIGEST ?? '0'.repeat(32),
  /** The customer service's phone number. */
  hotline: process.env.EXPO_PUBLIC_HOTLINE ?? '400-000-0000',
  /** Whom to call to have a notice published. */
  publishingContact: process.env.EXPO_PUBLIC_PUBLISHING_CONTACT ?? '400-000-0001',
  /** Whom to ask about settlement statements, and the folder of the photos in them. */
  settlementContact: process.env.EXPO_PUBLIC_SETTLEMENT_CONTACT ?? '13800009999',
  statementImages: process.env.EXPO_PUBLIC_STATEMENT_IMAGES ?? origin,
  /** Who takes complaints about published works. */
  complaintsMail: process.env.EXPO_PUBLIC_COMPLAINTS_MAIL ?? 'research@zelvo.example',
  /** What the service calls its web site for recyclers. */
  recyclingSite: process.env.EXPO_PUBLIC_RECYCLING_SITE ?? '泽沃再生网',
  /** The action that takes applications for the end of an account. */
  cancelAccountAction: process.env.EXPO_PUBLIC_CANCEL_ACCOUNT_ACTION ?? 'mobile/cancelAccount.do',
  /** The app's id at the service that checks faces, and that service's configuration. */
  faceVerifyAppId: process.env.EXPO_PUBLIC_FACE_VERIFY_APP_ID ?? 'ZELVO001',
  faceVerifyConfig: process.env.EXPO_PUBLIC_FACE_VERIFY_CONFIG ?? '',
  /** The picture of the invitation that iPhones send to friends. */
  invitationCard: process.env.EXPO_PUBLIC_INVITATION_CARD ?? `${contentHost}/pictures/strip/1.jpg`,
  /** Opens developer mode; a build without a code has none. */
  developerCode: process.env.EXPO_PUBLIC_DEVELOPER_CODE ?? (__DEV__ ? 'qjx' : ''),
  /** The data servers that developer mode offers in place of the usual one. */
  developmentServers:
    process.env.EXPO_PUBLIC_DEVELOPMENT_SERVERS?.split(',') ??
    [1, 2, 3, 4].map((number) => `${origin}/test${number}/data2`),
  /** The picture of shared links that have none of their own. */
  shareThumbnail,
  /** The same for articles of self-media accounts. */
  selfMediaThumbnail: process.env.EXPO_PUBLIC_SELF_MEDIA_THUMBNAIL ?? shareThumbnail,
  /** Where the recycling app of the same maker is to be had. */
  siblingAppStorePage: process.env.EXPO_PUBLIC_SIBLING_STORE_PAGE ?? `${origin}/sibling/ios`,
  siblingAppPackage: process.env.EXPO_PUBLIC_SIBLING_PACKAGE ?? `${origin}/sibling/android`,
  /** What comes with the membership that is on promotion. */
  promotionGift: process.env.EXPO_PUBLIC_PROMOTION_GIFT ?? '品牌保温杯一个',
  /** The calendar of economic events of another service. */
  financialCalendar: `${process.env.EXPO_PUBLIC_CALENDAR_HOST ?? origin}/open.php?topBar=true`,
  testHooks: pageSettings.testHooks,
};
