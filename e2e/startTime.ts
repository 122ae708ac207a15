/** A Wednesday morning in China, whenever the tests run: markets are open, and nothing of today ends soon. */
export const START_TIME = '2026-12-16T10:30+08:00';
