import { createRef } from 'react';
import { StyleSheet } from 'react-native';

import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { isMobileNumber } from '@/services/values/checks';
import type { ScreenProps } from '@/base/navigationTypes';

import { LetterCard, type LetterItem } from './components/LetterCard';
import { LetterForm } from './components/LetterForm';
import { ReplyBox } from './components/ReplyBox';

export type LetterList = { role?: boolean | number; list?: LetterItem[] | null };

type State = {
  mailContent: string;
  /** Nothing until the user types another number than their own. */
  phoneContent?: string;
  replyContent: string;
  /** Whether the user may read and write the general manager's replies. */
  hasRight: boolean;
  currentLetterId: LetterItem['id'] | null;
};

/** Letters to the service's general manager, and the answers. */
export default class SendMailPage extends BasePage<ScreenProps, State> {
  private readonly list = createRef<ListHandle<LetterItem>>();

  state: State = {
    mailContent: '',
    replyContent: '',
    hasRight: false,
    currentLetterId: null,
  };

  private readonly onRefresh = this.requests.pages(
    'generalManager/getList.do',
    () => ({ corpId: this.getUser()?.corpID }),
    ({ role, list }: LetterList) => {
      this.setState({ hasRight: Boolean(role) });
      return list;
    },
  );

  private phone(): string {
    return this.state.phoneContent ?? this.getUser()?.username ?? '';
  }

  private readonly send = (): void => {
    const { mailContent: message } = this.state;
    const sms = this.phone();
    const corpID = this.getUser()?.corpID;
    if (!message) {
      AlertUtils.alertWithMsg('请输入留言内容');
    } else if (!isMobileNumber(sms)) {
      AlertUtils.alertWithMsg('请输入正确的手机号码');
    } else {
      this.requests.submit('generalManager/save.do', { message, sms, corpID }, () => {
        ToastUtils.show('留言成功！');
        this.list.current?.refresh();
      });
    }
  };

  private readonly reply = (): void => {
    const { replyContent: message, currentLetterId: letterId } = this.state;
    this.requests.submit('generalManager/saveReply.do', { message, corpID: this.getUser()?.corpID, letterId }, () => {
      this.closeReply();
      this.list.current?.refresh();
      ToastUtils.show('回复成功！');
    });
  };

  private readonly closeReply = (): void => this.setState({ currentLetterId: null, replyContent: '' });

  render() {
    const { mailContent, replyContent, hasRight, currentLetterId } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: '总经理信箱', showBarBorderBottomLine: true }}>
        <TabPagerView
          autoResetCurrentPage={false}
          barHeight={45}
          tabsBarBgColor="#2963db"
          activeColor="white"
          normalColor="white"
          tabLineWidth={50}
          underlineColor="#fec898"
        >
          <TabPage tabLabel="写信">
            <LetterForm
              letter={mailContent}
              phone={this.phone()}
              onLetter={(text) => this.setState({ mailContent: text })}
              onPhone={(text) => this.setState({ phoneContent: text })}
              onSend={this.send}
            />
          </TabPage>
          <TabPage tabLabel="过往信件">
            <ListView<LetterItem>
              ref={this.list}
              style={styles.list}
              separatorView={() => null}
              onFetch={this.onRefresh}
              renderItem={(letter) => (
                <LetterCard
                  letter={letter}
                  hasRight={hasRight}
                  onReply={() => this.setState({ currentLetterId: letter.id })}
                />
              )}
            />
          </TabPage>
        </TabPagerView>
        <ReplyBox
          isOpen={currentLetterId !== null}
          text={replyContent}
          onChangeText={(text) => this.setState({ replyContent: text })}
          onSend={this.reply}
          onLeave={() => this.setState({ currentLetterId: null })}
          onClose={this.closeReply}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: '#F3F5F9' } });
