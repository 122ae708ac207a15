/**
 * Leaves animations to the script's thread, as a browser has no native driver.
 */
export const nativeDriver = false;
