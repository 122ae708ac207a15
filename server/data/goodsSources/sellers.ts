import { type Account, sampleAccounts } from '../../users/accounts';
import { companiesIn, type Company, type TradeName } from '../companies';
import { person } from '../people';
import { cities, type Place, placeNamed } from '../places';

/** Who offers goods: a company of the trade, a collector or a user. */
export type Seller = Pick<Company, 'name' | 'shortName' | 'address' | 'contacts' | 'ownerId'> & Place;

const NAMES = ['老周', '大发', '利民', '永兴', '东方', '顺源', '诚信'];

/** One small collector in each city, so that there is something for sale everywhere. */
const collectors = cities.map((place, index): Seller => {
  const shortName = `${place.city}${NAMES[index % NAMES.length]}`;
  const province = place.province === place.city ? '' : place.province;
  return {
    ...place,
    name: `${shortName}废旧物资回收站`,
    shortName,
    address: `${province}${place.city}${place.district}`,
    contacts: [person(600 + index)],
  };
});

/** Companies and collectors in turns. */
export function sellersIn(trade: TradeName): Seller[] {
  const companies: readonly Seller[] = companiesIn(trade);
  return collectors.flatMap((collector, index) => (companies[index] ? [companies[index], collector] : [collector]));
}

/** A user as the seller of goods that lie somewhere. */
export const userAsSeller = ({ id, name, company, sms, avatar }: Account, place: Place, address: string): Seller => ({
  ...place,
  name: company || name,
  shortName: company || name,
  address,
  contacts: [{ name, tel: sms, avatar }],
  ownerId: id,
});

/** The sample member, who has published for some time. */
export const memberAsSeller = userAsSeller(sampleAccounts.member, placeNamed('江阴'), '江苏-无锡-江阴市');
