// The subjects of the data server, one line each, in alphabetical order.
export { addressActions } from './addresses';
export { adActions } from './ads';
export { articleActions } from './articles';
export { catalystActions } from './catalysts';
export { commentActions } from './comments';
export { galleryActions } from './gallery';
export { homeActions } from './home';
export { loginActions } from './login';
export { membershipActions } from './memberships';
export { quoteActions } from './quotes';
export { pushSettingActions } from './pushSettings';
export { quoteStarActions } from './quoteStars';
export { regionActions } from './regions';
export { socialActions } from './social';
export { updateActions } from './updates';
export { uploadActions } from './uploads';
export { verificationActions } from './verification';
