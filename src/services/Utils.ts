/** The shared static helpers under one import. */
export { default as dayjs } from 'dayjs';

export { AdUtils } from './AdUtils';
export { AlertUtils } from './AlertUtils';
export { Compute } from './Compute';
export { DBManager } from './DBManager';
export { DeviceInfo } from './DeviceInfo';
export { GPS } from './GPS';
export { HttpUtils } from './http/HttpUtils';
export { ToastUtils } from './ToastUtils';
export { Tools } from './Tools';

/** Looks of the navigator bar; a screen lays one under its own settings. */
export const whiteBar = { barBGColor: 'white', showBarBorderBottomLine: true };
export const grayBar = { barBGColor: '#F5F5F5', showBarBorderBottomLine: false };
