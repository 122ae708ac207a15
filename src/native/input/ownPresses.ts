/** Props for a view that deals with its taps, so that they are no presses on what lies around it; phones see to that themselves. */
export const ownPresses: object = {};
