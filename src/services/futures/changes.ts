import { wholeNumber } from './numbers';

/** Chooses by the direction of a change; "--" and other texts have none. */
const byChange =
  <Choice>(rise: Choice, fall: Choice, none: Choice) =>
  (change: unknown): Choice => {
    const amount = wholeNumber(change);
    if (amount > 0) return rise;
    return amount < 0 ? fall : none;
  };

export const getColor = byChange('#F11200', '#00A800', 'gray');
export const getColorBackground = byChange('#ffeeee', '#e6f7e9', '#f1f1f1');
/** The name of an icon. */
export const getArrowName = byChange('arrow-bold-up', 'arrow-bold-down', '');
export const getArrowTxt = byChange('↑', '↓', '');
