/*
 * Registers the app's root component with Expo, wrapped in FreeArea so that whatever Root draws
 * lies inside it.
 */
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

import { FreeArea } from '../input/FreeArea';

export function registerRoot(Root: ComponentType): void {
  registerRootComponent(function PhoneRoot() {
    return (
      <FreeArea>
        <Root />
      </FreeArea>
    );
  });
}
