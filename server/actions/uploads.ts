import { type Actions, Failure, loggedIn } from '../action';
import { storeFile } from '../uploads';

export const uploadActions: Actions = {
  'business/uploadPhoto.do': loggedIn(({ filedata }: { filedata?: Buffer[] }) => {
    if (!filedata?.length) throw new Failure('请选择要上传的文件');
    return filedata.map(storeFile);
  }),
};
