import { windowSize } from '@/native/device/device';

const percent = (share: number) => Math.round((windowSize().width * share) / 100);

const slideWidth = percent(90);

/** The sizes of `BannerCarouselView`. */
export const BannerSliderStyles = {
  sliderWidth: windowSize().width,
  slideWidth,
  slideHeight: (300 * slideWidth) / 640,
  /** A slide with its margins. */
  itemWidth: slideWidth + 2 * percent(0.2),
  entryBorderRadius: 4,
};
