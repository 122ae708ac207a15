export type Fix = { latitude: number; longitude: number };

const FIX_TIMEOUT_MS = 10_000;
/** How old a known position may be to count as the present one. */
const FIX_MAX_AGE_MS = 1000;

/** One position; rejects when none is found in time. */
export async function currentFix(highAccuracy: boolean): Promise<Fix> {
  const location = await import('expo-location');
  const known = await location.getLastKnownPositionAsync({ maxAge: FIX_MAX_AGE_MS });
  if (known) return known.coords;
  const accuracy = highAccuracy ? location.Accuracy.High : location.Accuracy.Low;
  const fix = location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false });
  return (await inTime(fix, FIX_TIMEOUT_MS)).coords;
}

function inTime<Result>(work: Promise<Result>, ms: number): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No position was found in time.')), ms);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
