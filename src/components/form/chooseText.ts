import type { BasePage } from '@/components/screen/BasePage';

type Choice = {
  title: string;
  texts: readonly string[];
  /** The one that is chosen now. */
  chosen?: string | null;
  take(index: number): void;
};

/** Lets the user choose one of some texts on a screen of its own. */
export function chooseText(screen: BasePage<any, any>, { title, texts, chosen, take }: Choice): void {
  const callback = (_text: string, _id: unknown, index: number) => take(index);
  screen.navigateWithHorizontal('ListViewPage', { title, array: [...texts], index: texts.indexOf(chosen ?? ''), callback });
}
