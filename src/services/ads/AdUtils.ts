import { adConfig } from './adConfig';
import { clearAdCaches } from './clearAdCaches';
import { startAds } from './startAds';

export const AdUtils = { ...startAds, ...adConfig, clearAdCaches };
