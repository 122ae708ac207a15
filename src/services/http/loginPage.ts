import { navigate } from '@/services/tools/navigation';
import { appStack } from '@/shell/navigation';

import { ResultCode } from './dataServer';
import { serverState } from './serverState';

/** Learns why there was no login: "cancel" when the user left the login page. */
export type LoginFailure = (text: string, code?: number) => void;

type Visitor = { onFail?: LoginFailure | null; onLogin?: (() => void) | null };

/** One opening of the login page, with everyone who waits for its end. */
class LoginVisit {
  private visitors: Visitor[] = [];
  readonly data;

  constructor(code: number) {
    this.data = {
      code,
      failCallback: (text: string, failure?: number) =>
        this.end((visitor) => visitor.onFail?.(text, failure)),
      callback: () => this.end((visitor) => visitor.onLogin?.()),
    };
  }

  join(visitor: Visitor): void {
    this.visitors.push(visitor);
  }

  isOpen(): boolean {
    return appStack.routes().some((route) => route.params?.data === this.data);
  }

  private end(tell: (visitor: Visitor) => void): void {
    if (visit === this) visit = null;
    this.visitors.splice(0).forEach(tell);
  }
}

let visit: LoginVisit | null = null;

/** Opens the login page; while it is open, later callers wait for the same login. */
export function toLoginPage(
  code?: number | null,
  onFail?: LoginFailure | null,
  onLogin?: (() => void) | null,
): void {
  if (visit && !visit.isOpen()) visit.data.failCallback('cancel');
  const { navigation } = serverState;
  if (!navigation) {
    onFail?.('cancel');
    return;
  }
  if (visit) {
    visit.join({ onFail, onLogin });
    return;
  }
  visit = new LoginVisit(code || ResultCode.notLoggedIn);
  visit.join({ onFail, onLogin });
  navigate(navigation, 'UserLoginPage', visit.data, 'forVertical');
}
