import { createRef } from 'react';

import noCollection from '@imgs/default/noCollection.png';
import { EditableListPage } from '@/components/list/editable/EditableListPage';
import { BasePage } from '@/components/screen/BasePage';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ReloadFlag } from '@/services/state/ReloadFlag';

import { SavedRow } from './components/SavedRow';
import { findTarget, isTakenDown, labelOfFavourite, targetOf } from './savedContent';

export type FavoriteItem = {
  favoriteID: number | string;
  /** The favourite thing itself. */
  generalID?: number | string | null;
  favoriteType?: number | null;
  /** 0 for goods that are no longer offered. */
  status?: number | null;
  title?: string | null;
  updateTime?: string | null;
};

/** Everything that the user has marked as a favourite anywhere in the app. */
export default class QuanFavoritePage extends BasePage {
  private readonly list = createRef<EditableListPage<FavoriteItem>>();
  private readonly changed = new ReloadFlag('favouritesDidUpdateData');

  protected componentDidFocus(): void {
    if (this.changed.take()) this.list.current?.reload();
  }

  private readonly open = (item: FavoriteItem, remove: () => void): void => {
    const { generalID: id, title, favoriteType } = item;
    if (isTakenDown(item)) {
      AlertUtils.alertWithMsg('该货源已下架,是否删除', '确定', remove, '下次再说');
    } else if (id) {
      const content = { id, title, favoriteType };
      findTarget(this.requests, content, targetOf(content), (...target) => this.navigateWithHorizontal(...target));
    }
  };

  render() {
    return (
      <EditableListPage<FavoriteItem>
        ref={this.list}
        screen={this}
        title="我的收藏"
        action="business/queryCorpFavorite.do"
        deleteAction="business/deleteFavorites.do"
        idOf={({ favoriteID }) => favoriteID}
        recordName="收藏记录"
        emptyPicture={noCollection}
        onPress={this.open}
        renderRow={(item) =>
          !!item.title && (
            <SavedRow
              title={item.title}
              label={labelOfFavourite(item.favoriteType)}
              time={item.updateTime}
              note={isTakenDown(item) ? '已下架' : undefined}
            />
          )
        }
      />
    );
  }
}
