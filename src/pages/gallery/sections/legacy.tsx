import LegacyHomePage from '@/pages/home/legacy/LegacyHomePage';
import { HttpUtils } from '@/services/http/HttpUtils';

/** The home tab of earlier releases, which no screen opens. */
function LegacyHome() {
  return HttpUtils.navigation && <LegacyHomePage navigation={HttpUtils.navigation} />;
}

export const legacySections = [{ title: '旧版首页', View: LegacyHome }];
