/*
 * Opens dialogs, prompts, a map chooser and slide puzzles, mostly from plain buttons. The modal
 * boxes are driven by state kept here, whereas the membership prompt and the dislike menu are
 * started by a call from a button's handler. The map chooser instead hands its children the
 * function that opens it.
 */
import { useState } from 'react';
import { Button, ScrollView, StyleSheet, View } from 'react-native';

import { DislikeMenu } from '@/components/dialogs/DislikeMenu';
import { MapChoice } from '@/components/dialogs/MapChoice';
import { ModalBox } from '@/components/dialogs/ModalBox';
import { SlideVerifyView } from '@/components/slideVerify/SlideVerifyView';
import { Text } from '@/components/text/Text';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { offerMembership } from '@/services/account/membershipPrompt';

/**
 * One value for both boxes, so at most one can be open; two booleans would allow both at once.
 */
type Shown = 'sheet' | 'box' | null;

function ModalBoxes() {
  const [shown, setShown] = useState<Shown>(null);
  // A box is open only while shown holds its name, so onClose has to clear the state here for the
  // box to go away. Both boxes share this handler and the same content element.
  const close = () => setShown(null);
  const content = (
    <View style={styles.content}>
      <Text>点击空白处、下滑或按返回键关闭</Text>
    </View>
  );
  return (
    <View style={styles.page}>
      <Button title="底部弹框" onPress={() => setShown('sheet')} />
      <Button title="居中弹框" onPress={() => setShown('box')} />
      <ModalBox open={shown === 'sheet'} onClose={close}>
        {content}
      </ModalBox>
      <ModalBox open={shown === 'box'} onClose={close} position="center" width={280}>
        {content}
      </ModalBox>
    </View>
  );
}

function Puzzles() {
  return (
    <ScrollView contentContainerStyle={styles.puzzles}>
      <SlideVerifyView useDefault displayType="embedded" showRefresh />
      <SlideVerifyView useDefault slideTips="拖动时显示拼图" />
    </ScrollView>
  );
}

/**
 * Each button passes a different mix of options, and several leave out reason, route or data. What
 * offerMembership returns is not used, so nothing on this page changes after a prompt.
 */
function MembershipPrompts() {
  return (
    <View style={styles.page}>
      <Button title="试用期已过" onPress={() => offerMembership({ data: { guessVid: { id: 21 } } })} />
      <Button title="先问下次" onPress={() => offerMembership({ declineFirst: true, transition: 'forVertical' })} />
      <Button title="文章" onPress={() => offerMembership({ reason: 'closedArticle' })} />
      <Button title="处置会员" onPress={() => offerMembership({ reason: 'membersOnly', route: 'AuctionVipPage' })} />
      <Button title="处置客户" onPress={() => offerMembership({ reason: 'customersOnly', route: 'AuctionPurchasePage' })} />
      <Button title="功能" onPress={() => offerMembership({ reason: 'closedFunction', route: 'NewPurchasePage', data: {} })} />
    </View>
  );
}

/** An article that nobody wants. */
const unwanted = { id: 300501, type: 'news', text: '资讯功能使用指南', link: '' };

function DislikeReasons() {
  // The initializer function runs only on the first render, so one ScreenRequests lasts as long as
  // the component. Passing new ScreenRequests() directly would build another on each render and
  // drop it.
  const [requests] = useState(() => new ScreenRequests());
  // Set by the callback given to menuClick and not set back, so the text reads 已移除 until the
  // section is mounted again.
  const [removed, setRemoved] = useState(false);
  return (
    <View style={styles.page}>
      <Button
        title="不喜欢"
        onPress={() => DislikeMenu.menuClick({ requests }, unwanted, () => setRemoved(true))}
      />
      <Text>{removed ? '已移除' : unwanted.text}</Text>
    </View>
  );
}

/**
 * showOnMap can be missing, so the button is disabled until there is a function to call, and the
 * optional call satisfies the type check inside the handler. The coordinates are passed as one
 * string, two numbers with a comma between them.
 */
function MapApps() {
  const place = { qqCoordinate: '31.92,120.28', address: '江苏江阴物流园35号' };
  return (
    <MapChoice tellsFailure>
      {(showOnMap) => (
        <View style={styles.page}>
          <Button title="导航到这里去" disabled={!showOnMap} onPress={() => showOnMap?.(place)} />
        </View>
      )}
    </MapChoice>
  );
}

export const dialogSections = [
  { title: '弹框', View: ModalBoxes },
  { title: '会员提示', View: MembershipPrompts },
  { title: '不喜欢的原因', View: DislikeReasons },
  { title: '选择地图', View: MapApps },
  { title: '滑动拼图', View: Puzzles },
];

const styles = StyleSheet.create({
  page: { flex: 1, gap: 12, padding: 20 },
  content: { height: 180, alignItems: 'center', justifyContent: 'center' },
  puzzles: { alignItems: 'center', gap: 230, paddingVertical: 20 },
});
