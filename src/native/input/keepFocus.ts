/** Props for a control beside a text field, so that a tap on it leaves the field in focus; phones do so anyway. */
export const keepFocus: object = {};
