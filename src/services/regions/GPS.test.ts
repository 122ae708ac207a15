/*
 * Sends Beijing through each pair of conversions and back, with tolerances that fit how exact each
 * inverse is.
 */
import { GPS } from './GPS';

const beijing = [39.9042, 116.4074] as const;

test('conversions move a point in China as maps there do, and undo it', () => {
  const { lat, lon } = GPS.gcj_encrypt(...beijing);
  expect(lat).toBeCloseTo(39.9056, 3);
  expect(lon).toBeCloseTo(116.4136, 3);
  const exact = GPS.gcj_decrypt_exact(lat, lon);
  expect(Math.abs(exact.lat - beijing[0])).toBeLessThan(1e-9);
  expect(Math.abs(exact.lon - beijing[1])).toBeLessThan(1e-9);

  const map = GPS.bd_encrypt(lat, lon);
  const back = GPS.bd_decrypt(map.lat, map.lon);
  expect(Math.abs(back.lat - lat)).toBeLessThan(1e-5);
  expect(Math.abs(back.lon - lon)).toBeLessThan(1e-5);

  const metres = GPS.mercator_encrypt(...beijing);
  expect(GPS.mercator_decrypt(metres.lat, metres.lon).lat).toBeCloseTo(beijing[0], 9);
});

test('points elsewhere stay, and a point is no distance from itself', () => {
  expect(GPS.gcj_encrypt(48.85, 2.35)).toEqual({ lat: 48.85, lon: 2.35 });
  // Near 1 the arc cosine is coarse: a cosine one rounding step too low already makes about 0.09
  // metres.
  expect(GPS.distance(...beijing, ...beijing)).toBeLessThan(0.1);
  // A precision of -1 allows a difference of up to 5, here kilometres.
  expect(GPS.distance(...beijing, 31.2304, 121.4737) / 1000).toBeCloseTo(1067, -1);
});
