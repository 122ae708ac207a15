/**
 * Tells animations to run in the script's own thread, where no native driver takes them over.
 */
export const nativeDriver = false;
