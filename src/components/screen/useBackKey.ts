import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { PageInFront } from '@/components/tabs/PageInFront';
import { onBackKey } from '@/native/input/backKey';

/** Lets the back key close what lies over a part of its screen, as long as the user can see it. */
export function useBackKey(close: () => void): void {
  const screen = useContext(NavigationContext);
  const isInFront = useContext(PageInFront);
  const press = useEffectEvent(() => {
    if (!isInFront || screen?.isFocused() === false) return false;
    close();
    return true;
  });
  useEffect(() => onBackKey(() => press()), []);
}
