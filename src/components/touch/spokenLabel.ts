import { type TextLike, textOf } from '@/services/values/texts';

/** For `accessibilityLabel`: a server's name can come as a number, and Android takes only texts there. */
export const spokenLabel = (name: TextLike): string | undefined => textOf(name) || undefined;
