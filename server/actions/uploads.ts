import { type Actions, Failure } from '../action';
import { storeFile } from '../uploads';

export const uploadActions: Actions = {
  'business/uploadPhoto.do': ({ filedata }: { filedata?: Buffer[] }) => {
    if (!filedata?.length) throw new Failure('请选择要上传的文件');
    return filedata.map(storeFile);
  },
};
