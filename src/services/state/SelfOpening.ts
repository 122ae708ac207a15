/**
 * A list's only row opens by itself; but not once more when the reader comes back from it and the list
 * loads anew.
 */
export class SelfOpening {
  private opened?: string;

  /** The key names what opens; none stands for a list that opens nothing, after which anything may open. */
  take(key: string | undefined, open: () => void): void {
    const isNew = key !== this.opened;
    this.opened = key;
    if (key !== undefined && isNew) open();
  }

  /** Lets the same row open once more, for a reader who asks for it. */
  forget(): void {
    this.opened = undefined;
  }
}
