import type { MillCard } from '../../src/pages/commodity/companies/IronFactoryPricePage';
import { accountOf } from '../accounts';
import type { Actions } from '../action';
import { mills } from '../data/mills';
import { isMember } from '../rights';
import { found } from '../search';
import { isWithin } from './regions';

export const millDirectoryActions: Actions = {
  /** The mills of a section, whole; their prices are for members. */
  'index/queryFactory.do': ({ keyword, province }, session): MillCard[] =>
    found(mills, ({ name, province: own }) => [name, own], keyword)
      .filter((mill) => isWithin(mill, province, null))
      .map(({ id, name, province: own, city, logo }) => ({
        id,
        name,
        province: own,
        city,
        logo,
        isFollow: false,
        role: isMember(accountOf(session)),
      })),
};
