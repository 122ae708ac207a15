import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import SectionPage from '../section/SectionPage';
import SteelResearchPage from './SteelResearchPage';

/** The menu entries whose figures the server spreads over tabs. */
const WITH_TABS: readonly unknown[] = [171, 161];

/** The research figures of a section, on tabs where there are many. */
export default function SteelResearchPage2(props: ScreenProps) {
  const Page = WITH_TABS.includes(getParams({ props }).id) ? SectionPage : SteelResearchPage;
  return <Page {...props} />;
}
