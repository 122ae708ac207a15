/*
 * Makes up a driver's settlement statements out of nothing but a phone number. statementsOf asks
 * statement for 243 deliveries, and each takes its goods, its pass rate and its random draws from
 * the number's last eight digits and its own index. Nothing is stored. Money and weights stay
 * whole numbers until the returned object is put together.
 */
import type { SettlementStatement } from '../../src/pages/market/statements/statement';
import { chance } from './chance';
import { daysAgo } from './calendar';
import { companiesIn } from './companies';

const GOODS = [
  { item: '重废', grades: ['重废A', '重废B'], price: 2680 },
  { item: '中废', grades: ['中废A', '中废B'], price: 2540 },
  { item: '剪切料', grades: ['剪切一级', '剪切二级'], price: 2720 },
  { item: '破碎料', grades: ['破碎料一级', '破碎料二级'], price: 2760 },
];
/**
 * Percent of the weight that is paid at the first grade's price. With seven rates against four
 * goods, a pairing comes back only after 28 deliveries.
 */
const PASSES = [100, 92, 100, 85, 96, 100, 88];
const DAYS = 730;
const DAYS_BETWEEN = 3;

const yards = companiesIn('yard');

/** From hundredths to a decimal number. */
const hundredths = (amount: number) => amount / 100;

/**
 * One delivery; amounts are kept in fen and weights in hundredths of a ton until the end. The payment is
 * what both grades are worth, less all that is deducted.
 */
function statement(sms: string, index: number): SettlementStatement {
  const driver = Number(sms.slice(-8));
  const next = chance(driver + index * 7919);
  // A whole number from 0 to most - 1, as long as next stays below 1. Each call uses up a draw, so
  // moving one call changes the amounts after it.
  const upTo = (most: number) => Math.floor(next() * most);
  const { item, grades, price } = GOODS[(driver + index) % GOODS.length];
  const pass = PASSES[(driver + index) % PASSES.length];

  const net = 2200 + upTo(1200);
  const [impurities, water] = [upTo(60), upTo(30)];
  // The second price hangs on the base price, not on the first one's random surcharge of up to
  // 110.
  const [price1, price2] = [price + upTo(12) * 10, price - 180];
  const weight = net - impurities - water;
  // Hundredths of a ton times yuan per ton gives fen; the division by 100 only undoes the
  // percentage. With weight 2000, pass 92 and prices of 2680 and 2500, that is 2000 * 266560 / 100
  // = 5331200 fen, or 53312 yuan.
  const worth = Math.round((weight * (pass * price1 + (100 - pass) * price2)) / 100);
  // The keys are spread into the statement below, so they have to be its field names. Whatever is
  // added here is also deducted from the payment.
  const fees = {
    processcost: upTo(5) * 4000,
    fine: index % 6 === 0 ? 20000 : 0,
    freight: 30000 + upTo(20) * 1250,
    otherfee: upTo(3) * 1530,
    down: index % 5 === 0 ? 1_000_000 : 0,
    earnest: index % 9 === 0 ? 200_000 : 0,
  };
  const payment = Object.values(fees).reduce((left, fee) => left - fee, worth);

  // The first delivery was yesterday and is settled today; the last, with index 242, lies 727 days
  // back.
  const days = 1 + index * DAYS_BETWEEN;
  return {
    id: driver * 1000 + index,
    deliverdate: daysAgo(days),
    settledate: daysAgo(days - 1),
    drivercarcode: `苏B${String(10000 + (driver % 89999)).slice(0, 5)}`,
    item,
    pass,
    netweight: hundredths(net),
    deductweight: hundredths(impurities),
    deductwaterweight: hundredths(water),
    ...(Object.fromEntries(Object.entries(fees).map(([name, fee]) => [name, hundredths(fee)])) as typeof fees),
    json: {
      paymentAmount: hundredths(payment).toFixed(2),
      price1,
      price2: pass < 100 ? price2 : null,
      snapshot: {
        supplier: { name: yards[(driver + index) % yards.length].name },
        level1: { code: grades[0] },
        level2: { code: grades[1] },
      },
      remittance: index % 7 === 0 ? null : ['pictures/receipt/1.jpg', 'pictures/receipt/3.jpg', 'pictures/receipt/5.jpg'].slice(0, 1 + (index % 3)),
      weighing: 'pictures/receipt/0.jpg',
    },
  };
}

/** Two years of deliveries by whoever has that phone number, the latest first. Every number belongs to a driver. */
export const statementsOf = (sms: string): SettlementStatement[] =>
  Array.from({ length: Math.floor(DAYS / DAYS_BETWEEN) }, (_, index) => statement(sms, index));
