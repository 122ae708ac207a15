import { NativeModules } from 'react-native';

export type UpdaterOptions = {
  updateUrl?: string;
  versionName: string;
  updateContent: string;
  size?: number | string;
  /** The user asked for the check. */
  forceDialog: boolean;
  update: boolean;
  /** The user cannot go on without it. */
  forced: boolean;
  ignore: false;
  hideProgressBar: false;
  /** A package with another digest is not installed. */
  md5: string;
};

/**
 * Has the Android app offer, download, check and install a package. Answers false where the phone
 * has no such updater.
 */
export function offerPackage(options: UpdaterOptions): boolean {
  const { RNUpdater } = NativeModules;
  RNUpdater?.checkUpdate(options);
  return Boolean(RNUpdater);
}
