/** The shared static helpers under one import. */
export { default as dayjs } from 'dayjs';

export { AdUtils } from './ads/AdUtils';
export { AlertUtils } from './alerts/AlertUtils';
export { Compute } from './values/Compute';
export { DBManager } from './storage/DBManager';
export { DeviceInfo } from './device/DeviceInfo';
export { GPS } from './regions/GPS';
export { HttpUtils } from './http/HttpUtils';
export { ToastUtils } from './alerts/ToastUtils';
export { Tools } from './Tools';

/** Looks of the navigator bar; a screen lays one under its own settings. */
export const whiteBar = { barBGColor: 'white', showBarBorderBottomLine: true };
export const grayBar = { barBGColor: '#F5F5F5', showBarBorderBottomLine: false };
