import { modulesIn } from '../disposalIndex';
import { olderModulesIn, promotionsIn, withoutRepeats } from './olderIndex';

test('both homes keep their icons and ads in one place, and neither draws those of the other', () => {
  const older = [{ name: '供应', url: 'zc_sell', logo: 'a.jpg' }];
  const newer = [{ pName: '供应', pURL: 'zc_sell', pLogo: 'a.jpg' }];
  expect([olderModulesIn(older), modulesIn(newer)]).toEqual([newer, newer]);
  expect([olderModulesIn(newer), modulesIn(older), olderModulesIn(null)]).toEqual([null, null, null]);
  const page = [{ imgUrl: 'a.jpg' }];
  expect(promotionsIn([[null, ...page], [], [null], { imgUrl: ['b.jpg'] }, null])).toEqual([page]);
});

test('a listing that comes twice keeps its first place', () => {
  expect(withoutRepeats([{ id: 1, at: 0 }, { id: 2, at: 1 }, { id: 1, at: 2 }])).toEqual([{ id: 1, at: 0 }, { id: 2, at: 1 }]);
});
