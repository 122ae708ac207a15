import { useState } from 'react';

import { getProvinceArr } from '@/services/regions/provinceAndCity';

import { SearchWithChoices, type ChoiceSearchSettings } from './SearchWithChoices';

/** A search bar with a choice of province, which reloads on explicit acts only. */
export function ProvinceSearchBarView(props: ChoiceSearchSettings) {
  const [provinces] = useState(getProvinceArr);
  return <SearchWithChoices {...props} choices={provinces} />;
}
