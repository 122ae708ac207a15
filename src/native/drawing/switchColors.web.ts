/** In a browser the knob has a colour of its own while the switch is on. */
export const switchColors = {
  trackColor: { true: '#3675FC', false: '#D8DCE4' },
  thumbColor: 'white',
  activeThumbColor: 'white',
};
