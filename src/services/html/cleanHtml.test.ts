/*
 * Pins down what three functions make of HTML: `cleanHtml` drops elements, attributes and styles
 * but keeps ordinary article markup, `escapeHtml` turns every sign of markup into text, and
 * `cleanTypedHtml` does either, depending on the tag. Whole strings are compared, so changed
 * quoting or closing of elements fails here too.
 */
import { cleanHtml, cleanTypedHtml, escapeHtml } from './cleanHtml';

// A refused address costs an element only that attribute, and a refused style only its own
// declaration. Addresses have to be judged after decoding, since `&#x09;` is a tab, which browsers
// skip inside a scheme, and `&colon;` is a colon.
test.each([
  ['a script', 'a<script>alert(1)</script>b', 'ab'],
  ['a script that never ends', 'a<script>alert(1)', 'a'],
  ['event handlers', '<img src=x onerror=alert(1)><p ONCLICK="a()">b', '<img src="x"><p>b</p>'],
  ['a script address', '<a href="javascript:alert(1)">x</a>', '<a>x</a>'],
  ['one with a tab in it', '<a href="java&#x09;script:alert(1)">x</a>', '<a>x</a>'],
  ['one with blanks before it', '<a href=" &#1; javascript:alert(1)">x</a>', '<a>x</a>'],
  ['one with its colon spelled out', '<a href="javascript&colon;alert(1)">x</a>', '<a>x</a>'],
  ['addresses of files and other apps', '<a href="intent:x">x</a><img src="file:///a">', '<a>x</a><img>'],
  ['a page as data', '<a href="data:text/html,a">x</a>', '<a>x</a>'],
  ['a drawing that is data', '<img src="data:image/svg+xml;base64,AA==">', '<img>'],
  ['frames and plug-ins', '<iframe srcdoc="<p>">a</iframe><object data=x></object><embed src=x>b', 'b'],
  ['markup hidden in a drawing', '<svg><style><img src=x onerror=a()></style></svg>b', 'b'],
  ['markup hidden in a text field', '<textarea></p><img src=x onerror=a()></textarea>b', 'b'],
  ['markup hidden in an attribute', '<p title="</p><script>">b', '<p title="&lt;/p&gt;&lt;script&gt;">b</p>'],
  ['styles that load or cover', '<p style="color:red;background:url(x);position:fixed">a', '<p style="color:red">a</p>'],
  ['heights measured by the window', '<p style="width:9vw;min-height:100VH;height:calc(1px + 9dvb)">a', '<p style="width:9vw">a</p>'],
  ['an end tag for the page around it', '</div></div>a<div>b', 'a<div>b</div>'],
  ['forms, whose text stays', '<form action=x>a<input><button>b</button></form>', 'ab'],
])('removes %s', (_, dirty, clean) => {
  expect(cleanHtml(dirty)).toBe(clean);
});

// The article is its own expected result, so it must be written as the output is, with quoted
// attributes and `controls=""`. The colon in "t=10:30" begins no scheme.
test('keeps what an article is made of', () => {
  const article =
    '<h2 class="t">废钢</h2><table border="1"><tbody><tr><td colspan="2" style="text-align:center;' +
    'color:rgb(1,2,3)">3&lt;4 &amp; 5</td></tr></tbody></table><a href="http://toPay">购买</a>' +
    '<a href="/quan/a.do?x=1&amp;t=10:30">a</a><a href="tel:021">b</a><a href="#c">c</a>' +
    '<img src="data:image/png;base64,AA==" width="9"><video controls="" src="https://a/b.mp4"></video>';
  expect(cleanHtml(article)).toBe(article);
});

test('keeps the text of a whole page and reads odd breaks as breaks', () => {
  expect(cleanHtml('<html><head><title>t</title><body>a</br>b<img src="c"></img>')).toBe(
    'a<br>b<img src="c">',
  );
  expect(cleanHtml(null)).toBe('');
});

test('escapes texts for elements and attributes alike', () => {
  expect(escapeHtml(`<b title="'">&`)).toBe('&lt;b title=&quot;&#39;&quot;&gt;&amp;');
  expect(escapeHtml(undefined)).toBe('');
});

// To an HTML parser "<S 0.03, Mn>" is a strike-through tag with odd attributes, so the tag name
// alone can't decide what is text. A script typed here is shown as text, where `cleanHtml` drops
// it.
test.each([
  ['Cu<Mn 水分<5% 价格2350', 'Cu&lt;Mn 水分&lt;5% 价格2350'],
  ['P<S 0.03, Mn>1', 'P&lt;S 0.03, Mn&gt;1'],
  ['好货<!--', '好货&lt;!--'],
  ['<script>a()</script>', '&lt;script&gt;a()&lt;/script&gt;'],
  ['<font color="red" onclick=a()>急售<br/>现货', '<font color="red">急售<br>现货</font>'],
])('what a user has typed stays whole, and its simple tags work: %s', (typed, shown) => {
  expect(cleanTypedHtml(typed)).toBe(shown);
});
