import { registerRootComponent } from 'expo';

export const registerRoot = registerRootComponent;
