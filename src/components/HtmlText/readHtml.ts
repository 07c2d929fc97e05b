import { decodeEntities } from './decodeEntities';

type Span = { text: string; bold: boolean; italic: boolean };

/** A paragraph, heading or list item. */
export type Block = {
  spans: Span[];
  /** The sign before a list item: "•" or its number. */
  marker?: string;
  /** In how many lists, one inside the other, the block is. */
  depth: number;
};

/** Reads HTML into blocks of text. Of tags that it doesn't know it keeps only the text. */
export function readHtml(html: string): Block[] {
  const blocks: Block[] = [];
  const lists: { isNumbered: boolean; items: number }[] = [];
  let spans: Span[] = [];
  let marker: string | undefined;
  let bold = 0;
  let italic = 0;

  const endBlock = () => {
    const first = spans[0];
    if (first) first.text = first.text.trimStart();
    if (spans.some(({ text }) => text.trim())) {
      blocks.push({ spans, marker, depth: lists.length });
      marker = undefined;
    }
    spans = [];
  };

  for (const [token, slash, name] of html.replace(UNSEEN, '').matchAll(TOKENS)) {
    if (!name) {
      const text = decodeEntities(token.replace(/[ \t\r\n\f]+/g, ' '));
      spans.push({ text, bold: bold > 0, italic: italic > 0 });
      continue;
    }
    const tag = name.toLowerCase();
    const step = slash ? -1 : 1;
    if (BLOCKS.test(tag)) endBlock();
    if (BOLD.test(tag)) bold = Math.max(0, bold + step);
    if (ITALIC.test(tag)) italic = Math.max(0, italic + step);
    const isInRow = spans.length > 0 && !spans.at(-1)?.text.endsWith(' ');
    if (CELLS.test(tag) && !slash && isInRow) spans.push({ text: ' ', bold: false, italic: false });
    if (tag === 'br') spans.push({ text: '\n', bold: false, italic: false });
    if (tag === 'ul' || tag === 'ol') {
      if (slash) lists.pop();
      else lists.push({ isNumbered: tag === 'ol', items: 0 });
    }
    const list = lists.at(-1);
    if (tag === 'li' && !slash && list) {
      list.items += 1;
      marker = list.isNumbered ? `${list.items}.` : '•';
    }
  }
  endBlock();
  return blocks;
}

const UNSEEN = /<!--[\s\S]*?-->|<!doctype[^>]*>|<(script|style|title)\b[\s\S]*?<\/\1\s*>/gi;
/** Matches a tag with its attributes, or the text up to the next tag. */
const TOKENS = /<(\/?)([a-z][a-z\d]*)(?:"[^"]*"|'[^']*'|[^"'>])*>|[^<]+|</gi;

const BLOCKS = /^(p|div|h[1-6]|ul|ol|li|table|tr|section|article|blockquote|hr)$/;
const CELLS = /^t[dh]$/;
const BOLD = /^(b|strong|h[1-6]|th)$/;
const ITALIC = /^(i|em)$/;
