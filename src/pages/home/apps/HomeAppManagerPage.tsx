/*
 * Shows the user's home screen apps and the remaining ones on two shelves, and lets the user move
 * apps between them. `load` fills the shelves and notes the saved ids; presses in edit mode change
 * the shelves in the state alone, and leaving edit mode sends the ids if they differ from the
 * saved ones. `savedIds` and `owner` are plain fields that steer saving and reloading but draw
 * nothing, so changing them causes no new render.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AdPicture } from '@/components/ads/AdPicture';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { RecordView } from '@/components/status/ErrorBoundary';
import { needUserLogin } from '@/services/account/needUserLogin';
import { firstAdOf } from '@/services/ads/firstAdOf';
import { listOf } from '@/services/http/paging';
import { ActionUtils } from '@/services/links/ActionUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { saveDuvavavUrl } from '@/services/regions/maps';
import { afterTransitions } from '@/base/afterTransitions';
import { __SYS_NOTIFICATION_USER_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { AppSection } from './AppSection';
import { type AppLists, type HomeApp, idsOf, moveApp, type Shelves } from './homeApps';

/**
 * `shelves` is null until a reply has come, and again after a change of account; the page then
 * shows just its frame and title bar.
 */
type State = { shelves: Shelves | null; isEditing: boolean };

const AD_SLOT = 'ISubscribe';

/** All apps of the service, from which users choose those of their home screen. */
export default class HomeAppManagerPage extends BasePage<ScreenProps, State> {
  state: State = { shelves: null, isEditing: false };

  /** The home screen's apps as the server has them. */
  private savedIds = '';
  /** Whose apps they are. */
  private owner = this.getUser()?.corpID;

  protected screenDidMount(): void {
    afterTransitions(() => {
      // The screen may have been left during the transition, and its requests are then closed.
      if (!this.requests.isClosed) this.load();
    });
  }

  /** Saving tells of a change, too, and what is being moved then stays. */
  protected userDidChange(shown: () => void): void {
    // The same account means the shelves still hold, so they are kept with any unsaved moves, and
    // `shown` runs at once.
    if (this.getUser()?.corpID === this.owner) {
      shown();
      return;
    }
    // Emptied before the request, so that the former account's apps can neither be seen nor edited
    // while the new ones load.
    this.setState({ shelves: null, isEditing: false });
    this.load(shown);
  }

  private load(shown?: () => void): void {
    this.owner = this.getUser()?.corpID;
    const show = (reply: AppLists) => {
      saveDuvavavUrl(reply);
      const home = listOf<HomeApp>(reply.mySubscribeids);
      this.savedIds = idsOf(home);
      // `shown` is passed as the callback of `setState`, so it runs after the new shelves have
      // been rendered.
      this.setState({ shelves: { home, others: listOf(reply.otherSubscribeids) } }, shown);
    };
    this.requests.load('business/queryPSubscription.do', null, show, { accepts: Boolean });
  }

  private readonly switchEditing = (): void => {
    const { shelves, isEditing } = this.state;
    // The order counts: with '3,7' saved, taking 7 off and putting it back gives '3,7' and sends
    // nothing, but doing so with 3 gives '7,3' and is saved.
    const ids = isEditing && shelves ? idsOf(shelves.home) : this.savedIds;
    if (ids !== this.savedIds) {
      // What a visitor has chosen would take the place of the account's own apps.
      if (!this.getUser()) {
        // Returning here skips the switch below, so edit mode and the visitor's choice stay as
        // they are.
        needUserLogin(this.props.navigation);
        return;
      }
      this.save(ids);
    }
    // Edit mode ends without waiting for the server; a failed save turns it on again.
    this.setState({ isEditing: !isEditing });
  };

  private save(ids: string): void {
    // Kept from the moment of sending, since `owner` may be another account by the time the
    // request fails.
    const user = this.owner;
    const tellOthers = () => events.emit(__SYS_NOTIFICATION_USER_UPDATE__);
    this.requests.send<string | null>(
      'business/savePSubscribe.do',
      ids,
      (text) => {
        // Set on success alone: after a failure the ids still differ from the saved ones, which is
        // what makes the next attempt send them.
        this.savedIds = ids;
        if (text) ToastUtils.show(text);
        tellOthers();
      },
      {
        failed: () => {
          tellOthers();
          // So that "完成" tries again.
          if (this.isSelf(user)) this.setState({ isEditing: true });
        },
      },
    );
  }

  /**
   * `moveApp` finds the app by object identity, so it must be the very object from `shelves`, not
   * a copy with the same id.
   */
  private readonly pressApp = (app: HomeApp): void => {
    const { shelves, isEditing } = this.state;
    if (!isEditing) ActionUtils.intentAction(this, app.url);
    else if (shelves) this.setState({ shelves: moveApp(shelves, app) });
  };

  render(): ReactNode {
    const { shelves, isEditing } = this.state;
    const ad = firstAdOf(AD_SLOT);
    const width = globals.__ScreenWidth__;
    const look = { isEditing, onPress: this.pressApp };
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '全部应用', rightItemTitle: isEditing ? '完成' : '编辑', rightItemFunc: this.switchEditing }}
      >
        {shelves && (
          <ScrollView style={styles.page}>
            <RecordView
              record={ad}
              render={() => <AdPicture ad={ad} screen={this} style={{ width, height: width * 0.3125 }} />}
            />
            <AppSection {...look} title="首页应用" apps={shelves.home} badge="minus" />
            <AppSection {...look} title="其他应用" apps={shelves.others} badge="plus" hasLine />
          </ScrollView>
        )}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
