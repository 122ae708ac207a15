import { HttpUtils } from '@/services/http/HttpUtils';

export const ActionUtils = {
  intentAction(_source: unknown, link: string): void {
    HttpUtils.navigate('OnlinePayPage', { type: link });
  },
};
