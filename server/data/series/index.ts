/*
 * Joins the catalogue and the arrivals for lookups by id, and passes on what the modules beside it
 * offer.
 */
import { arrivals } from './arrivals';
import { catalogue, type Series } from './catalogue';

export { arrivals } from './arrivals';
export { catalogue, type Series } from './catalogue';
export { latestOf, readingsOf } from './readings';

const byId = new Map([...catalogue, ...arrivals].map((series) => [String(series.id), series]));

/**
 * The name must stand in the catalogue; arrivals are not searched.
 */
export const seriesNamed = (name: string): Series => catalogue.find((series) => series.name === name)!;

export const findSeries = (id: unknown): Series | undefined => byId.get(String(id));
