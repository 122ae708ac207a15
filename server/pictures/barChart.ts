import { historyOf } from '../data/prices';
import { findQuotedPrice } from '../data/quotedPrices';

const COUNT = 12;
/** How high the lowest of the values stands, and by how much the highest rises above it. */
const [LOWEST, RANGE] = [0.3, 0.6];

/** The last values of the price with that number as small bars; none where there is no such price. */
export function barChart(width: number, height: number, number: number): string {
  const quoted = findQuotedPrice(number);
  const values = quoted ? historyOf(quoted.item).slice(0, COUNT).reverse().map(({ price }) => price) : [];
  const lowest = Math.min(...values);
  const range = Math.max(...values) - lowest || 1;
  const room = width / COUNT;
  return `<rect width="${width}" height="${height}" fill="white"/>${values
    .map((value, place) => {
      const size = height * (LOWEST + (RANGE * (value - lowest)) / range);
      return `<rect x="${place * room + 3}" y="${height - size}" width="${room - 6}" height="${size}" fill="#8FB4FE"/>`;
    })
    .join('')}`;
}
