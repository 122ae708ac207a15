/*
 * Builds the library of disposal companies once, when the module loads. Factories and auction
 * houses come first with their own ids and a full registration, and generated companies fill the
 * list up to its fixed size. Names, regions and figures are worked out from a company's index, so
 * changing a list or a factor shifts many entries at once. Two maps then serve look-ups by id and
 * by name. Lots are tied to a company by name alone, so names have to be unique.
 */
import type { CompanyRegistration } from '../../src/pages/disposal/companies/company';
import { provinceAndCities } from '../../src/services/regions/provinceAndCity';
import { initialsOf } from './initials';
import { findCity } from './cities';
import { type Lot, lots } from './lots';
import { auctionHouses, factories, type Factory } from './lots/factories';
import { person, type Person } from './people';

/** A company of the disposal board's library. */
export type DisposalCompany = {
  id: number;
  name: string;
  /** What its name begins with as it is spoken; none for a number or a sign. */
  letter: string;
  province: string;
  city: string;
  openStatus: string;
  /** Only those that have sold something are known this well. */
  registration?: CompanyRegistration;
  contacts: Person[];
};

/**
 * This total includes the sellers, so more factories mean fewer generated companies.
 */
const COUNT = 2000;
const FIRST_ID = 690_001;

const ONE = '鑫宏瑞恒盛泰嘉德安永福昌隆兴华中天海金银铜远大东南西北爱欧诺凯博';
const OTHER = '达源丰顺通利成业辉伟强力诚信合和润泽康宁发展联邦创新科锐峰';
const ENDINGS = ['再生资源有限公司', '金属制品有限公司', '设备有限公司', '物资回收有限公司', '机械有限公司', '贸易有限公司'];
const STATUSES = ['存续', '在营', '开业', '存续', '在册', '存续', '注销', '迁出', '存续', '吊销'];

/** Names that lists must be able to show. */
const ODD_NAMES = [
  '犇羴鱻金属回收有限公司',
  '㵘㙓废旧物资经营部',
  '𠮷𨱔有色金属有限公司',
  '3号仓库设备租赁部',
  '（集体）红旗拆船厂',
  '新疆维吾尔自治区巴音郭楞蒙古自治州库尔勒经济技术开发区循环经济产业园报废机动车回收拆解与再生资源综合利用示范基地有限责任公司第二分公司',
];

/**
 * Where a province lists several cities, the first entry is left out; one with a single entry or
 * none stands as its own city.
 */
const regions = provinceAndCities.flatMap(({ province, cities }) =>
  (cities.length > 1 ? cities.slice(1) : [province]).map((city) => ({ province, city })),
);

/** Cities have readings of their own: "重庆" is found under C. */
function letterOf(name: string): string {
  // The city is tried first because a character's usual reading may differ from its reading in a
  // city's name.
  const letter = findCity(name.slice(0, 2))?.letter ?? initialsOf(name.slice(0, 1));
  // Anything but a single capital, such as a digit or a bracket, becomes the empty letter.
  return /^[A-Z]$/.test(letter) ? letter : '';
}

/**
 * Days stay within 1 to 28, so the date exists in any month: index 5 gives the 8th of June.
 */
const day = (index: number, year: number) =>
  `${year}-${String(1 + (index % 12)).padStart(2, '0')}-${String(1 + ((index * 7) % 28)).padStart(2, '0')}`;

function registrationOf({ name, shortName, province, city, district, industry, contacts }: Factory, index: number): CompanyRegistration {
  // Runs from 200 to 9100 in steps of 100; index 3 gives 111 % 90 = 21 and so 2300, of which 1840
  // is paid in.
  const capital = 200 + ((index * 37) % 90) * 100;
  // Has twelve digits, of which the first six go into the unified code. With the prefix, the eight
  // digits of `organisation` and two closing characters, that code is 18 long.
  const number = String(320_200_000_000 + index * 7_919);
  const organisation = String(71_000_000 + index * 4_637);
  const since = 1996 + (index % 24);
  // Where province and city have the same name, the address has it only once.
  const place = province === city ? city : province + city;
  return {
    formerName: index % 4 === 1 ? `${shortName}物资有限公司` : '',
    unifiedCode: `91${number.slice(0, 6)}${organisation}${index % 10}X`,
    legalPerson: contacts[0].name,
    openStatus: '存续',
    startDate: day(index, since),
    province,
    city: province === city ? '' : city,
    regCapital: `${capital}万元人民币`,
    paidInCapital: `${Math.round(capital * 0.8)}万元人民币`,
    entType: index % 3 ? '有限责任公司（自然人投资或控股）' : '有限责任公司（法人独资）',
    industry,
    regCode: number,
    orgNo: `${organisation}-${index % 10}`,
    qualification: index % 5 ? '一般纳税人' : '小规模纳税人',
    openTime: `${day(index, since)}至长期`,
    annualDate: day(index + 3, 2025),
    authority: `${city}市场监督管理局`,
    regAddr: `${place}${district}工业园${1 + ((index * 13) % 200)}号`,
    scope: `${industry}相关产品的生产、销售；设备租赁；废旧物资处置（依法须经批准的项目，经相关部门批准后方可开展经营活动）`,
  };
}

const sellers = [...factories, ...auctionHouses].map((factory, index): DisposalCompany => {
  // The registration takes its legal person from the first contact, so a factory without contacts
  // would stop the module from loading.
  const { id, name, province, city, contacts } = factory;
  return { id, name, letter: letterOf(name), province, city, openStatus: '存续', registration: registrationOf(factory, index), contacts };
});

function other(index: number): DisposalCompany {
  const region = regions[(index * 17) % regions.length];
  // The 32 × 29 characters make 928 pairs before they repeat. As 928 % 6 is 4, a repeated pair
  // gets another of the six endings, which keeps the names apart. Index 40 gives 安源 with the fifth
  // ending.
  const short = ONE[index % ONE.length] + OTHER[Math.floor(index / ONE.length) % OTHER.length];
  const ending = ENDINGS[index % ENDINGS.length];
  // The first six companies take the odd names. After that the city leads every third name and
  // stands in brackets in the others, even if the region itself is left blank below.
  const name = ODD_NAMES[index] ?? (index % 3 ? `${short}（${region.city}）${ending}` : region.city + short + ending);
  // Some are listed without a region or a status.
  const place = index % 40 === 7 ? { province: '', city: '' } : region;
  const openStatus = index % 50 === 9 ? '' : STATUSES[index % STATUSES.length];
  return { ...place, id: FIRST_ID + index, name, letter: letterOf(name), openStatus, contacts: index % 4 ? [person(index)] : [] };
}

/** Those that sell on the board come first. */
export const disposalCompanies: readonly DisposalCompany[] = [
  ...sellers,
  ...Array.from({ length: COUNT - sellers.length }, (_, index) => other(index)),
];

const byId = new Map(disposalCompanies.map((company) => [String(company.id), company]));
/**
 * If two companies had one name, the later would replace the earlier here.
 */
const byName = new Map(disposalCompanies.map((company) => [company.name, company]));

export const findDisposalCompany = (id: unknown) => byId.get(String(id));
export const disposalCompanyNamed = (name: unknown) => byName.get(String(name));

/** What it sells or auctions for others, the newest first. */
export const lotsOf = ({ name }: DisposalCompany): Lot[] =>
  lots.filter(({ owner, agency }) => owner.name === name || agency?.name === name);
