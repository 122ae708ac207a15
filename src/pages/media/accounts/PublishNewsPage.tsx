import { createRef, type ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { LeaveQuestion } from '@/components/form/LeaveQuestion';
import { chooseText } from '@/components/form/chooseText';
import { Icon } from '@/components/icons/Icon';
import { MediaUploader } from '@/components/media/MediaUploader';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { actionFailed } from '@/services/http/actionFailed';
import { getParams } from '@/services/links/navigation';
import { events, OWN_ARTICLES_CHANGED } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { articleBody, type ArticleChannel, type ArticleSubmission, type Block } from './article';
import { ComposerBar } from './components/ComposerBar';
import { CoverField, coverSize } from './components/CoverField';
import { Entrance } from './components/Entrance';
import { PublishImageBlockView } from './components/PublishImageBlockView';
import { PublishTextBlockView } from './components/PublishTextBlockView';

type State = {
  cover: { url: string; path: string } | null;
  title: string;
  channel: ArticleChannel | null;
  blocks: Block[];
};

const BLOCK_ENTERS_MS = 1500;
const HINT_ENTERS_MS = 1000;
const SCROLL_DELAY_MS = 500;

const newKey = () => `${new Date().toISOString()} ${Math.random()}`;

/** Writes an article: a cover, a title, a channel, and texts and pictures in any order. */
export default class PublishNewsPage extends BasePage<ScreenProps, State> {
  private readonly params = getParams(this);
  private channels: ArticleChannel[] = this.params.array ?? [];
  private hasFreshChannels = false;
  private readonly uploader = createRef<MediaUploader>();
  private readonly scroller = createRef<ScrollView>();
  private readonly leaveQuestion = new LeaveQuestion(this, {
    text: '您的文章还在编辑中,是否需要退出?',
    entered: () => {
      const { cover, title, channel } = this.state;
      const written = this.blocks.filter((block) => block.type === 'image' || block.text !== undefined);
      return [cover, title, channel, written];
    },
  });

  state: State = { cover: null, title: '', channel: null, blocks: [] };

  protected screenDidMount(): void {
    this.own(this.leaveQuestion.start());
  }

  protected ignoreBack(): boolean {
    return this.leaveQuestion.ask();
  }

  /** Those that are part of the article. */
  private get blocks(): Block[] {
    return this.state.blocks.filter(({ isLeaving }) => !isLeaving);
  }

  private readonly cancel = (): void => {
    Keyboard.dismiss();
    this.leaveQuestion.leave();
  };

  private readonly pickCover = (): void =>
    this.uploader.current?.addPhoto((url, { path }) => this.setState({ cover: { url, path } }), {
      crop: coverSize(),
      choseNothing: () => AlertUtils.alertWithMsg('未选中任何图片,请重试！'),
    });

  private add(block: Block): void {
    this.setState(({ blocks }) => ({ blocks: [...blocks, block] }));
    this.after(SCROLL_DELAY_MS, () => this.scroller.current?.scrollToEnd({ animated: true }));
  }

  private readonly addText = (): void => this.add({ key: newKey(), type: 'word' });

  private readonly addPicture = (): void =>
    this.uploader.current?.addPhoto((url, { path, width, height }) =>
      this.add({ key: newKey(), type: 'image', url, path, ratio: width && height ? height / width : 1 }),
    );

  private change(key: string, part: { text?: string; isLeaving?: boolean }): void {
    this.setState(({ blocks }) => ({
      blocks: blocks.map((block) => (block.key === key ? ({ ...block, ...part } as Block) : block)),
    }));
  }

  private delete(block: Block): void {
    const leave = () => this.change(block.key, { isLeaving: true });
    if (block.type === 'word' && !block.text) leave();
    else AlertUtils.alertWithMsg(`确定要删除此${block.type === 'word' ? '段文字' : '张图片'}吗?`, '是的', leave, '取消');
  }

  private remove(key: string): void {
    this.setState(({ blocks }) => ({ blocks: blocks.filter((block) => block.key !== key) }));
  }

  private readonly chooseChannel = (): void => {
    Keyboard.dismiss();
    if (this.hasFreshChannels) {
      this.openChannels();
      return;
    }
    const take = (channels: ArticleChannel[]) => {
      this.channels = channels;
      this.hasFreshChannels = true;
      this.openChannels();
    };
    this.requests.loadList('business/queryChannel2.do', null, take, { keepsContent: true, failed: this.openChannels });
  };

  private readonly openChannels = (): void => {
    const { channels } = this;
    chooseText(this, {
      title: '请选择类别',
      texts: channels.map(({ channelName }) => channelName),
      chosen: this.state.channel?.channelName,
      take: (index) => this.setState({ channel: channels[index] }),
    });
  };

  /** The complete article; without one the user learns what is missing. */
  private submission(): ArticleSubmission | null {
    Keyboard.dismiss();
    const { cover, title, channel } = this.state;
    const missing =
      (!channel && '请选择一个类别') || (!title.trim() && '请输入一个标题') || (!this.blocks.length && '请编辑您要发布的内容');
    if (missing || !channel) {
      AlertUtils.alertWithMsg(missing || '');
      return null;
    }
    return { channelID: channel.channelID, title, content: articleBody(this.blocks), defaultPicUrl: cover?.url ?? null };
  }

  private readonly publish = (asksFirst: boolean): void => {
    const article = this.submission();
    if (!article) return;
    if (asksFirst) AlertUtils.alertWithMsg('确定需要发布吗?', '是的', () => this.send(article), '取消');
    else this.send(article);
  };

  private send(article: ArticleSubmission): void {
    const done = () => {
      events.emit(OWN_ARTICLES_CHANGED);
      AlertUtils.alertWithMsg('发布成功!', '确定', () => {
        this.params.callback?.();
        this.goBack();
      });
    };
    this.requests.submit('business/saveArticle.do', article, done, { failed: actionFailed });
  }

  private readonly preview = (): void => {
    const body = this.submission();
    if (body) this.navigateWithHorizontal('PublishPreviewPage', { body, callback: this.publish });
  };

  private readonly createBlock = (block: Block): ReactNode => (
    <Entrance
      key={block.key}
      way={block.type === 'word' ? 'left' : 'right'}
      duration={BLOCK_ENTERS_MS}
      isLeaving={block.isLeaving}
      onGone={() => this.remove(block.key)}
    >
      {block.type === 'word' ? (
        <PublishTextBlockView
          text={block.text}
          onChangeText={(text) => this.change(block.key, { text })}
          onDelete={() => this.delete(block)}
        />
      ) : (
        <PublishImageBlockView image={block} onDelete={() => this.delete(block)} />
      )}
    </Entrance>
  );

  private createForm(): ReactNode {
    const { cover, title, channel, blocks } = this.state;
    return (
      <>
        <ScrollView
          ref={this.scroller}
          style={styles.form}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={globals.__IS_ANDROID__ ? 'none' : 'on-drag'}
          automaticallyAdjustKeyboardInsets
        >
          <CoverField path={cover?.path} onPick={this.pickCover} />
          <TextInput
            value={title}
            placeholder="请输入一个标题"
            placeholderTextColor={HINT}
            returnKeyType="done"
            clearButtonMode="while-editing"
            style={[styles.line, styles.title]}
            onChangeText={(text) => this.setState({ title: text })}
          />
          <ZVTouchableOpacity accessibilityRole="button" style={[styles.line, styles.channel]} onPress={this.chooseChannel}>
            <Text style={styles.channelLabel}>请选择一个类别</Text>
            <Text numberOfLines={1} style={styles.channelName}>
              {channel?.channelName}
            </Text>
            <Icon name="chevron-right" size={14} color={HINT} />
          </ZVTouchableOpacity>
          <View style={styles.blocks}>{blocks.map(this.createBlock)}</View>
          {!blocks.length && (
            <Entrance way="below" duration={HINT_ENTERS_MS}>
              <Text style={styles.hint}>点击下面的按钮可以添加一段文字或一张图片</Text>
            </Entrance>
          )}
        </ScrollView>
        <ComposerBar onText={this.addText} onPicture={this.addPicture} onPreview={this.preview} />
      </>
    );
  }

  render() {
    const bar = {
      title: '文章',
      backButtonShow: false,
      leftItemTitle: '取消',
      leftItemFunc: this.cancel,
      rightItemTitle: '发布',
      rightItemFunc: () => this.publish(true),
      barBGColor: globals.__ZELVO_NUMBER_NAV_NAR_BG_COLOR__,
    };
    return (
      <ScreenFrame screen={this} bar={bar} overlay={<MediaUploader ref={this.uploader} />}>
        {Boolean(this.params.channelArray) && this.createForm()}
      </ScreenFrame>
    );
  }
}

const HINT = '#A3A8B3';

const styles = StyleSheet.create({
  form: { flex: 1 },
  line: {
    minHeight: 50,
    marginHorizontal: 17,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E4E7ED',
  },
  title: { paddingVertical: 0, fontSize: 16, color: '#202020', outlineWidth: 0 },
  channel: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  channelLabel: { fontSize: 16, color: HINT },
  channelName: { flex: 1, fontSize: 16, textAlign: 'right', color: '#202020' },
  blocks: { paddingTop: 10, paddingHorizontal: 10, overflow: 'hidden' },
  hint: { margin: 17, fontSize: 12, textAlign: 'center', color: '#E8940C' },
});
