/*
 * Loads one post by the type and id from the route and shows its photos, facts and description,
 * with a star for the favourites. The loaded post is the only state, and the star changes it in
 * place, without another request for the details. From here the user can go on to the company's
 * page, unless the route says that he came from there.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { IconButton } from '@/components/icons/IconButton';
import { PhotoPager } from '@/components/images/PhotoPager';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HtmlBlock } from '@/components/web/HtmlBlock';
import { toggle } from '@/services/account/toggle';
import { cleanTypedHtml } from '@/services/html/cleanHtml';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { getParams } from '@/services/links/navigation';
import type { QuanPostDetail } from '@/services/market/quanPost';
import { afterTransitions } from '@/base/afterTransitions';
import type { ScreenProps } from '@/base/navigationTypes';

import { PostFacts } from './components/PostFacts';

/**
 * Null until the post has arrived; till then neither the star nor the body is drawn.
 */
type State = { post: QuanPostDetail | null };

/** Something offered or looked for in a circle. */
export default class QuanDetailPage extends BasePage<ScreenProps, State> {
  private readonly params = getParams(this);
  /**
   * Any type but 'sell' is shown as a request, in the title as well as in the facts.
   */
  private readonly isSale = this.params.type === 'sell';

  state: State = { post: null };

  protected screenDidMount(): void {
    afterTransitions(() => this.load());
  }

  /**
   * The favourite mark may differ from user to user, so the post is loaded again after a change of
   * user.
   */
  protected userDidChange(shown: () => void): void {
    this.load(shown);
  }

  /**
   * `shown` goes in as the callback of setState and so runs after the new post has been rendered.
   * The reply is tested for being truthy, which null fails and an empty object would pass.
   */
  private load(shown?: () => void): void {
    const { type, id } = this.params;
    this.requests.load<QuanPostDetail>(
      'business/detail.do',
      { type, id },
      (post) => this.setState({ post }, shown),
      { accepts: Boolean },
    );
  }

  /**
   * Gives the shared toggle what it needs for this post: how to tell the present state, which
   * address to call and what to do on success. The star is drawn once the post is there, so its id
   * is known when the fields are put together on a press.
   */
  private readonly toggleFavorite = (): void =>
    toggle(this, {
      // Asked for as a function, so that it reads the state at the time of the call; a missing
      // mark counts as not being a favourite.
      isOn: () => Boolean(this.state.post?.isFavorite),
      // Adding calls business/saveFavorite.do, removing calls business/deleteFavorite.do.
      action: (isWanted) => `business/${isWanted ? 'save' : 'delete'}Favorite.do`,
      fields: { generalID: this.state.post?.id, type: this.params.type },
      question: '是否需要取消收藏?',
      lists: 'favouritesDidUpdateData',
      done: (isFavorite) => {
        // Copies the latest post with the new mark, which recolours the star. A null post stays
        // null instead of turning into an object with nothing but the mark.
        this.setState(({ post }) => ({ post: post && { ...post, isFavorite } }));
        AlertUtils.alertWithMsg('操作成功');
      },
    });

  /**
   * A post without a company leads nowhere. The isFromDetail flag travels on: the shop page passes
   * its own parameters to the details it opens, and those then leave out the shop button, so the
   * two pages do not pile up endlessly.
   */
  private readonly openShop = (): void => {
    const corpID = this.state.post?.corpID;
    if (corpID) this.navigateWithHorizontal('QuanShopPage', { corpID, type: this.params.type, isFromDetail: true });
  };

  render(): ReactNode {
    const { post } = this.state;
    const title = this.isSale ? '供应详情' : '求购详情';
    return (
      <ScreenFrame screen={this} bar={{ title, rightItemView: post && this.renderStar(Boolean(post.isFavorite)) }}>
        {post && this.renderPost(post)}
      </ScreenFrame>
    );
  }

  private renderStar(isFavorite: boolean): ReactNode {
    return (
      <IconButton
        label={isFavorite ? '取消收藏' : '收藏'}
        name="star"
        size={20}
        color={isFavorite ? '#FFD34D' : 'white'}
        filled={isFavorite}
        hitSlop={10}
        onPress={this.toggleFavorite}
      />
    );
  }

  /**
   * The description is HTML and passes through cleanTypedHtml before it is displayed. The button
   * to the shop is drawn whenever isFromDetail is absent, even for a post without a company;
   * openShop deals with that case.
   */
  private renderPost(post: QuanPostDetail): ReactNode {
    return (
      <ScrollView>
        <PhotoPager pics={post.photo} />
        <View style={styles.content}>
          <PostFacts post={post} isSale={this.isSale} />
          <Text style={styles.heading}>描述信息</Text>
          <HtmlBlock html={cleanTypedHtml(post.content)} navigation={this.props.navigation} inert />
          {!this.params.isFromDetail && (
            <ZVTouchableOpacity accessibilityRole="button" style={styles.shop} onPress={this.openShop}>
              <Text style={styles.shopText}>进入企业商铺</Text>
            </ZVTouchableOpacity>
          )}
        </View>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  content: { padding: 15 },
  heading: { marginVertical: 10, fontSize: 18, fontWeight: 'bold', color: colors.text },
  shop: {
    alignSelf: 'center',
    marginVertical: 20,
    paddingHorizontal: 24,
    paddingVertical: 9,
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: 6,
  },
  shopText: { fontSize: 16, color: colors.accent },
});
