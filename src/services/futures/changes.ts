/*
 * Picks arrows by a change's direction, and passes on the colour pickers beside them.
 */
import { byChange } from '@/services/values/priceColors';

export { getColor, getColorBackground } from '@/services/values/priceColors';

/** The name of an icon. */
export const getArrowName = byChange('arrow-bold-up', 'arrow-bold-down', '');
export const getArrowTxt = byChange('↑', '↓', '');
