import type { Company } from '../data/companies';
import type { Person } from '../data/people';
import type { Session } from '../http/session';
import { accountOf } from '../users/accounts';
import { mayCallSellers } from './rights';

/** The people of a company whom the user may call. Those of the makers of machines are for members and those on trial. */
export const contactsFor = ({ trade, contacts }: Company, session: Session): readonly Person[] =>
  trade !== 'maker' || mayCallSellers(accountOf(session)) ? contacts : [];
