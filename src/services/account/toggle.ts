import { askToUndo } from '@/services/alerts/askToUndo';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import type { ReloadFlagName } from '@/services/state/ReloadFlag';
import { globals } from '@/base/globals';

import { userChanges } from './userChanges';
import type { UserWatch } from './UserWatch';
import { whenAllowed } from './whenAllowed';

type Toggle = {
  /**
   * Whether it is on, as the screen shows it; nothing where it no longer shows it, and then nothing is turned.
   * With a value in place of a function, users who had to log in tap again.
   */
  isOn: (() => boolean | undefined) | boolean;
  /**
   * Asks the server whether it is on, where the screen no longer shows it: a list begins anew after a login.
   * Nothing is turned where the server doesn't know it either.
   */
  ask?(answer: (isOn?: boolean) => void): void;
  /** The action that turns it over, and its fields. Some subjects have one action for each direction. */
  action: string | ((isOn: boolean) => string);
  fields: object;
  /** Asked before it is turned off. */
  question?: string;
  /** The button that leaves it on. */
  decline?: string;
  /** The flag that asks screens which list what is on to load again. */
  lists?: ReloadFlagName;
  /** Shows the new state. */
  done(isOn: boolean, text: string): void;
  failed?(error: string): void;
};

/**
 * Turns a follow, a favourite or the like on or off. The server's actions only turn it over, so after a
 * login the screen first loads what the account has, and the tap counts only if that isn't what was wanted:
 *
 *     toggle(this, {
 *       isOn: () => Boolean(this.state.mill?.isFollow),
 *       action: 'index/saveOrdeleteFactory.do',
 *       fields: { id },
 *       question: '是否取消关注此钢厂？',
 *       done: (isFollow) => this.update({ isFollow }),
 *     });
 */
export function toggle(
  screen: { readonly userWatch: UserWatch; readonly requests: ScreenRequests },
  { isOn, ask, action, fields, question, decline, lists, done, failed }: Toggle,
): void {
  const canLearn = typeof isOn === 'function';
  const wanted = !(canLearn ? isOn() : isOn);
  const turn = () => {
    const isNow = canLearn ? isOn() : !wanted;
    if (isNow === undefined && ask) ask(turnFrom);
    else turnFrom(isNow);
  };
  const turnFrom = (isNow?: boolean) => {
    if (isNow !== !wanted) return;
    const turned = (text: string) => {
      if (lists) globals[lists] = true;
      done(wanted, text);
    };
    screen.requests.send<string>(typeof action === 'string' ? action : action(wanted), fields, turned, {
      failed,
      wish: wanted,
      // The session had ended, and with it what the screen knew.
      afterLogin: () => {
        userChanges.tell();
        if (canLearn) screen.userWatch.whenCurrent(turn);
      },
    });
  };
  const gate = { needsLogin: true, right: canLearn || globals.userInfo };
  askToUndo(!wanted && question, () => whenAllowed(gate, () => screen.userWatch.whenCurrent(turn)), decline);
}
