import type { Session } from '../http/session';

/** Who has marked what: the accounts behind each followed author or praised article. */
export class Marks<Owner extends number | string = number> {
  private readonly accounts = new Map<string, Set<Owner>>();

  private of(id: unknown): Set<Owner> {
    const key = String(id);
    const known = this.accounts.get(key) ?? new Set<Owner>();
    this.accounts.set(key, known);
    return known;
  }

  has(id: unknown, accountId: Owner | undefined): boolean {
    return accountId !== undefined && this.of(id).has(accountId);
  }

  count(id: unknown): number {
    return this.of(id).size;
  }

  /** Who has marked it, the latest first. */
  owners(id: unknown): Owner[] {
    return [...this.of(id)].reverse();
  }

  set(id: unknown, accountId: Owner, marked: boolean): void {
    if (marked) this.of(id).add(accountId);
    else this.of(id).delete(accountId);
  }

  /** Marks what was not marked, and the other way round. */
  toggle(id: unknown, accountId: Owner): void {
    this.set(id, accountId, !this.has(id, accountId));
  }
}

export const followedAuthors = new Marks();
export const followedMills = new Marks();
export const followedContracts = new Marks<number>();
export const praisedArticles = new Marks();
export const praisedComments = new Marks();
/** Prices that users follow, and those whose changes are sent to their phones. */
export const followedPrices = new Marks();
export const notifiedPrices = new Marks();
/** Companies whose lots users want to hear of, by their names. */
export const monitoredCompanies = new Marks();

export const followedBases = new Marks();

/** What users want to see no more in their feeds and inbox. Visitors count by their phone. */
const removed = new Marks<string>();
const ownerOf = ({ accountId, id }: Session) => String(accountId ?? id);
export const isRemoved = (id: unknown, session: Session) => removed.has(id, ownerOf(session));
export const remove = (id: unknown, session: Session) => removed.set(id, ownerOf(session), true);
