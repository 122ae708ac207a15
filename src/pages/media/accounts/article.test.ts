/*
 * Fixes the exact HTML that composed blocks turn into, odd tags included, and what `cleanHtml`
 * makes of it for readers.
 */
import { cleanHtml } from '@/services/html/cleanHtml';

import { articleBody, type Block } from './article';

/**
 * Called without an argument it stands for a block nobody has typed in. That block and an emptied
 * one both become a `</br>` before the two closing breaks, so three in a row.
 */
const word = (text?: string): Block => ({ key: 'a', type: 'word', text });
const image: Block = { key: 'b', type: 'image', url: 'https://files/1.jpg', path: 'blob:1', ratio: 1 };

test.each<[string, Block[], string]>([
  ['texts and pictures in their order', [word('废钢'), image], "</br><p>废钢</br></br><img src='https://files/1.jpg' width='100%'></img></br></br></p>"],
  ['an empty text', [word()], '</br><p></br></br></br></p>'],
  ['a text that was emptied', [word('')], '</br><p></br></br></br></p>'],
  ['typed markup and lines', [word('<b onclick="x">&\'\n二')], '</br><p>&lt;b onclick=&quot;x&quot;&gt;&amp;&#39;\n二</br></br></p>'],
])('the body of %s', (_name, blocks, body) => expect(articleBody(blocks)).toBe(body));

test('readers see the breaks, and typed markup as it was typed', () => {
  expect(cleanHtml(articleBody([word('<b>粗</b>'), image]))).toBe(
    '<br><p>&lt;b&gt;粗&lt;/b&gt;<br><br><img src="https://files/1.jpg" width="100%"><br><br></p>',
  );
});
