export const wheelSnapping = {
  wheel: { scrollSnapType: 'y mandatory', overscrollBehaviorY: 'contain' },
  item: { scrollSnapAlign: 'center' },
};
