import { HttpUtils } from '@/services/http/HttpUtils';
import { toJifenShop } from '@/services/sharing/handOffs';

/** The ad for the points mall, whose address only the server knows. */
const MALL_PICTURE = 'jifenshangcheng.png';

/** Opens what an ad among quotes leads to. */
export function openQuoteAd(url?: string | null, showTitlebar = false, imgUrl?: string | null): void {
  if (imgUrl?.endsWith(MALL_PICTURE)) toJifenShop((page) => HttpUtils.navigate('QuanPage', page));
  else if (url) HttpUtils.navigate('QuanPage', { url, showWebViewTitleBar: showTitlebar });
}
