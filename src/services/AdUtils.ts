/*
 * Joins the ad modules into one object; later keys win.
 */
import { adConfig } from './ads/adConfig';
import { clearAdCaches } from './ads/clearAdCaches';
import { startAds } from './ads/startAds';

export const AdUtils = { ...startAds, ...adConfig, clearAdCaches };
