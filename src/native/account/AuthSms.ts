import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform } from 'react-native';

/** The operator's token, "goBack" when the user left the operator's page, or nothing. */
export type ReceivedToken = string | null | undefined;

export type OneTapLogin = {
  onToken(listener: (token: ReceivedToken) => void): () => void;
  /** Shows the operator's page; what comes of it is heard by `onToken`. */
  getLoginToken(timeoutMs: number, agreementUrl: string, privacyUrl: string): void;
  quitAuthActivity(): void;
  /** iOS only: a loading sign over the operator's page. */
  showLoading(text: string): void;
  hideLoading(): void;
};

const EVENT = 'receiveToken';

const native = NativeModules.AuthSms;

/** The mobile operator's login with the phone's own number. A build without it gets no token. */
export const AuthSms: OneTapLogin = {
  onToken(listener) {
    const emitter = Platform.OS === 'ios' && native ? new NativeEventEmitter(native) : DeviceEventEmitter;
    const subscription = emitter.addListener(EVENT, listener);
    return () => subscription.remove();
  },
  getLoginToken(...request) {
    if (native) native.getLoginToken(...request);
    else DeviceEventEmitter.emit(EVENT, '');
  },
  quitAuthActivity: () => native?.quitAuthActivity?.(),
  showLoading: (text) => native?.showLoading?.(text),
  hideLoading: () => native?.hideLoading?.(),
};
