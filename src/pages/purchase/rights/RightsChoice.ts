import { UNKNOWN_CHANNEL } from '@/services/account/membershipPrompt';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { Compute } from '@/services/values/Compute';
import { listOf } from '@/services/http/paging';
import { Observed } from '@/services/state/Observed';

export type RightsItem = {
  id: number | string;
  name: string;
  price?: number | null;
  /** Chosen by the server in advance. */
  selected?: boolean | null;
};

export type RightsGroup = {
  id: number | string;
  name: string;
  /** By the year, while nothing of the group is chosen. */
  price?: number | null;
  /** When the first one has the group's own id, it stands for the whole group. */
  children?: RightsItem[] | null;
};

export type RightsNavigation = {
  nav?: RightsGroup[] | null;
  /** Rights that stand outside the groups. */
  otherNav?: RightsItem[] | null;
  roleName?: string | null;
};

type State = {
  /** Members renew what they have and can't change it. */
  isVip: boolean;
  groups: readonly RightsGroup[];
  otherNavs: readonly RightsItem[];
  /** In the order chosen. */
  selectItems: readonly RightsItem[];
  /** The last change added a right. */
  isAdd: boolean;
};

const MEMBER = '已购买';

/** The rights or groups in a reply that can be shown. */
const named = <Item extends { id: unknown; name: string }>(rows: unknown): Item[] =>
  listOf<Item>(rows).filter(({ id, name }) => Boolean(id && name));

/** What a year of a group costs with what is chosen of it; for show only, the server has the price. */
export function groupPrice(group: RightsGroup, selectIds: readonly unknown[]): number {
  const children = group.children ?? [];
  const [first] = children;
  const whole = first && first.id === group.id && selectIds.includes(first.id);
  const chosen = whole ? [first] : children.filter(({ id }) => selectIds.includes(id));
  return Compute.reduceAdd(chosen.map(({ price }) => price)) || (Compute.toNum(group.price) ?? 0);
}

export const CannotDeleteId = () => AlertUtils.alertWithMsg('请至少选择一个频道！');

/** The rights on sale, and those that the user has chosen. */
export class RightsChoice extends Observed<State> {
  constructor(private readonly onChoice: (rightID: string) => void) {
    super({ isVip: false, groups: [], otherNavs: [], selectItems: [], isAdd: false });
  }

  get rightID(): string {
    return this.state.selectItems.map(({ id }) => id).join(',');
  }

  /**
   * Begins with the right that the user lacked, with nothing where that can't be known, and otherwise with the
   * server's choice.
   */
  take({ nav, otherNav, roleName }: RightsNavigation, lacked?: RightsItem['id']): void {
    const groups = named<RightsGroup>(nav).map((group) => ({ ...group, children: named<RightsItem>(group.children) }));
    const otherNavs = named<RightsItem>(otherNav);
    const items = [...groups.flatMap(({ children }) => children), ...otherNavs];
    const isVip = roleName === MEMBER;
    const wanted = isVip ? undefined : items.find(({ id }) => String(id) === String(lacked));
    const isUnknown = !isVip && lacked === UNKNOWN_CHANNEL;
    const usual = isUnknown ? [] : items.filter(({ selected }) => selected === true);
    this.change({ isVip, groups, otherNavs, selectItems: wanted ? [wanted] : usual, isAdd: false });
    if (this.rightID) this.onChoice(this.rightID);
  }

  isChosen({ id }: RightsItem): boolean {
    return this.state.selectItems.some((item) => item.id === id);
  }

  /** Chooses a right, or takes it back; one always stays. */
  readonly toggle = (item: RightsItem): void => {
    const { isVip, selectItems } = this.state;
    if (isVip) return;
    if (!this.isChosen(item)) this.choose([...selectItems, item], true);
    else if (selectItems.length === 1) CannotDeleteId();
    else this.choose(selectItems.filter(({ id }) => id !== item.id), false);
  };

  private choose(selectItems: readonly RightsItem[], isAdd: boolean): void {
    this.change({ selectItems, isAdd });
    this.onChoice(this.rightID);
  }
}
