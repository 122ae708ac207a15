import { ReloadFlag } from '@/services/state/ReloadFlag';
import { globals } from '@/base/globals';

/**
 * One screen's view of who its user is and what they have bought, on which rights, follows and
 * notifications in its content depend. A screen looks when it is shown again:
 *
 *     private readonly user = new UserWatch();
 *
 *     protected componentDidFocus(): void {
 *       if (this.user.hasChanged()) this.reload();
 *     }
 */
export class UserWatch {
  private readonly wasBought = new ReloadFlag('vipDidUpdateNavigationData');
  private corpID = globals.userInfo?.corpID;

  /** Whether anything changed since the screen last looked. */
  hasChanged(): boolean {
    const before = this.corpID;
    this.corpID = globals.userInfo?.corpID;
    return this.wasBought.take() || this.corpID !== before;
  }
}
