/*
 * Shows a scrap base as a card that overlaps its photos, with facts, phone rows and quotes
 * beneath. The record comes in through createContent, while bar() and share read the same record
 * from state.corp. Calls pass through asMember before the phone is dialled, and sharing builds the
 * address of a web page from the corpID. The photo height, the overlap and the place of the dots
 * depend on one another, so they are set from shared constants.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { NavigatorBarProps } from '@/components/bars/ZVNavigatorBar';
import { BlueTag } from '@/components/company/FollowBadge';
import { type ShowOnMap, spotOf } from '@/components/dialogs/MapChoice';
import { Icon } from '@/components/icons/Icon';
import { PhotoPager } from '@/components/images/PhotoPager';
import { TagTxtView } from '@/components/text/TagTxtView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HtmlBlock } from '@/components/web/HtmlBlock';
import { asMember } from '@/services/market/callCompany';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { tellNoMapApp } from '@/services/regions/maps';
import { callPhone } from '@/services/device/phone';
import { toShare } from '@/services/sharing/share';
import { settings } from '@/settings';

import type { CorpInfo } from './base';
import { Band } from './components/Band';
import { PhoneRows } from './components/Contacts';
import { InfoItem } from './components/InfoItem';
import { MapStrip } from './components/MapStrip';
import { CorpInfoPage } from './CorpInfoPage';

/** Shown to those who come by a link that names no base. */
const USUAL_BASE = 2510924;
/**
 * Height of the photos as a share of their width: on a screen 400 wide they are 262.5 high.
 */
const PHOTO_HEIGHT = 0.65625;
/** How far the card reaches over the photos. */
const OVERLAP = 40;

/** A scrap base on cards, to call as a member and to share. */
export default class SteelScrapBaseDetailPageNew extends CorpInfoPage {
  /**
   * Falls back for null and undefined alone; a corpID of 0 or '' is kept as it is. The shared link
   * reads this getter too, so it names the base that is on the screen.
   */
  protected get corpID() {
    return this.params.corpID ?? USUAL_BASE;
  }

  /**
   * Without a record there is no title or text to share, and the tap is dropped.
   */
  private readonly share = (): void => {
    const { corp } = this.state;
    if (!corp) return;
    // The corpID goes into the query as it stands, without encoding, which suits plain numeric
    // ids.
    const page = `${settings.mapHost}/v1/m/bases_detail.do?corpID=${this.corpID}`;
    toShare(null, corp.introduction, corp.corpName, page, corp.firstAvatar, this.getUser()?.corpID);
  };

  /**
   * The title stays empty until the record arrives, yet the share icon is there from the start;
   * share itself checks for the record.
   */
  protected bar(): NavigatorBarProps {
    return {
      title: this.state.corp?.corpName ?? '',
      rightItemView: <Icon name="share" size={22} color="gray" />,
      rightItemFunc: this.share,
    };
  }

  /**
   * Dialling is wrapped in a callback, so whether and when it happens is up to asMember. A missing
   * pid counts as the scrap steel section.
   */
  private readonly call = (tel: string): void => asMember(this.params.pid ?? SCRAP_STEEL, () => callPhone(tel));

  /**
   * Builds the white card: name, tags, introduction, then the address strip with the button for
   * the way.
   */
  private createCard(corp: CorpInfo, showOnMap?: ShowOnMap): ReactNode {
    // The filter drops null, undefined and empty text, so a base with credit but no creditText
    // gets one tag, and one with neither gets no row of tags at all. Each tag's text is also its
    // key.
    const tags = [corp.credit ? '诚信基地' : null, corp.creditText].filter(Boolean);
    // Both a filled lAL and a spot from spotOf are needed for the button. If the phone offers no
    // chooser, the button still shows and a tap leads to tellNoMapApp.
    const hasWay = corp.lAL && spotOf(corp);
    return (
      <View style={styles.card}>
        <Text style={styles.name}>{corp.corpName}</Text>
        {tags.length > 0 && (
          <View style={styles.tags}>
            {tags.map((tag) => (
              <TagTxtView key={tag} txt={tag} color="#52A7ED" borderColor="#B9DCF8" />
            ))}
          </View>
        )}
        {corp.introduction ? <Text style={styles.introduction}>{corp.introduction}</Text> : null}
        <View style={styles.line} />
        <MapStrip address={corp.address}>
          {hasWay ? (
            <ZVTouchableOpacity
              accessibilityRole="button"
              hitSlop={10}
              onPress={() => (showOnMap ? showOnMap(corp) : tellNoMapApp())}
            >
              <BlueTag txt="导航" icon="location-arrow" iconSize={12} />
            </ZVTouchableOpacity>
          ) : null}
        </MapStrip>
      </View>
    );
  }

  /**
   * The card is pulled up over the photos when there is an avatar; without photos it would slide
   * beneath the bar, so it gets a plain gap instead. The card comes after the pager, which puts it
   * on top where the two overlap. The quotes keep their HTML here and are drawn only when there
   * are some.
   */
  protected createContent(corp: CorpInfo, showOnMap?: ShowOnMap): ReactNode {
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <PhotoPager pics={corp.avatar} heightToWidth={PHOTO_HEIGHT} dotsStyle={styles.dots} />
        <View style={corp.avatar ? styles.overPhotos : styles.underBar}>{this.createCard(corp, showOnMap)}</View>
        <View style={styles.facts}>
          <Band />
          <InfoItem isCard label="采购信息" value={corp.buyInfo} />
          <InfoItem isCard label={this.params.isFromSpot ? '主营产品' : '出售信息'} value={corp.sellInfo} />
          <PhoneRows contacts={corp.list} onCall={this.call} />
          {corp.quoteText ? (
            <>
              <Band />
              <View style={styles.quotes}>
                <HtmlBlock inert html={corp.quoteText} color="#454545" navigation={this.props.navigation} />
              </View>
            </>
          ) : null}
        </View>
      </ScrollView>
    );
  }
}

/**
 * With OVERLAP at 40, the card has a top margin of -40 and the dots stand 48 above the bottom of
 * the photos, 8 clear of the card's edge. The rounded card hides its overflow so that the map
 * strip follows its corners.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#F5F5F5' },
  content: { paddingBottom: 20 },
  dots: { bottom: OVERLAP + 8 },
  overPhotos: { marginTop: -OVERLAP },
  underBar: { marginTop: 10 },
  card: { marginHorizontal: 10, marginBottom: 10, borderRadius: 12, overflow: 'hidden', backgroundColor: 'white' },
  name: { marginHorizontal: 12, marginTop: 12, fontSize: 22, fontWeight: 'bold', color: '#333333' },
  tags: { marginHorizontal: 12, marginTop: 8, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  introduction: { marginHorizontal: 12, marginVertical: 10, fontSize: 18, color: '#454545' },
  line: { height: 1, backgroundColor: '#EFEFEF' },
  facts: { backgroundColor: 'white' },
  quotes: { marginHorizontal: 10, marginVertical: 12 },
});
