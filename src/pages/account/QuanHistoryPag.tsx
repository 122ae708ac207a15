import noBrowse from '@imgs/default/noBrowse.png';
import { EditableListPage } from '@/components/list/editable/EditableListPage';
import { BasePage } from '@/components/screen/BasePage';
import { getParams } from '@/services/links/navigation';

import { SavedRow } from './components/SavedRow';
import { findTarget, labelOf, targetOfVisit } from './savedContent';

export type HistoryItem = {
  favoriteID: number | string;
  /** What was looked at. */
  articleID?: number | string | null;
  favoriteType?: number | null;
  /** What it is; it decides the screen that opens. */
  type?: string | null;
  title?: string | null;
  hitTime?: string | null;
};

/** What the user has looked at. */
export default class QuanHistoryPag extends BasePage {
  private readonly open = ({ articleID: id, title, favoriteType, type }: HistoryItem): void => {
    if (!id) return;
    const content = { id, title, favoriteType };
    findTarget(this.requests, content, targetOfVisit(type, content), (...target) =>
      this.navigateWithHorizontal(...target),
    );
  };

  render() {
    return (
      <EditableListPage<HistoryItem>
        screen={this}
        title="浏览历史"
        action="business/history.do"
        params={() => ({ corpID: this.getUser()?.corpID ?? getParams(this).id })}
        deleteAction="business/deleteFavorites.do"
        idOf={({ favoriteID }) => favoriteID}
        recordName="浏览记录"
        emptyPicture={noBrowse}
        onPress={this.open}
        renderRow={({ title, favoriteType, hitTime }) =>
          !!title && <SavedRow title={title} label={labelOf(favoriteType)} time={hitTime} />
        }
      />
    );
  }
}
