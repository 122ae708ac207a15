/*
 * Generates the purchase requests of scrap yards once, at load, and fills each with quotes from
 * machines that match its kind and size. Requests go through the kinds in turn, and each full
 * round switches between new and used. Since the request objects are kept, quotes added to one
 * later stay with it.
 */
import { companiesIn, type Company } from '../companies';
import { type Kind, kinds } from './kinds';
import { machines } from './machines';

type Quote = { corpName: string; price: number; sms: string };

/** What a yard wants to buy, with what suppliers ask for it. */
export type PurchaseRequest = {
  id: number;
  buyer: Company;
  kind: Kind;
  isSecondHand: boolean;
  note: string;
  status: string;
  transport: string;
  /**
   * Holds JSON, except that one request in 17 has a text that breaks off and makes `JSON.parse`
   * throw.
   */
  propertyText: string | null;
  /** The newest first; those of users join them. */
  quotes: Quote[];
};

const FIRST_ID = 692_001;
const REQUESTS = 60;
const STATUSES = ['采购中', '采购中', '洽谈中', '已成交'];
const TRANSPORTS = ['送货上门', '自提', '双方协商'];

const buyers = companiesIn('yard');

function request(index: number): PurchaseRequest {
  const kind = kinds[index % kinds.length];
  // Counts the earlier requests for the same kind; odd rounds ask for used machines.
  const turn = Math.floor(index / kinds.length);
  const isSecondHand = turn % 2 === 1;
  const size = kind.sizes[turn % kind.sizes.length];
  const turns = turn + index;
  const amount = `${1 + (turns % 3)}台`;
  // The budget is 1.1 times the size's price for a new machine and 0.6 times for a used one, so 30
  // gives 33 or 18. The years of use appear only for used ones.
  const wanted = {
    [kind.measure]: size.size,
    采购数量: amount,
    预算: `${Math.round(size.price * (isSecondHand ? 6 : 11)) / 10}万元以内`,
    ...(isSecondHand && { 使用年限: `${2 + (turns % 4)}年以内` }),
    交货时间: ['一个月内', '两个月内', '面议'][turns % 3],
  };
  // Sizes are compared as objects, which works because machines take theirs from the same `kinds`.
  // At most four suppliers quote, and none do when `turns` divides by five. For used machines they
  // ask half, to the nearest thousand.
  const suppliers = machines.filter((machine) => machine.kind === kind && machine.size === size).slice(0, turns % 5);
  return {
    id: FIRST_ID + index,
    buyer: buyers[(index * 7) % buyers.length],
    kind,
    isSecondHand,
    note: `${isSecondHand ? '求购二手' : '采购'}${size.size}${kind.name}${amount}`,
    status: STATUSES[turns % STATUSES.length],
    transport: TRANSPORTS[turns % TRANSPORTS.length],
    propertyText: index % 17 === 5 ? '{"预算":' : JSON.stringify(wanted),
    quotes: suppliers.map(({ maker, price: asked }) => ({
      corpName: maker.name,
      price: isSecondHand ? Math.round(asked / 2000) * 1000 : asked,
      sms: maker.contacts[0].tel,
    })),
  };
}

/** Ten requests for each kind of machine, half of them for used ones. */
export const purchaseRequests: readonly PurchaseRequest[] = Array.from({ length: REQUESTS }, (_, index) => request(index));

export const findPurchaseRequest = (id: unknown) => purchaseRequests.find((one) => String(one.id) === String(id));
