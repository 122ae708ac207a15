import { HttpUtils } from '@/services/http/HttpUtils';
import { afterTransitions } from '@/base/afterTransitions';

import { loginFailed } from './loginFailed';

/** Whether the query names a company and leaves it open, as it is for users without a login. */
function lacksCompany(address: string): boolean {
  const query = address.slice(address.indexOf('?') + 1);
  return query.split('&').some((pair) => {
    const [name, value] = pair.split('=');
    return name === 'corpID' && !value;
  });
}

/** Opens a menu entry whose key is a web address; answers whether it is one. */
export function openMenuAddress(address: string, item: object): boolean {
  if (!/^https?:\/\//.test(address)) return false;
  if (address.includes('corpManageCertification')) {
    HttpUtils.navigate('ResourcePage', item);
    return true;
  }
  const page = {
    url: address,
    ...(address.includes('topBar=true') && { showWebViewTitleBar: true }),
  };
  const open = () => HttpUtils.navigate('QuanPage', page);
  if (address.includes('zvduvavav_map.jsp')) {
    HttpUtils.navigate('QuanPage', { ...page, ...mapSettings(item) });
  } else if (address.includes('generalManager')) {
    if (lacksCompany(address)) HttpUtils.quickLogin(open, loginFailed);
    else open();
  } else if (address.includes('meet')) {
    HttpUtils.navigate('VideoHomePage', page);
  } else {
    open();
  }
  return true;
}

/** A choice on the price map closes the map, and then the prices open. */
function mapSettings(item: object) {
  return {
    startInLoadingState: false,
    swipeEnable: false,
    mapCallback: () =>
      afterTransitions(() => HttpUtils.navigate('SpotPage', { ...item, pName: '废钢行情 ' })),
  };
}
