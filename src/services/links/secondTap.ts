import { appStack } from '@/base/navigation';

const MOMENT_MS = 500;

/** The link that was followed a moment ago, and the screen that showed then. */
let followed: { address: string; screen?: string } | undefined;

/** Whether a link has led to another screen a moment ago. */
export const linkHasLedAway = (): boolean => followed !== undefined && followed.screen !== appStack.shown();

/**
 * Notes a tap on a link. Answers true when it is to do nothing: the same link was tapped a moment ago, or another one
 * has led away since. A timer measures the moment, not the clock: a phone that is busy with the first tap learns of
 * both the second one and the time later.
 */
export function takeSecondTap(address: string): boolean {
  if (address === followed?.address || linkHasLedAway()) return true;
  const link = { address, screen: appStack.shown() };
  followed = link;
  const forget = () => {
    if (followed === link) followed = undefined;
  };
  // A web page hands its taps over as messages, and one that has waited as long as the timer comes after it.
  setTimeout(() => setTimeout(forget, 0), MOMENT_MS);
  return false;
}
