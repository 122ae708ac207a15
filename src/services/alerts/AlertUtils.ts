import { openExternal } from '@/services/links/openExternal';
import { events } from '@/base/events';
import { globals } from '@/base/globals';
import { openAppSettings } from '@/native/device/appSettings';
import { settings } from '@/settings';

export const ALERT_EVENT = 'showAlert';

type Handler = (() => void) | null;

export type AlertRequest = {
  title: string;
  message: string;
  buttons: { text: string; onPress?: Handler }[];
  /** Called when the alert is closed without a button; only an alert that has this can be. */
  onDismiss?: Handler;
  /** Who shows it, if that is someone who could go on for ever: more of theirs are dropped meanwhile. */
  source?: object;
};

const SUPPRESSED = ['无法连接到服务器', '您尚未开通泽沃号'];

const PERMISSION_NAMES: Record<string, string> = {
  storage: '存储',
  photo: '相册',
  camera: '相机',
  microphone: '麦克风',
  location: '位置',
  contacts: '通讯录',
  bluetooth: '蓝牙',
  callPhone: '电话',
  readSms: '短信',
  receiveSms: '短信',
};

/** Web pages and replies can hold anything in the place of a text. */
const isShown = (message: unknown): message is string =>
  Boolean(message) && typeof message !== 'object' && !SUPPRESSED.includes(message as string);

function show(request: Omit<AlertRequest, 'title'>): void {
  events.emit(ALERT_EVENT, { title: globals.__SYS_APP_NAME__, ...request } satisfies AlertRequest);
}

export const AlertUtils = {
  /** Shows an alert, unless the message is empty or one that users are not to see. */
  alertWithMsg(
    message?: string | null,
    text1 = '确定',
    onPress1?: Handler,
    text2?: string | null,
    onPress2?: Handler,
  ): void {
    AlertUtils.alertWithMsgTwo(message, text1, onPress1, text2, onPress2);
  },

  alertWithMsgTwo(
    message?: string | null,
    text1 = '确定',
    onPress1?: Handler,
    text2?: string | null,
    onPress2?: Handler,
    onDismiss?: Handler,
  ): void {
    if (!isShown(message)) return;
    const buttons = [{ text: text1, onPress: onPress1 }];
    if (text2) buttons.push({ text: text2, onPress: onPress2 });
    show({ message, buttons, onDismiss });
  },

  /** What a web page says. A page has one alert at a time, as a hostile one could pile them up. */
  alertFromPage(page: object, message: unknown): void {
    if (isShown(message)) show({ message, buttons: [{ text: '确定' }], source: page });
  },

  /** An alert under a title of its own. */
  alertWithTitle(title: string, message: string, buttons: AlertRequest['buttons']): void {
    events.emit(ALERT_EVENT, { title, message, buttons } satisfies AlertRequest);
  },

  /** Tells that the user refused a permission; on iOS it leads to the system's settings. */
  alertMessageWithPermissions(kind: string): void {
    const name = PERMISSION_NAMES[kind] ?? kind;
    if (globals.__IS_ANDROID__) {
      const message = `获取${name}权限失败,请到设置里打开相应权限`;
      show({ message, buttons: [{ text: '确定' }] });
    } else {
      const message = `获取${name}权限失败，请前往设置里面打开应用权限`;
      show({ message, buttons: [{ text: '确定', onPress: openAppSettings }, { text: '取消' }] });
    }
  },

  /** Explains a permission before it is asked for; the continuation runs once, however it is closed. */
  alertTipsWithPermissions(text: string, next: () => void): void {
    AlertUtils.alertWithMsgTwo(text, '确定', next, '', next, next);
  },

  lockAccount(phone?: string | null): void {
    const specialist = globals.userInfo;
    const advice = specialist
      ? `，请联系您的客服专员: ${specialist.name ?? ''}`
      : '，请联系客服';
    show({
      message: `您的账号登录异常${advice}`,
      buttons: [
        { text: '拨打电话', onPress: () => openExternal(`tel:${phone || settings.hotline}`) },
        { text: '取消' },
      ],
    });
  },
};
