/** Props for a text field, so that a tap on it is no press on what lies around it; phones see to that themselves. */
export const ownPresses: object = {};
