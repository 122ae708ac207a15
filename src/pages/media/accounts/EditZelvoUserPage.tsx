import { createRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { FormPage } from '@/components/form/FormPage';
import { SettingRow } from '@/components/form/SettingRow';
import { ValueRow } from '@/components/form/ValueRow';
import { MediaUploader } from '@/components/media/MediaUploader';
import { BasePage } from '@/components/screen/BasePage';
import { AccountPortrait } from '@/components/selfMedia/AccountPortrait';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import type { AuthorProfile } from '@/services/account/authorProfile';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { getParams } from '@/services/links/navigation';
import { AUTHOR_CHANGED, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { isSameCorp, UNDER_REVIEW, type ZelvoAccountRecord, type ZelvoSignProfile } from './account';

const RULES =
  '注意：泽沃号昵称、简介、头像不能包含电话号码和二维码，不能涉及黄色、暴力、不雅等词语。填写的相关词语必须符合国家相关政策法规，否则您的资料将无法通过审核，谢谢您的配合。';

/** Opens a self-media account for the user, or changes how the user's own appears. */
export default class EditZelvoUserPage extends BasePage<ScreenProps, ZelvoSignProfile> {
  private readonly params = getParams(this);
  private readonly uploader = createRef<MediaUploader>();
  private readonly owner = this.getUser()?.corpID;

  state: ZelvoSignProfile = startOf(this.params.data);

  protected screenDidMount(): void {
    this.props.navigation.setSwipeBack(false);
  }

  /** What one user has entered is not for the account of another, who has logged in since. */
  protected userDidChange(shown: () => void): void {
    const user = this.getUser()?.corpID;
    if (user && this.owner && !isSameCorp(user, this.owner)) this.goBack();
    shown();
  }

  private readonly pickAvatar = (): void => {
    const side = globals.__ScreenWidth__;
    this.uploader.current?.addPhoto((avatar) => this.setState({ avatar }), { crop: { width: side, height: side } });
  };

  private readonly editIntroduction = (): void =>
    this.navigateWithHorizontal('InputTextPage', {
      isText: true,
      isNumc: false,
      textHeight: 80,
      bottomText: '请填写您的职务或者职业',
      placeholder: '请简单介绍下',
      title: '简介',
      id: 2,
      text: this.state.introduction,
      callback: (introduction: string) => this.setState({ introduction }),
    });

  private readonly save = (): void => {
    Keyboard.dismiss();
    const { avatar, nickname } = this.state;
    if (!avatar || !nickname) {
      AlertUtils.alertWithMsg(avatar ? '请完善您的昵称' : '请上传头像');
      return;
    }
    const profile = { ...this.state };
    const { zelvoSignID } = this.params.data ?? {};
    this.requests.submit('business/saveOrUpdateZelvoSign.do', profile, () => {
      if (zelvoSignID) events.emit(AUTHOR_CHANGED, { zelvoSignID, ...profile } satisfies AuthorProfile);
      AlertUtils.alertWithMsg('修改成功', '确定', () => {
        this.params.callback?.({ ...profile, status: UNDER_REVIEW });
        this.goBack();
      });
    });
  };

  render() {
    const { avatar, nickname, introduction } = this.state;
    const { isRegister } = this.params;
    const colour = globals.__ZELVO_NUMBER_NAV_NAR_BG_COLOR__;
    const look = { barBGColor: colour, barBorderBottomColor: colour, showBarBorderBottomLine: true };
    const bar = isRegister
      ? { title: '泽沃号', backButtonShow: false, leftItemTitle: '取消', leftItemFunc: () => this.goBack() }
      : { title: '编辑资料' };
    return (
      <FormPage
        screen={this}
        bar={{ ...look, ...bar }}
        isWide
        submitText={isRegister ? '开通' : '保存'}
        onSubmit={this.save}
        style={styles.page}
        submitStyle={styles.submit}
        overlay={<MediaUploader ref={this.uploader} />}
      >
        <View style={styles.rows}>
          <SettingRow text="头像" onPress={this.pickAvatar}>
            <View style={styles.avatar}>
              {avatar ? <AccountPortrait avatar={avatar} size={40} /> : <Text style={styles.hint}>上传头像</Text>}
            </View>
          </SettingRow>
          <View style={styles.row}>
            <Text style={styles.label}>昵称</Text>
            <TextInput
              value={nickname}
              placeholder="请输入昵称"
              placeholderTextColor="#A3A8B3"
              returnKeyType="done"
              clearButtonMode="while-editing"
              style={styles.input}
              onChangeText={(text) => this.setState({ nickname: text })}
            />
          </View>
          <ValueRow label="简介" value={introduction} placeholder="请简单介绍下" onPress={this.editIntroduction} />
        </View>
        <Text style={styles.rules}>{RULES}</Text>
      </FormPage>
    );
  }
}

const startOf = ({ avatar, nickname, introduction }: Partial<ZelvoAccountRecord> = {}): ZelvoSignProfile => ({
  avatar: avatar ?? '',
  nickname: nickname ?? '',
  introduction: introduction ?? '',
});

const styles = StyleSheet.create({
  page: { backgroundColor: colors.page },
  submit: { minHeight: 44, borderRadius: 6, backgroundColor: '#F43530' },
  rows: { marginTop: 10, backgroundColor: colors.surface },
  avatar: { flex: 1, alignItems: 'flex-end', marginRight: 6, paddingVertical: 8 },
  hint: { fontSize: 15, color: '#A3A8B3' },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 17,
    paddingRight: 17,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E4E7ED',
  },
  label: { fontSize: 16, color: '#333333' },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    marginLeft: 12,
    paddingVertical: 0,
    textAlign: 'right',
    fontSize: 15,
    color: '#202020',
    outlineWidth: 0,
  },
  rules: { margin: 17, fontSize: 12, lineHeight: 20, color: '#808080' },
});
