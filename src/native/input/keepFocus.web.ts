/**
 * Cancels the default of pressing the mouse, which would move the focus.
 */
export const keepFocus: object = {
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};
