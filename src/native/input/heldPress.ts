/**
 * Keeps the press that is under way from counting for what appears under the finger meanwhile, such
 * as an alert after a long press. On phones a press belongs to the view that it began on anyway.
 */
export function ignoreHeldPress(): void {}
