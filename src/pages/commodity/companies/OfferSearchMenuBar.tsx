import { ChoiceSearchBar, type ChoiceSearchSettings } from '@/components/filters/ChoiceSearchBar';

type Props = ChoiceSearchSettings & { navData: readonly string[] };

/** A search bar with a menu of labels, which finds offers while their name is typed. */
export function OfferSearchMenuBar({ navData, ...props }: Props) {
  return <ChoiceSearchBar {...props} choices={navData} followsTyping />;
}
