import type { FanItem } from '../../src/pages/media/feed/components/FansRowView';
import { type Author, authorOfCorp, authors } from '../data/selfMedia';
import { person } from '../data/people';
import { followedAuthors } from '../users/marks';

const OTHERS_FROM = 820_000;

// Some authors of the sample follow one another from the start.
authors.forEach((author, number) =>
  authors.forEach((other, otherNumber) => {
    const follows = author !== other && (number * 7 + otherNumber * 11) % 9 === 0;
    if (follows) followedAuthors.set(author.zelvoSignID, other.corpID, true);
  }),
);

const rowOf = ({ corpID, nickname, avatar, introduction, zelvoSignLevel }: Author): FanItem => ({
  corpID,
  nickname,
  avatar,
  introduction,
  zelvoSignLevel,
});

/** One of the many who read without an account of their own. */
function reader(number: number): FanItem {
  const { name, avatar } = person(number);
  return { corpID: OTHERS_FROM + number, nickname: name, avatar: number % 4 ? avatar : '', introduction: '', zelvoSignLevel: 0 };
}

/** Each is made when its page is asked for: some authors have thousands. */
export function fansOf({ zelvoSignID, oldFans }: Author): (() => FanItem)[] {
  const known = followedAuthors.owners(zelvoSignID).flatMap((corpID) => authorOfCorp(corpID) ?? []);
  return [
    ...known.map((author) => () => rowOf(author)),
    ...Array.from({ length: oldFans }, (_, at) => () => reader(zelvoSignID + at)),
  ];
}

export const followedBy = (corpID: number): FanItem[] =>
  authors.filter(({ zelvoSignID }) => followedAuthors.has(zelvoSignID, corpID)).map(rowOf);
