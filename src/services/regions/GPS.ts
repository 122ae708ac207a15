/** Degrees; map services take the latitude first. */
type Point = { lat: number; lon: number };

const PI = 3.141592653589793;
/**
 * Turns degrees into the angle of the BD-09 ripple, which repeats every 360 / 3000 = 0.12 degrees.
 */
const x_pi = (PI * 3000) / 180;

/** The Krasovsky ellipsoid. */
const AXIS = 6378245;
/**
 * Already squared, so delta multiplies it by the squared sine as it is.
 */
const ECCENTRICITY = 0.006693421622965943;

/**
 * Mean radius of a sphere, used for distances only; the datum offsets use the ellipsoid above.
 */
const EARTH_RADIUS = 6371000;
const HALF_CIRCUMFERENCE = 20037508.34;

const { abs, atan, atan2, cos, exp, log, sin, sqrt, tan } = Math;
const radians = (degrees: number) => (degrees * PI) / 180;

/** The part that both offset series share. */
const ripple = (x: number) => ((20 * sin(6 * x * PI) + 20 * sin(2 * x * PI)) * 2) / 3;

/**
 * Converts between the datums of maps in China: WGS-84 of satellites, GCJ-02 that maps there must
 * use, BD-09 of one map maker, and Web Mercator metres.
 */
export const GPS = {
  PI,
  x_pi,

  // The shift in degrees from WGS-84 to GCJ-02. The series give metres around 105° E, 35° N, and
  // the divisors turn them into degrees by the ellipsoid's radius along the meridian and along the
  // parallel. At that centre the shift is 100 metres south and 300 metres east.
  delta(lat: number, lon: number): Point {
    const m = 1 - ECCENTRICITY * sin(radians(lat)) ** 2;
    const s = sqrt(m);
    const dLat = GPS.transformLat(lon - 105, lat - 35);
    const dLon = GPS.transformLon(lon - 105, lat - 35);
    return {
      lat: (dLat * 180) / (((AXIS * (1 - ECCENTRICITY)) / (m * s)) * PI),
      lon: (dLon * 180) / ((AXIS / s) * cos(radians(lat)) * PI),
    };
  },

  /** WGS-84 to GCJ-02. */
  gcj_encrypt(lat: number, lon: number): Point {
    if (GPS.outOfChina(lat, lon)) return { lat, lon };
    const offset = GPS.delta(lat, lon);
    return { lat: lat + offset.lat, lon: lon + offset.lon };
  },

  /** GCJ-02 to WGS-84, within a few metres. */
  gcj_decrypt(lat: number, lon: number): Point {
    // The range check and the offset use the shifted point, as the original isn't known. The
    // offset varies slowly, so the error stays small.
    if (GPS.outOfChina(lat, lon)) return { lat, lon };
    const offset = GPS.delta(lat, lon);
    return { lat: lat - offset.lat, lon: lon - offset.lon };
  },

  /** GCJ-02 to WGS-84 by bisection. */
  gcj_decrypt_exact(lat: number, lon: number): Point {
    // The original must lie within 0.01 degrees on both axes. For Beijing the shift is about
    // 0.0014 and 0.0062.
    const low = { lat: lat - 0.01, lon: lon - 0.01 };
    const high = { lat: lat + 0.01, lon: lon + 0.01 };
    for (let round = 0; ; round++) {
      const middle = { lat: (low.lat + high.lat) / 2, lon: (low.lon + high.lon) / 2 };
      const found = GPS.gcj_encrypt(middle.lat, middle.lon);
      const dLat = found.lat - lat;
      const dLon = found.lon - lon;
      // Halving 0.02 degrees about 25 times brings the window below 1e-9. The limit on rounds ends
      // the search where no point meets the tolerance.
      if ((abs(dLat) < 1e-9 && abs(dLon) < 1e-9) || round > 10000) return middle;
      // A result too far north or east means the middle was too, since the offset changes much
      // less than the coordinate itself. So both axes can be halved in one round.
      (dLat > 0 ? high : low).lat = middle.lat;
      (dLon > 0 ? high : low).lon = middle.lon;
    }
  },

  /** GCJ-02 to BD-09. */
  bd_encrypt(lat: number, lon: number): Point {
    // Treats the point as polar coordinates with lon as x and lat as y, ripples radius and angle
    // slightly, then adds a fixed shift.
    const z = sqrt(lon * lon + lat * lat) + 0.00002 * sin(lat * x_pi);
    const theta = atan2(lat, lon) + 0.000003 * cos(lon * x_pi);
    return { lat: z * sin(theta) + 0.006, lon: z * cos(theta) + 0.0065 };
  },

  /** BD-09 to GCJ-02. */
  bd_decrypt(lat: number, lon: number): Point {
    const x = lon - 0.0065;
    const y = lat - 0.006;
    // The ripples are taken at the BD-09 point instead of the GCJ-02 one, so the way back is close
    // but not exact.
    const z = sqrt(x * x + y * y) - 0.00002 * sin(y * x_pi);
    const theta = atan2(y, x) - 0.000003 * cos(x * x_pi);
    return { lat: z * sin(theta), lon: z * cos(theta) };
  },

  // Despite the field names the result is in metres: lat is the northing, lon the easting. The
  // northing grows without bound towards the poles.
  mercator_encrypt(lat: number, lon: number): Point {
    const y = log(tan(((90 + lat) * PI) / 360)) / (PI / 180);
    return { lat: (y * HALF_CIRCUMFERENCE) / 180, lon: (lon * HALF_CIRCUMFERENCE) / 180 };
  },

  mercator_decrypt(y: number, x: number): Point {
    const lat = (y / HALF_CIRCUMFERENCE) * 180;
    return {
      lat: (180 / PI) * (2 * atan(exp(radians(lat))) - PI / 2),
      lon: (x / HALF_CIRCUMFERENCE) * 180,
    };
  },

  /** Metres between two points. */
  distance(latA: number, lonA: number, latB: number, lonB: number): number {
    const [a, b] = [radians(latA), radians(latB)];
    const c = cos(a) * cos(b) * cos(radians(lonA - lonB)) + sin(a) * sin(b);
    // Rounding can push the cosine just past 1 for equal points, and acos would then give NaN.
    return EARTH_RADIUS * Math.acos(Math.max(-1, Math.min(1, c)));
  },

  outOfChina(lat: number, lon: number): boolean {
    // A plain rectangle, so places in neighbouring countries, such as Seoul, count as inside and
    // are shifted too.
    return lon < 72.004 || lon > 137.8347 || lat < 0.8293 || lat > 55.8271;
  },

  transformLat(x: number, y: number): number {
    // x and y are degrees from the centre that delta subtracts, and may be negative, hence abs
    // under the root. The result is in metres.
    const plain = -100 + 2 * x + 3 * y + 0.2 * y * y + 0.1 * x * y + 0.2 * sqrt(abs(x));
    const near = ((20 * sin(y * PI) + 40 * sin((y * PI) / 3)) * 2) / 3;
    const far = ((160 * sin((y * PI) / 12) + 320 * sin((y * PI) / 30)) * 2) / 3;
    return plain + ripple(x) + near + far;
  },

  transformLon(x: number, y: number): number {
    const plain = 300 + x + 2 * y + 0.1 * x * x + 0.1 * x * y + 0.1 * sqrt(abs(x));
    const near = ((20 * sin(x * PI) + 40 * sin((x * PI) / 3)) * 2) / 3;
    const far = ((150 * sin((x * PI) / 12) + 300 * sin((x * PI) / 30)) * 2) / 3;
    return plain + ripple(x) + near + far;
  },
};
