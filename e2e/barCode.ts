import { Resvg } from '@resvg/resvg-js';

const left =
  '0001101 0011001 0010011 0111101 0100011 0110001 0101111 0111011 0110111 0001011'.split(' ');
const parities = 'LLLLLL LLGLGG LLGGLG LLGGGL LGLLGG LGGLLG LGGGLL LGLGLG LGLGGL LGGLGL'.split(' ');

const inverted = (bars: string) => bars.replace(/./g, (bar) => String(1 - Number(bar)));
const mirrored = (bars: string) => [...bars].reverse().join('');

const codes = new Map<string, string>();

/** The code on a picture of `pictureOfBox`. The simulated phones use it in place of a real code reader. */
export const codeOn = (picture: string): string | undefined => codes.get(picture);

/** The data address of a photo that shows a box with this EAN-13 bar code. */
export function pictureOfBox(ean: string): string {
  const [first = 0, ...digits] = [...ean].map(Number);
  const bars = digits.map((digit, at) => {
    const code = left[digit] ?? '';
    if (at >= 6) return inverted(code);
    return parities[first]?.[at] === 'G' ? mirrored(inverted(code)) : code;
  });
  const all = `101${bars.slice(0, 6).join('')}01010${bars.slice(6).join('')}101`;
  const drawn = [...all].map((bar, at) => (bar === '1' ? `M${at} 0h1v60h-1z` : '')).join('');
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="800">
    <rect width="600" height="800" fill="#fff"/>
    <path transform="translate(110 260) scale(4)" d="${drawn}"/>
  </svg>`;
  const content = Buffer.from(new Resvg(drawing).render().asPng()).toString('base64');
  const picture = `data:image/png;base64,${content}`;
  codes.set(picture, ean);
  return picture;
}
