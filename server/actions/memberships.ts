import { accountOf } from '../accounts';
import type { Actions } from '../action';
import { channels } from '../data/commodities';
import { channelPrices } from '../data/memberships';
import { hasRight, isMember, roleName } from '../rights';

export const membershipActions: Actions = {
  // Members have their own channels and can add others; everyone else has the whole choice.
  'index/navigation.do': (_body, session) => {
    const account = accountOf(session);
    const isOwn = ({ id }: { id: number }) => !isMember(account) || hasRight(account, 'channel', id);
    const items = (own: boolean) =>
      channels.filter((channel) => isOwn(channel) === own).map(({ id, name }) => ({ id, text: name }));
    return { showData: items(true), moreData: items(false), roleName: roleName(account) };
  },

  'corp/queryZelvoPayMoney.do': ({ rightID }) => channelPrices(rightID),
};
