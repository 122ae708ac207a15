import { NativeModules } from 'react-native';

/** An order for a check, as the verification service has prepared it. */
export type FaceOrder = {
  faceId: string;
  agreementNo: string;
  openApiAppId: string;
  openApiAppVersion: string;
  openApiNonce: string;
  openApiUserId: string;
  openApiSign: string;
};

type FaceCheck = {
  /** Resolves once the check has ended; whether the face was the right one is for the server to say. */
  toFaceVerify(order: FaceOrder, configuration: string): Promise<unknown>;
};

const missing: FaceCheck = {
  toFaceVerify: () => Promise.reject(new Error('当前版本不支持人脸识别')),
};

/** Compares the user's face with that of an identity card. */
export const FaceVerify: FaceCheck = NativeModules.FaceVerify ?? missing;
