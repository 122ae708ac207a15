import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AdBanner, type BannerAd } from '@/components/ads/AdBanner';
import { Badge } from '@/components/badge/Badge';
import { cellWidth } from '@/components/grid/cells';
import { IconButton } from '@/components/icons/IconButton';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { FollowPraiseUtils } from '@/services/account/FollowPraiseUtils';
import { ActionUtils } from '@/services/links/ActionUtils';
import type { LinkSource } from '@/services/links/serverLinks';
import { storage } from '@/services/storage/storage';
import { getCurrentDate } from '@/services/values/dates';
import { checkUpdate, type UpdateInfo } from '@/services/update/update';
import { globals } from '@/base/globals';

import type { CategoryEntry } from './legacyHome';

type Props = {
  screen: NonNullable<LinkSource>;
  ads: readonly BannerAd[];
  entries: readonly CategoryEntry[];
  /** The New Year's pictures: above the icons, behind them, and under them. */
  yearData?: readonly BannerAd[] | null;
  autoPlay: boolean;
};

export const BANNER_SHARE = 0.3867;
const CELL = 60;
const UPDATE_CHECK_MS = 1500;
const CHECKED_KEY = 'checkUpdateTime';

/** What stands above the messages of the older home page. */
export function LegacyHomeHeaderView({ screen, ads, entries, yearData, autoPlay }: Props) {
  const width = globals.__ScreenWidth__;
  const [strip, ground, offer] = yearData?.length === 3 ? yearData : [];
  return (
    <View>
      {ads.length > 0 && (
        <AdBanner
          adData={ads}
          width={width}
          adHeight={width * BANNER_SHARE}
          autoPlay={autoPlay && ads.length > 1}
          openLink={(_banner, link, showTitlebar) => ActionUtils.intentAction(screen, link, showTitlebar)}
        />
      )}
      <UpdateBanner />
      {strip && <CachedImage source={{ uri: strip.imgUrl }} style={styles.strip} />}
      <View style={styles.grid}>
        {ground && <CachedImage source={{ uri: ground.imgUrl }} style={StyleSheet.absoluteFill} />}
        {entries.map((entry, index) => (
          <Category key={index} entry={entry} index={index} screen={screen} />
        ))}
      </View>
      {offer && (
        <ZVTouchableOpacity
          accessibilityRole="imagebutton"
          onPress={() => ActionUtils.intentAction(screen, offer.linkUrl, offer.showTitlebar)}
        >
          <CachedImage source={{ uri: offer.imgUrl }} style={styles.offer} />
        </ZVTouchableOpacity>
      )}
    </View>
  );
}

function Category({ entry, index, screen }: { entry: CategoryEntry; index: number; screen: NonNullable<LinkSource> }) {
  const room = globals.__ScreenWidth__ - 10;
  const { url, showTitlebar, name, oldPLogo } = entry;
  const tipCount = Number(entry.tipCount) || 0;
  return (
    <ZVTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      style={[styles.category, { width: cellWidth(room, Math.floor(room / CELL)) }]}
      onPress={() => ActionUtils.intentAction(screen, url, showTitlebar, tipCount, index)}
    >
      <CachedImage source={{ uri: oldPLogo }} style={styles.logo} />
      <Text fixedSize numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {tipCount > 0 && <Badge count={tipCount >= 99 ? '...' : tipCount} style={styles.badge} />}
    </ZVTouchableOpacity>
  );
}

/** Tells of a new release, once a day after it was closed. */
function UpdateBanner() {
  const [update, setUpdate] = useState<UpdateInfo | null>(null);
  useEffect(() => {
    let isShown = true;
    const ask = async () => {
      const today = getCurrentDate();
      if ((await storage.getItem(CHECKED_KEY).catch(() => null)) === today || !isShown) return;
      FollowPraiseUtils.getUpdateInfo((info: UpdateInfo | null) => {
        if (!isShown || !info) return;
        setUpdate(info);
        checkUpdate(info);
      });
    };
    const timer = setTimeout(() => void ask(), UPDATE_CHECK_MS);
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, []);

  const close = () => {
    void storage.setItem(CHECKED_KEY, getCurrentDate());
    setUpdate(null);
  };
  if (!update) return null;
  return (
    <ZVTouchableOpacity accessibilityRole="button" style={styles.update} onPress={() => checkUpdate(update, true)}>
      <Text style={styles.updateText}>点击立即升级最新版泽沃资讯!</Text>
      <IconButton label="关闭" name="close" size={16} color="#C25E00" hitSlop={10} onPress={close} />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  strip: { width: '100%', height: 40 },
  grid: { paddingHorizontal: 5, paddingVertical: 8, flexDirection: 'row', flexWrap: 'wrap', backgroundColor: 'white' },
  offer: { width: '100%', height: 70 },
  category: { paddingVertical: 6, alignItems: 'center' },
  logo: { width: 36, height: 36, borderRadius: 8 },
  name: { marginTop: 4, fontSize: 11, color: '#333333' },
  badge: { position: 'absolute', top: 2, right: 6 },
  update: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFF6E5',
  },
  updateText: { flex: 1, fontSize: 14, color: '#C25E00' },
});
