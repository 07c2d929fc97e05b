/*
 * Turns the texts of a sheet into the bytes of a file, in memory. One way composes an SVG and
 * renders it to PNG, the other writes the objects of a small PDF by hand. In the PDF, the order of
 * the objects and their exact positions matter, since readers find them by both.
 */
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';

/** The texts on a prescription that exists from the start. */
export interface Sheet {
  doctor: string;
  register: string;
  patient: string;
  date: string;
  medicines: string[];
}

/** Draws the prescription as a photo. */
export function photograph({ doctor, register, patient, date, medicines }: Sheet): Buffer {
  // Each medicine takes two lines and 110 units of height: the first is at 420 and 456, the second
  // at 530 and 566. Five end at 896, above the signature that starts at 1010.
  const lines = medicines.flatMap((medicine, at) => [
    text(96, 420 + at * 110, 26, 'Roboto', `${at + 1}. ${medicine}`),
    text(126, 456 + at * 110, 21, 'Hind', 'Uso oral, conforme orientação médica'),
  ]);
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="1200">
    <rect width="900" height="1200" fill="#8d7f72"/>
    <g transform="rotate(-1.6 450 600)">
      <rect x="48" y="44" width="804" height="1112" fill="#fdfcf8"/>
      <path d="M48 44h804v14H48z" fill="#2c7a7b"/>
      ${text(96, 140, 38, 'Ubuntu', doctor)}
      ${text(96, 180, 22, 'Hind', register)}
      <path d="M96 214h708" stroke="#2c7a7b" stroke-width="3"/>
      ${text(96, 280, 26, 'Hind', `Paciente: ${patient}`)}
      ${text(96, 322, 26, 'Hind', `Data: ${date}`)}
      ${lines.join('')}
      <path d="M520 1010c40-70 60 50 90-20s40 60 80-10 50 40 90 0" fill="none" stroke="#26408b" stroke-width="5"/>
      <path d="M500 1040h304" stroke="#555" stroke-width="2"/>
      ${text(540, 1076, 21, 'Hind', register)}
    </g>
  </svg>`;
  // Without system fonts the picture looks the same on every machine. The families named in the
  // drawing must therefore be in this folder.
  const font = { fontDirs: [join(__dirname, '../../../assets/fonts')], loadSystemFonts: false };
  return Buffer.from(new Resvg(drawing, { font }).render().asPng());
}

/** Writes the prescription as a PDF with one page. */
export function print({ doctor, register, patient, date, medicines }: Sheet): Buffer {
  const lines = [doctor, register, '', `Paciente: ${patient}`, `Data: ${date}`, '', ...medicines];
  // `TL` sets the line height and `T*` moves down by it, so the empty texts become blank lines.
  // Parentheses delimit a text in PDF, so they and backslashes get a backslash in front: '(50 mg)'
  // becomes '\(50 mg\)'.
  const content = `BT /F1 16 Tf 26 TL 60 770 Td ${lines
    .map((line) => `(${line.replace(/[()\\]/g, '\\$&')}) Tj T*`)
    .join(' ')} ET`;
  // An object's number is its place in this list plus one, and references such as `4 0 R` use it.
  // Reordering the list breaks them.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  // The position is taken before the object is appended. The header has 9 characters, so the first
  // entry is '0000000009 00000 n ' with a line break. Each entry must have exactly 20 bytes, hence
  // the padding and the space at the end.
  const places = objects.map((object, at) => {
    const place = file.length;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const end = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  // `file` doesn't contain the table yet, so its length is exactly where `xref` begins. The size
  // is one more than the objects because the table starts with the free entry 0.
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  // Latin-1 stores each letter as one byte. The positions above count letters, but PDF readers count bytes.
  return Buffer.from(file + end + trailer, 'latin1');
}

const text = (x: number, y: number, size: number, family: string, words: string) =>
  `<text x="${x}" y="${y}" font-family="${family}" font-size="${size}" fill="#222">${words}</text>`;
