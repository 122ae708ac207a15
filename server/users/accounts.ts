import { randomUUID } from 'node:crypto';

import { picture } from '../pictures';
import type { RightKind } from '../memberships/rights';
import type { Session } from '../http/session';

/** The membership levels that the app tells apart. Those on trial see what members see, but may not call everyone. */
export const ON_TRIAL = 0;
export const MEMBER = 1;
export const NO_MEMBER = 9;

export type Account = {
  id: number;
  /** The phone number to log in with. */
  sms: string;
  password: string;
  name: string;
  company: string;
  avatar: string;
  roleID: number;
  /** What the account may see without having bought it; `hasRight` tells both. */
  rights?: readonly RightKind[];
  /** What a trial opens, to look at before it is bought. */
  trial?: readonly RightKind[];
  isYard: 0 | 1;
  /** Writes articles and videos under a name of their own. */
  isAuthor?: boolean;
  /** Answers letters to the service's general manager. */
  answersLetters?: boolean;
  locked?: boolean;
  /** Shown after each login of someone whose rights run out. */
  recharge?: string;
  /** Not asked yet which metals are of interest. */
  isNew?: boolean;
};

/** The customer-service specialist of every account. */
export const specialist = { name: '周晓燕', tel: '13800008888' };

const MEMBERSHIP = ['channel', 'forecast', 'disposal', 'metals'] as const;

/** The accounts to try the app with; another number gets a new one when its owner registers or logs in without a password. */
export const sampleAccounts = {
  member: {
    id: 10001,
    sms: '13800000001',
    password: 'member123',
    name: '陈国强',
    company: '江阴恒通再生资源有限公司',
    avatar: picture('person', 1),
    roleID: MEMBER,
    rights: MEMBERSHIP,
    isYard: 1,
  },
  trial: {
    id: 10002,
    sms: '13800000002',
    password: 'trial123',
    name: '刘敏',
    company: '唐山鑫达废钢加工厂',
    avatar: picture('person', 2),
    roleID: NO_MEMBER,
    isYard: 0,
    recharge: '您的试用期已过，续费后可继续查看全部行情与报告。',
  },
  author: {
    id: 10003,
    sms: '13800000003',
    password: 'author123',
    name: '孙立新',
    company: '废钢老孙工作室',
    avatar: picture('person', 3),
    roleID: MEMBER,
    rights: MEMBERSHIP,
    isYard: 0,
    isAuthor: true,
    answersLetters: true,
  },
  locked: {
    id: 10004,
    sms: '13800000004',
    password: 'locked123',
    name: '赵伟',
    company: '无锡金属回收站',
    avatar: picture('person', 4),
    roleID: NO_MEMBER,
    isYard: 0,
    locked: true,
  },
  newcomer: {
    id: 10005,
    sms: '13800000005',
    password: 'newcomer123',
    name: '吴海燕',
    company: '台州路桥金属回收有限公司',
    avatar: picture('person', 5),
    roleID: ON_TRIAL,
    trial: ['channel'],
    isYard: 0,
  },
} as const satisfies Record<string, Account>;

export type SampleAccount = keyof typeof sampleAccounts;

const accounts = new Map<string, Account>();
for (const account of Object.values(sampleAccounts)) accounts.set(account.sms, account);
let lastId = 20000;

export function findAccount(sms: unknown): Account | undefined {
  return accounts.get(String(sms));
}

function addAccount(account: Omit<Account, 'id' | 'avatar'>): Account {
  const id = ++lastId;
  const added = { ...account, id, avatar: picture('person', id) };
  accounts.set(added.sms, added);
  return added;
}

/** Opens an account for a number that has none, which begins with a trial. Nobody knows its password, so a code lets its owner in. */
export function openAccount(sms: string): Account {
  return addAccount({
    sms,
    password: randomUUID(),
    name: `手机用户${sms.slice(-4)}`,
    company: '',
    roleID: ON_TRIAL,
    trial: ['channel'],
    isYard: 0,
    isNew: true,
  });
}

/** An account of its own for a test, so that tests don't disturb one another. */
export function openTestAccount(like: SampleAccount): Account {
  const sms = `139${String(lastId + 1).padStart(8, '0')}`;
  return addAccount({ ...sampleAccounts[like], sms });
}

const byId = (id: number) => [...accounts.values()].find((account) => account.id === id);

/** The account that is logged in; undefined for a visitor. */
export function accountOf(session: Session): Account | undefined {
  return session.accountId === undefined ? undefined : byId(session.accountId);
}
