import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

import { FreeArea } from './FreeArea';

export function registerRoot(Root: ComponentType): void {
  registerRootComponent(function PhoneRoot() {
    return (
      <FreeArea>
        <Root />
      </FreeArea>
    );
  });
}
