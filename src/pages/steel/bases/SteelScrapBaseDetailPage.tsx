/*
 * Shows one company record as a scrolling page of facts, contacts and a map, worded either for a
 * scrap base or, with params.isFromSpot, for a recommended company. The record sits in state.corp:
 * bar() and follow read it there, while createContent takes it as an argument. Following sends a
 * request under a cover, flips isFollow in the state and then tells the screen that opened this
 * one. A touch on the map sets state.isMovingMap, which holds the page still until the finger
 * leaves.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { NavigatorBarProps } from '@/components/bars/ZVNavigatorBar';
import { type ShowOnMap, spotOf } from '@/components/dialogs/MapChoice';
import { PhotoPager } from '@/components/images/PhotoPager';
import { Text } from '@/components/text/Text';
import { FloatingButton } from '@/components/touch/FloatingButton';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { copyText } from '@/services/sharing/copyText';
import { htmlText } from '@/services/html/htmlText';
import { callCompany } from '@/services/market/callCompany';
import { YardFollowUtils } from '@/services/market/YardFollowUtils';
import { BUILDING_STEEL, SCRAP_STEEL } from '@/services/quotes/sections';
import { toPelko } from '@/services/sharing/handOffs';

import type { CorpInfo } from './base';
import { Band } from './components/Band';
import { Contacts } from './components/Contacts';
import { InfoItem } from './components/InfoItem';
import { PlaceMap } from './components/PlaceMap';
import { CorpInfoPage } from './CorpInfoPage';

/**
 * Passed as the type to SteelScrapBasePublishPage by the button of the building steel section; the
 * index page opens that same screen without a type.
 */
const MAKER_APPLICATION = 10;

/** How the record of a company that a spot market recommends is named, against that of a scrap base. */
const LABELS = {
  base: { name: '名        称', sells: '出售信息', address: '详细地址' },
  company: { name: '公司名称', sells: '主营产品', address: '公司地址' },
};

/** A scrap base: who to call, what it pays, where it is; users can follow it and ask for a price. */
export default class SteelScrapBaseDetailPage extends CorpInfoPage {
  /**
   * Starts or ends the follow, depending on corp.isFollow at the moment of the tap. Before the
   * record has arrived there is nothing to follow, so the tap does nothing.
   */
  private readonly follow = (): void => {
    const { corp } = this.state;
    if (!corp) return;
    // Begins as an empty function, so that the closing callback can call it even when no cover was
    // ever put up.
    let uncover = () => {};
    YardFollowUtils.followAction(
      corp.isFollow,
      corp,
      0,
      () => (uncover = this.requests.cover()),
      (changed) => {
        // The cover goes first, before the early return, or a failed change would leave the screen
        // covered.
        uncover();
        if (!changed || this.requests.isClosed) return;
        // Read after the check for a closed screen, since the rest touches state and the opener.
        const { callback, index } = this.params;
        const isFollow = !corp.isFollow;
        // The updater merges into the record held now rather than into the captured one, so other
        // fields loaded meanwhile survive, and an absent record stays absent. The opener is told
        // once the new state is in place; its row index goes back with the call.
        this.setState(({ corp: now }) => ({ corp: now && { ...now, isFollow } }), () => callback?.(index));
      },
    );
  };

  /**
   * The right button names the action and not the state: a followed base shows 取消关注. Without a
   * record it has no title.
   */
  protected bar(): NavigatorBarProps {
    const { corp } = this.state;
    return {
      title: '详情',
      rightItemTitle: corp ? (corp.isFollow ? '取消关注' : '关注') : undefined,
      rightItemFunc: this.follow,
    };
  }

  /**
   * Needs an articleID; createContent draws the link to it under that condition.
   */
  private readonly openMoreQuotes = ({ articleID: id }: CorpInfo): void =>
    this.navigateWithHorizontal('NewsContentPage2', { data: { id, title: '最新购价' } });

  /**
   * The next screen waits for the reply because it is handed the count from it; a reply without
   * one passes undefined.
   */
  private readonly askForPrice = ({ province, city }: CorpInfo): void =>
    this.requests.send<{ count?: number }>('business/addBaseInquiry.do', { province, city }, (reply) =>
      this.navigateWithHorizontal('SteelScrapBasePublishPage2', { count: reply?.count, corpID: this.corpID, city }),
    );

  /**
   * Gives no button unless both province and city are known, as the price inquiry sends both.
   */
  private createFloatingButton(corp: CorpInfo): ReactNode {
    if (!corp.province || !corp.city) return null;
    // The section may come as a number or as text, so it is converted before the comparison: '7'
    // and 7 count as the same. Without a pid the section is scrap steel, which leads to the price
    // button below.
    if (Number(this.params.pid ?? SCRAP_STEEL) === BUILDING_STEEL) {
      const apply = () => this.navigateWithHorizontal('SteelScrapBasePublishPage', { type: MAKER_APPLICATION });
      return <FloatingButton icon="compose" text="申请加入" label="厂商申请" testID="apply" onPress={apply} />;
    }
    const ask = () => this.askForPrice(corp);
    return <FloatingButton icon="chat" text="拍照询价" label="拍照询价" testID="ask-price" onPress={ask} />;
  }

  /**
   * Lays out the record from top to bottom, with the floating button outside the ScrollView so
   * that it does not scroll away. A missing address becomes '', which InfoItem leaves out. The
   * purchase, quote and article parts are for bases alone, and the button for the way needs both a
   * chooser and a spot that spotOf finds.
   */
  protected createContent(corp: CorpInfo, showOnMap?: ShowOnMap): ReactNode {
    const isBase = !this.params.isFromSpot;
    const labels = isBase ? LABELS.base : LABELS.company;
    const address = corp.address ?? '';
    return (
      <View style={styles.fill}>
        <ScrollView scrollEnabled={!this.state.isMovingMap} contentContainerStyle={styles.content}>
          <PhotoPager pics={corp.avatar} />
          {corp.introduction ? <Text style={styles.headline}>{corp.introduction}</Text> : null}
          <Band />
          {corp.credit && corp.creditText ? (
            <ZVTouchableOpacity accessibilityRole="link" style={styles.link} onPress={() => toPelko('bases_credit')}>
              <Text style={styles.credit}>{corp.creditText}</Text>
            </ZVTouchableOpacity>
          ) : null}
          <InfoItem label={labels.name} value={corp.corpName} />
          <Contacts contacts={corp.list} onCall={callCompany} />
          {isBase && <InfoItem label="采购信息" value={corp.buyInfo} />}
          <InfoItem label={labels.sells} value={corp.sellInfo} />
          {isBase && (
            <InfoItem label="最新购价" value={htmlText(corp.quoteText)} isBelow numberOfLines={4} hasDivider={false} />
          )}
          {isBase && corp.articleID ? (
            <ZVTouchableOpacity
              accessibilityRole="link"
              style={[styles.link, styles.more]}
              onPress={() => this.openMoreQuotes(corp)}
            >
              <Text style={styles.moreText}>更多报价</Text>
            </ZVTouchableOpacity>
          ) : null}
          <Band />
          <InfoItem label={labels.address} value={address} hasDivider={false} onLongPress={() => copyText(address)} />
          <PlaceMap url={corp.mapURL} onTouch={(isMovingMap) => this.setState({ isMovingMap })} />
          {showOnMap && spotOf(corp) && (
            <ZVTouchableOpacity accessibilityRole="button" style={styles.way} onPress={() => showOnMap(corp)}>
              <Text style={styles.wayText}>导航到这里去</Text>
            </ZVTouchableOpacity>
          )}
        </ScrollView>
        {this.createFloatingButton(corp)}
      </View>
    );
  }
}

/**
 * The bottom padding of 80 lets the last row scroll clear of the floating button.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingBottom: 80 },
  headline: { margin: 15, fontSize: 20, fontWeight: 'bold', color: '#333333' },
  link: { minHeight: 44, paddingHorizontal: 15, justifyContent: 'center' },
  credit: { fontSize: 15, color: 'red', textDecorationLine: 'underline' },
  more: { alignSelf: 'flex-end' },
  moreText: { fontSize: 15, color: '#3675FC' },
  way: {
    minHeight: 44,
    margin: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#E0362C',
  },
  wayText: { fontSize: 16, color: 'white' },
});
