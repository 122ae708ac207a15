import { useState } from 'react';

import { getProvinceArr } from '@/services/regions/provinceAndCity';

import { type ChoiceQuery, ChoiceSearchBar, type ChoiceSearchSettings } from './ChoiceSearchBar';

export type ProvinceQuery = ChoiceQuery;

/** A search bar with a choice of province, which reloads on explicit acts only. */
export function ProvinceSearchBarView(props: ChoiceSearchSettings) {
  const [provinces] = useState(getProvinceArr);
  return <ChoiceSearchBar {...props} choices={provinces} />;
}
