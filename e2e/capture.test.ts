/*
 * Runs the capture page of the gallery with one drawn receipt as the device's picture. The picture
 * is handed to the sandbox before the app opens, and its QR code holds the same address that the
 * last test expects to read. The two photo tests also compare the recorder's log, which shows
 * whether recording was paused and resumed around the camera.
 */
import assert from 'node:assert/strict';
import { Resvg } from '@resvg/resvg-js';
import { QRCodeDecoderErrorCorrectionLevel, QRCodeEncoder } from '@zxing/library';
import { browserTest } from './harness';
import type { SandboxControl } from './SandboxControl';

const receipt = 'https://www.nfce.example/qrcode?p=35240612345678';

browserTest(
  'takes, turns and crops a photo',
  'phones have no gallery',
  async ({ app, sandbox }) => {
    await sandbox.control('device', { picture: receiptPicture() });
    await app.open('/gallery#Capture');
    await app.press('Enviar nota fiscal');
    await app.press('Câmera');
    await app.press('Tirar foto');
    await app.press('Girar foto');

    // The drawn photo is 600 by 800, so after one turn it must be wider than it is high.
    const picture = await app.tab.getByLabel('Foto tirada').boundingBox();
    assert.ok(picture && picture.width > picture.height, 'the upright photo lies on its side');
    await app.tab.mouse.move(picture.x, picture.y);
    await app.tab.mouse.down();
    // Drags the top left corner to the middle of the upper edge. The height of the pointer never
    // changes, so the crop takes away width alone: 800 becomes 400 and 600 stays.
    for (const part of [1 / 8, 1 / 4, 3 / 8, 1 / 2]) {
      await app.tab.mouse.move(picture.x + picture.width * part, picture.y);
      // A finger touches the screen for a moment.
      await app.page.clock.runFor(20);
    }
    await app.tab.mouse.up();
    await app.press('Concluir');

    await app.page
      .getByTestId('capture-result')
      .getByText(/^blob:/)
      .waitFor();
    // A blob address is valid only inside the browser that made it, so the picture is fetched and
    // measured in the page.
    const size = await app.tab.getByTestId('capture-result').evaluate(async ({ textContent }) => {
      const { width, height } = await createImageBitmap(
        await (await fetch(`${textContent}`)).blob(),
      );
      return { width, height };
    });
    assert.equal(size.height, 600);
    // The screen is 390 pixels wide, so one of its pixels can stand for two or more of the photo.
    // Widths between 395 and 405, both excluded, pass.
    assert.ok(Math.abs(size.width - 400) < 5, `half of 800 is kept, not ${size.width}`);
    await app.page.clock.runFor(500);
    assert.deepEqual(await recorderActions(sandbox), ['pause', 'resume']);
  },
);

browserTest(
  'no picture is used if the user leaves the cropper',
  'phones have no gallery',
  async ({ app, sandbox }) => {
    await sandbox.control('device', { picture: receiptPicture() });
    await app.open('/gallery#Capture');
    await app.press('Enviar nota fiscal');
    await app.press('Câmera');
    await app.press('Tirar foto');
    await app.press('Cancelar');
    await app.sees('Nada ainda');
    // The whole list is compared, so a "resume" at this point would fail the test.
    assert.deepEqual(await recorderActions(sandbox), ['pause']);
  },
);

browserTest(
  'reads the code that the camera sees',
  'phones have no gallery',
  async ({ app, sandbox }) => {
    await sandbox.control('device', { picture: receiptPicture() });
    await app.open('/gallery#Capture');
    await app.press('Ler um código');
    await app.sees(receipt);
  },
);

async function recorderActions(sandbox: SandboxControl) {
  return (await sandbox.log('recorder')).map(({ action }) => action);
}

/** The data address of an upright photo of 600 by 800 pixels with a QR code. */
function receiptPicture(): string {
  const modules = QRCodeEncoder.encode(receipt, QRCodeDecoderErrorCorrectionLevel.M).getMatrix();
  const squares: string[] = [];
  for (let y = 0; y < modules.getHeight(); y += 1) {
    for (let x = 0; x < modules.getWidth(); x += 1) {
      // Draws a dark module as a closed square of one unit: x 3 and y 5 give "M3 5h1v1h-1z".
      if (modules.get(x, y)) squares.push(`M${x} ${y}h1v1h-1z`);
    }
  }
  // A module becomes 8 pixels wide, so a code of 33 modules would span 264 pixels, from 150 to
  // 414. The white around it is the margin that readers need to find the code.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="800">
    <rect width="600" height="800" fill="#fff"/>
    <path transform="translate(150 250) scale(8)" d="${squares.join('')}"/>
  </svg>`;
  return `data:image/png;base64,${Buffer.from(new Resvg(drawing).render().asPng()).toString('base64')}`;
}
