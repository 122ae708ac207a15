const MOMENT_MS = 500;

/** The link that was followed a moment ago. */
let followed: string | undefined;

/**
 * Whether a link is tapped for the second time within a moment, which is to do nothing. A timer measures the
 * moment, not the clock: a phone that is busy with the first tap learns of both the second one and the time later.
 */
export function isSecondTap(address: string): boolean {
  if (address === followed) return true;
  followed = address;
  const forget = () => {
    if (followed === address) followed = undefined;
  };
  // A web page hands its taps over as messages, and one that has waited as long as the timer comes after it.
  setTimeout(() => setTimeout(forget, 0), MOMENT_MS);
  return false;
}
