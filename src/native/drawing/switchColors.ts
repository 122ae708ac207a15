/** The look of the app's switches. */
export const switchColors = { trackColor: { true: '#3675FC', false: '#D8DCE4' }, thumbColor: 'white' };
