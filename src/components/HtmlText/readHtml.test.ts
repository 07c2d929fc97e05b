/*
 * Runs `readHtml` on small pieces of HTML and compares the blocks, written as short strings, with
 * the expected ones. The cases cover blanks, nested lists, table cells, entities, hidden parts and
 * stray closing tags.
 */
import { type Block, readHtml } from './readHtml';

/** Writes a block as text: indented by its depth, with its marker, *bold* and _italic_. */
const written = ({ spans, marker, depth }: Block) => {
  const text = spans.map(({ text, bold, italic }) => {
    const slanted = italic ? `_${text}_` : text;
    return bold ? `*${slanted}*` : slanted;
  });
  // A nested bullet gets one ">" for each list around it, as in ">>•". A block without a marker
  // shows no depth, even inside a list.
  return `${marker ? `${'>'.repeat(depth)}${marker} ` : ''}${text.join('')}`;
};

test.each([
  ['Só texto', ['Só texto']],
  ['', []],
  [
    '<p>Um\n  texto <b>forte <i>e</i></b></p>\n<p> </p><p>Outro</p>',
    ['Um texto *forte **_e_*', 'Outro'],
  ],
  ['<h2 class="a>b">T&iacute;tulo</h2>Linha<br/>nova', ['*Título*', 'Linha\nnova']],
  [
    '<ol><li>Um<ul><li><p>Dentro</p></li></ul></li><li>Dois</li></ol><p>Fora</p>',
    ['>1. Um', '>>• Dentro', '>2. Dois', 'Fora'],
  ],
  ['<!-- <p>a</p> --><style>p{}</style><script>if (a<b) x()</script>Fica', ['Fica']],
  [
    'n&atilde;o &amp; N&Atilde;O &ccedil; 1&ordm; &#233; &#xe9; &nada; a < b',
    ['não & NÃO ç 1º é é &nada; a < b'],
  ],
  [
    '<table><tr><th>Item</th><th>Valor</th></tr><tr><td>Um</td> <td>R$ 1</td></tr></table>',
    ['*Item* *Valor*', 'Um R$ 1'],
  ],
  ['</b></ul></li>Solto', ['Solto']],
])('reads %j', (html, blocks) => {
  expect(readHtml(html).map(written)).toEqual(blocks);
});
