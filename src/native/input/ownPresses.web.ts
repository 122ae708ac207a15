/**
 * Keeps the click from bubbling up to pressable views around it.
 */
export const ownPresses: object = {
  onClick: (event: { stopPropagation(): void }) => event.stopPropagation(),
};
