/*
 * Checks that Chinese signs become initials while Latin letters stay.
 */
import { initialsOf } from './initials';

test('names are found by the first letters of their signs', () => {
  expect(['唐山陡河钢铁', '安阳殷墟岭', '张家港E厂'].map(initialsOf)).toEqual(['TSDHGT', 'AYYXL', 'ZJGEC']);
});
