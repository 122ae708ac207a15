/** Whether animations of position and opacity run outside the script's thread. */
export const nativeDriver = true;
