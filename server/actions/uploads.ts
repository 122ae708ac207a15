/*
 * Stores the sent files; one that could be kept is enough, and the reply holds one entry for each
 * file in their order.
 */
import { type Actions, Failure, loggedIn } from '../action';
import { storeFile } from '../media/uploads';

export const uploadActions: Actions = {
  'business/uploadPhoto.do': loggedIn(({ filedata }: { filedata?: Buffer[] }) => {
    if (!filedata?.length) throw new Failure('请选择要上传的文件');
    const stored = filedata.map(storeFile);
    if (!stored.some(Boolean)) throw new Failure('只能上传图片或视频');
    return stored;
  }),
};
