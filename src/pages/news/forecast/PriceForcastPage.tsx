/*
 * Asks the server which prices have a forecast and what role the user has, then shows one pager
 * page for each price. The first showing and a change of user both go through the same load, whose
 * reply sets the targets and the role in one step. Render reads the role to frame the pager with
 * the trial banner and the introduction box, and hands it on to the view of each target.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ChannelPager } from '@/components/tabs/ChannelPager';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { labelledOf } from '@/services/http/paging';
import { ON_TRIAL } from '@/services/account/roles';
import { toShareUrl } from '@/services/sharing/share';
import { settings } from '@/settings';
import type { ScreenProps } from '@/base/navigationTypes';

import { type ForecastNavigation, type ForecastTarget } from './forecast';
import { IntroductionBox } from './IntroductionBox';
import { PriceForcastModelView } from './PriceForcastModelView';

/**
 * The role is undefined until the first reply, so neither the banner nor the box shows while the
 * page still waits.
 */
type State = { targets: readonly ForecastTarget[]; role?: number | null };

/** Price forecasts, one page for each price. */
export default class PriceForcastPage extends BasePage<ScreenProps, State> {
  state: State = { targets: [] };

  protected screenDidMount(): void {
    this.load();
  }

  /** The right to forecasts is the user's. */
  protected userDidChange(shown: () => void): void {
    // The callback travels on to setState, so it runs once the new user's targets are rendered,
    // not when the request starts.
    this.load(shown);
  }

  private load(shown?: () => void): void {
    const show = ({ navigation, roleId }: ForecastNavigation) => {
      const targets = labelledOf<ForecastTarget>(navigation);
      this.setState({ targets, role: roleId }, shown);
      // With no targets the pager would be blank, so the reader is told and the button of the
      // alert leads back. The state is set before this, so targets of an earlier user are gone as
      // well.
      if (!targets.length) AlertUtils.alertWithMsg('当前订阅的品种暂无预测模型!', '确定', () => this.goBack());
    };
    this.requests.load<ForecastNavigation>('priceModel/navigation.do', null, show, {
      // A reply without an array is refused here. An empty array passes, since it is a valid
      // answer that the alert above deals with.
      accepts: (reply) => Array.isArray(reply?.navigation),
    });
  }

  /**
   * An arrow function held in a field keeps its "this" when it is handed to onPress as it is.
   */
  private readonly share = (): void => {
    toShareUrl(
      '抢先预见市场行情，限时免费试用！',
      '泽沃价格预测功能已就位，预测未来价格走势，把握市场先机！',
      `${settings.dataHost}/data/common/priceModelShare.do`,
      settings.shareThumbnail,
      '',
      '',
    );
  };

  private createTrialBanner(): ReactNode {
    return (
      <View style={styles.banner}>
        <Text style={styles.offer}>已赠送您7天免费试用福利，点击‘立即购买’即可长期把握市场先机!</Text>
        <ZVTouchableOpacity
          accessibilityRole="button"
          style={styles.buy}
          onPress={() => this.navigateWithHorizontal('PriceForcastPurchasePage')}
        >
          <Text style={styles.buyText}>立即购买</Text>
        </ZVTouchableOpacity>
      </View>
    );
  }

  render(): ReactNode {
    const { targets, role } = this.state;
    // The banner needs the role alone and shows even with no targets; the introduction box also
    // needs at least one target.
    const isOnTrial = role === ON_TRIAL;
    const shareButton = (
      <ZVTouchableOpacity accessibilityRole="button" style={styles.share} onPress={this.share}>
        <Icon name="share" size={20} color="white" />
        <Text style={styles.shareText}>分享</Text>
      </ZVTouchableOpacity>
    );
    return (
      <ScreenFrame screen={this} bar={{ title: '价格预测', rightItemView: shareButton }}>
        {isOnTrial && this.createTrialBanner()}
        <ChannelPager channels={targets}>
          {(target, ref) => (
            <PriceForcastModelView
              ref={ref as Ref<PriceForcastModelView>}
              showData={target}
              role={role}
              navigation={this.props.navigation}
            />
          )}
        </ChannelPager>
        {isOnTrial && targets.length > 0 && <IntroductionBox />}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  banner: {
    minHeight: 60,
    paddingVertical: 6,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#fff7dd',
  },
  offer: { flex: 1, marginRight: 10, fontSize: 13, lineHeight: 18, color: '#7a5410' },
  buy: {
    minWidth: 80,
    minHeight: 30,
    paddingHorizontal: 10,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f65e19',
  },
  buyText: { fontSize: 14, color: 'white' },
  share: { paddingHorizontal: 8, alignItems: 'center' },
  shareText: { fontSize: 12, color: 'white' },
});
