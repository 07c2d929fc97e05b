/**
 * Reduces the app's fonts to the letters that Portuguese texts use. Writes TrueType files for phones to
 * assets/fonts and WOFF2 files for browsers to public/fonts. Run it with `npx tsx scripts/draw/fonts.ts`.
 */
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import subsetFont from 'subset-font';

const families = {
  hind: ['300Light', '400Regular', '500Medium', '700Bold'],
  roboto: ['400Regular', '500Medium', '700Bold'],
  ubuntu: ['400Regular', '500Medium', '700Bold'],
};

const root = join(__dirname, '../..');
const phone = join(root, 'assets/fonts');
const browser = join(root, 'public/fonts');

const range = (from: number, to: number) =>
  String.fromCharCode(...Array.from({ length: to - from + 1 }, (_, index) => from + index));
const latin = `${range(0x20, 0x7e)}${range(0xa0, 0xff)}–—‘’‚“”„•…‹›€™←→−≤≥`;

/** The entries for names and licence stay in the files, because phones find a font by its name. */
const preserveNameIds = [0, 1, 2, 3, 4, 5, 6, 13, 14, 16, 17];

async function main() {
  mkdirSync(phone, { recursive: true });
  mkdirSync(browser, { recursive: true });
  for (const [family, faces] of Object.entries(families)) {
    const source = dirname(require.resolve(`@expo-google-fonts/${family}/package.json`));
    copyFileSync(join(source, 'LICENSE_FONT'), join(phone, `${family}-license.txt`));
    for (const face of faces) {
      const name = `${family.charAt(0).toUpperCase()}${family.slice(1)}`;
      const original = readFileSync(join(source, face, `${name}_${face}.ttf`));
      const file = `${name}-${face.slice(3)}`;
      const options = { preserveNameIds, noHinting: true };
      const trueType = await subsetFont(original, latin, { ...options, targetFormat: 'truetype' });
      const woff2 = await subsetFont(original, latin, { ...options, targetFormat: 'woff2' });
      writeFileSync(join(phone, `${file}.ttf`), trueType);
      writeFileSync(join(browser, `${file}.woff2`), woff2);
      console.log(`${file}: ${trueType.length} / ${woff2.length} bytes`);
    }
  }
}

main();
