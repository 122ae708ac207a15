/*
 * Draws the notice of a lot or of an older listing as two pages. lotPages and listingPages bring
 * their different sources into one shape, and noticePages lays that out: the text on the first
 * page, the goods on the second. Tables are dropped from the text.
 */
import { propertiesOf } from '../../src/pages/auction/olderListing';
import type { Lot } from '../data/lots';
import type { OlderListing } from '../data/olderListings';
import { heading, LINE, linesOf, MARGIN, paragraph, sheet, text } from './sheet';

type Notice = {
  /** Who publishes it. */
  owner: string;
  title: string;
  /** HTML. */
  content: string;
  /**
   * One line each on the second page, label and value already joined.
   */
  facts: string[];
};

/** The words of a text, one paragraph each; its table has a page of its own. */
const wordsOf = (content: string) =>
  content
    .replace(/<table[\s\S]*?<\/table>/g, '')
    .split(/<\/(?:p|li)>/)
    .map((part) => part.replace(/<[^<>]*>/g, '').trim())
    .filter(Boolean);

/** A notice and the list of its goods, as drawings. */
function noticePages({ owner, title, content: html, facts }: Notice): string[] {
  const page = (number: number, content: string) =>
    sheet({ sender: '泽沃处置', subject: owner, note: '本项目如有变动，以业主及代理公司的公告为准。', number, content });

  // The top of the next paragraph, moved on inside the map below, so the paragraphs have to be
  // laid out in order. One of three lines moves it by 3 * LINE + 15.
  let y = 280;
  const notice = wordsOf(html).map((words) => {
    const part = paragraph(y, words);
    y += linesOf(words).length * LINE + 15;
    return part;
  });
  // The facts stand 55 apart whatever their length; the third is at 225 + 2 * 55 = 335.
  return [
    page(1, text(MARGIN, 165, 30, title, 'font-weight="bold" fill="#1b2333"') + heading(225, '公告') + notice.join('')),
    page(2, heading(165, '物资明细') + facts.map((fact, row) => paragraph(225 + row * 55, fact)).join('')),
  ];
}

export function lotPages(lot: Lot): string[] {
  const { owner, agency, ware, title, price, deadline, content } = lot;
  const facts = [
    `物资名称：${ware.name}`,
    `数量：${ware.quantity}${ware.unit}`,
    `价格：${price}`,
    `看货地点：${owner.province}${owner.city}${owner.district}`,
    `业主公司：${owner.name}`,
    `代理公司：${agency?.name ?? '无'}`,
    `报名截止：${deadline}`,
  ];
  return noticePages({ owner: owner.name, title, content, facts });
}

/**
 * An older listing may lack its address or its content; empty text stands in, and without content
 * the first page has just its headings.
 */
export const listingPages = (listing: OlderListing): string[] =>
  noticePages({
    owner: listing.tradeAddress ?? '',
    title: listing.title,
    content: listing.content ?? '',
    facts: propertiesOf(listing).map((fact) => fact.join('')),
  });
