import { recordCall } from '../calls';
import type { FaceOrder } from './FaceVerify';

export type { FaceOrder } from './FaceVerify';

/** In a browser every face is the right one. */
export const FaceVerify = {
  async toFaceVerify(order: FaceOrder, configuration: string): Promise<void> {
    recordCall('FaceVerify', 'toFaceVerify', order, configuration);
  },
};
