/*
 * Checks the texts and the colour that `futuresFigure` makes of a quote, from plain rises and
 * falls to quotes whose price, opening or settlement is missing or zero. Each row of the table
 * goes through `shown`, which flattens the figure, so one comparison covers all four values.
 */
import { type FuturesQuote, futuresFigure } from './quote';

const RISE = '#F11200';
const FALL = '#00A800';

/** Price, change, percent and colour. */
const shown = (quote: FuturesQuote) => {
  const { price, changes, color } = futuresFigure(quote);
  return [price, ...changes, color];
};

// With a usable settlement, an `open` that is missing, null or 0 becomes the change itself:
// undefined gives "--" twice, null gives "--" and "0%" because Number(null) is 0, and 0 gives "0"
// and "0%".
test.each<[string, FuturesQuote, string[]]>([
  ['risen', { trade: 812.5, prevsettlement: 800, open: 801 }, ['812.5', '12.5', '1.56%', RISE]],
  ['fallen', { last: '790', prev: '800', open: '801' }, ['790', '-10', '-1.25%', FALL]],
  ['at a whole price', { trade: 800, prevsettlement: 799.5, open: 800 }, ['800', '0.5', '0.06%', RISE]],
  ['half a point lower', { trade: 799, prevsettlement: '799.50', open: 800, XiaoShuWei: 1 }, ['799', '-0.5', '-0.06%', FALL]],
  ['unchanged', { trade: 800, prevsettlement: 800, open: 800 }, ['800', '0', '0%', 'gray']],
  ['unknown', {}, ['--', '--', '--', 'gray']],
  ['of no price', { trade: 0, last: 0, prev: 800, open: 800 }, ['0', '--', '--', 'gray']],
  ['not opened', { trade: 812.5, prevsettlement: 800 }, ['812.5', '--', '--', 'gray']],
  ['opened at nothing', { trade: 812.5, prevsettlement: 800, open: null }, ['812.5', '--', '0%', 'gray']],
  ['opened at zero', { trade: 812.5, prevsettlement: 800, open: 0 }, ['812.5', '0', '0%', 'gray']],
  ['without a settlement', { trade: 812.5, prev: null, open: 800 }, ['812.5', '--', '--', 'gray']],
  ['settled at zero', { trade: 812.5, prevsettlement: '0.00', open: 800 }, ['812.5', '--', '--', 'gray']],
  ['rounded', { trade: 812.6, XiaoShuWei: 0 }, ['813', '--', '--', 'gray']],
  ['small', { trade: 0.5 }, ['0.5', '--', '--', 'gray']],
  ['long', { trade: 3.14159 }, ['3.14', '--', '--', 'gray']],
])('a contract that is %s', (_name, quote, texts) => expect(shown(quote)).toEqual(texts));
