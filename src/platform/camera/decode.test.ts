/*
 * Checks the decoder against pictures made in memory. Each case builds a grid of dark and light
 * modules, `draw` turns it into brightness values, and `decode` must give back the text and type,
 * or null for a blank grid.
 */
import { QRCodeDecoderErrorCorrectionLevel as Level, QRCodeEncoder } from '@zxing/library';
import { decode } from './decode';

const receipt =
  'https://www.nfce.fazenda.sp.gov.br/qrcode?p=35240612345678000195650010000012341000012349|2|1';

test.each([
  ['a QR code', qrCode(receipt), { value: receipt, type: 'qr' }],
  ['an EAN-13 code', barCode('7891058001155'), { value: '7891058001155', type: 'ean-13' }],
  ['nothing', Array.from({ length: 60 }, () => Array(60).fill(false)), null],
])('reads %s', (_, modules, code) => {
  const { brightness, width, height } = draw(modules);
  expect(decode(brightness, width, height)).toEqual(code);
});

/** Dark modules, drawn 4 pixels wide on white with a margin. */
function draw(modules: boolean[][]) {
  // A bar code of 95 modules becomes (95 + 2 * 10) * 4 = 460 pixels wide, and its 30 rows become
  // 200 pixels high.
  const scale = 4;
  const margin = 10;
  const width = ((modules[0]?.length ?? 0) + 2 * margin) * scale;
  const height = (modules.length + 2 * margin) * scale;
  const brightness = new Uint8ClampedArray(width * height).map((_, index) => {
    const column = Math.floor((index % width) / scale) - margin;
    const row = Math.floor(Math.floor(index / width) / scale) - margin;
    return modules[row]?.[column] ? 0 : 255;
  });
  return { brightness, width, height };
}

function qrCode(text: string): boolean[][] {
  const matrix = QRCodeEncoder.encode(text, Level.M).getMatrix();
  return Array.from({ length: matrix.getHeight() }, (_, y) =>
    Array.from({ length: matrix.getWidth() }, (_, x) => matrix.get(x, y) === 1),
  );
}

function barCode(digits: string): boolean[][] {
  const right =
    '1110010 1100110 1101100 1000010 1011100 1001110 1010000 1000100 1001000 1110100'.split(' ');
  const parities = 'LLLLLL LLGLGG LLGGLG LLGGGL LGLLGG LGGLLG LGGGLL LGLGLG LGLGGL LGGLGL'.split(
    ' ',
  );
  const invert = (bits = '') => bits.replace(/./g, (bit) => (bit === '1' ? '0' : '1'));
  const reverse = (bits = '') => [...bits].reverse().join('');
  // The first digit has no bars of its own; it sets the pattern of the next six. In 7891058001155
  // the 7 picks LGLGLG, so 8 is inverted from 1001000 to 0110111, and 9 is reversed from 1110100
  // to 0010111.
  const [first = '', ...rest] = digits;
  const left = rest.slice(0, 6).map((digit, index) => {
    const bits = right[Number(digit)];
    return parities[Number(first)]?.[index] === 'L' ? invert(bits) : reverse(bits);
  });
  const bits = `101${left.join('')}01010${rest
    .slice(6)
    .map((digit) => right[Number(digit)])
    .join('')}101`;
  return Array.from({ length: 30 }, () => [...bits].map((bit) => bit === '1'));
}
