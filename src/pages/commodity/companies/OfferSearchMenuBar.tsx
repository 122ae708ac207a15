import { SearchWithChoices, type ChoiceSearchSettings } from '@/components/filters/SearchWithChoices';

type Props = ChoiceSearchSettings & { navData: readonly string[] };

/** A search bar with a menu of labels, which finds offers while their name is typed. */
export function OfferSearchMenuBar({ navData, ...props }: Props) {
  return <SearchWithChoices {...props} choices={navData} followsTyping />;
}
