import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';

import { ActionUtils } from '@/services/links/ActionUtils';
import { globals } from '@/base/globals';

import { AdBannerPager } from './AdBannerPager';
import { AdImagePagerView } from './AdImagePagerView';
import { swiperSizes } from './AdSwiperView';

const ad = { imgUrl: 'https://pictures.example/1.jpg', linkUrl: 'treasure', showTitlebar: true };
const height = () => StyleSheet.flatten(screen.getByTestId('carousel').props.style).height;

beforeEach(() => {
  globals.__ScreenWidth__ = 375;
});

test.each([
  [{}, { width: 375, imageWidth: 355, height: 136.40625 }],
  [{ fromAucttion: true, imageWidth: 375 }, { width: 375, imageWidth: 375, height: 200 }],
  [{ aspectRatio: 0.5, fromAucttion: true }, { width: 375, imageWidth: 355, height: 177.5 }],
  [{ fromCenterAd: true }, { width: expect.closeTo(167.5, 1), imageWidth: expect.closeTo(167.5, 1), height: 100 }],
])('a carousel of pictures with %j', (look, sizes) => {
  expect(swiperSizes(look)).toEqual(sizes);
});

test('a banner takes the shape of its first picture and keeps it', async () => {
  const getSize = jest.spyOn(Image, 'getSizeWithHeaders') as jest.SpyInstance;
  getSize.mockImplementation(async () => ({ width: 640, height: 110 }));
  const sizeCallback = jest.fn();
  const draw = (imgUrl: string) => (
    <AdImagePagerView adData={[{ ...ad, imgUrl }]} marginH={0} adHeight={50} sizeCallback={sizeCallback} />
  );
  const { rerender } = render(draw('a'));
  expect(height()).toBe(50);
  await act(() => new Promise((done) => setTimeout(done, 5)));
  expect(sizeCallback.mock.calls).toEqual([[{ adHeight: 64.453125, adWidth: 375 }]]);
  rerender(draw('b'));
  expect(height()).toBe(64.453125);
  expect(getSize).toHaveBeenCalledTimes(1);
});

test('a picture that cannot be measured changes nothing; an empty entry opens nothing', async () => {
  (jest.spyOn(Image, 'getSizeWithHeaders') as jest.SpyInstance).mockRejectedValue(new Error('no picture'));
  const open = jest.spyOn(ActionUtils, 'intentAction').mockImplementation(() => {});
  const { unmount } = render(<AdImagePagerView adData={[ad, null]} />);
  await act(async () => {});
  expect(height()).toBeCloseTo(0.171875 * 355);
  screen.getAllByRole('imagebutton', { includeHiddenElements: true }).forEach((page) => fireEvent.press(page));
  expect(open.mock.calls.map(([, link, showTitlebar]) => [link, showTitlebar])).toEqual([
    ['treasure', true],
    ['treasure', true],
  ]);
  unmount();
  render(<AdBannerPager adData={[ad]} />);
  expect(height()).toBeCloseTo(0.3125 * 375);
});
