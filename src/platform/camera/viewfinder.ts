/*
 * Gives the browser's camera view a picture source, a photo function and a code reader. A still
 * image or a video fills the container, and photos and readings both copy its current content to a
 * canvas. The caller must call `close`, which stops the source and removes the element.
 */
import { browserFiles } from '@/platform/files/browserFiles';
import { simulatedDevice } from '@/platform/simulated-device';
import type { ScannedCode } from './types';

export type Viewfinder = {
  takePicture(): Promise<string>;
  readCode(): Promise<ScannedCode | null>;
  close(): void;
};

/** Shows the simulated phone's picture in the container, or else the picture of the browser's camera. */
export async function openViewfinder(container: HTMLElement): Promise<Viewfinder> {
  const { picture } = await simulatedDevice.getState();
  const { element, stop } = picture ? await showPicture(picture) : await showVideo();
  Object.assign(element.style, { width: '100%', height: '100%', objectFit: 'cover' });
  container.replaceChildren(element);

  return {
    takePicture: () => save(draw(element)),
    async readCode() {
      const { code } = await simulatedDevice.getState();
      // Exactly 13 digits count as a product number; other text, even 12 digits, counts as a QR
      // code.
      if (code) return { value: code, type: /^\d{13}$/.test(code) ? 'ean-13' : 'qr' };
      // The decoder is loaded when it is first needed, not with the camera.
      const { decode } = await import('./decode');
      const { data, width, height } = pixels(draw(element, READING_WIDTH));
      return decode(brightness(data), width, height);
    },
    close() {
      stop();
      element.remove();
    },
  };
}

type Sight = { element: HTMLImageElement | HTMLVideoElement; stop(): void };

const READING_WIDTH = 800;

async function showPicture(address: string): Promise<Sight> {
  const image = new Image();
  // Without this, an image from another origin would taint the canvas, and reading its pixels or
  // saving it would throw.
  image.crossOrigin = 'anonymous';
  image.src = address;
  // Waits until the image is loaded, as `draw` needs its natural size.
  await image.decode();
  return { element: image, stop() {} };
}

async function showVideo(): Promise<Sight> {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } },
  });
  const video = document.createElement('video');
  video.muted = true;
  video.playsInline = true;
  video.srcObject = stream;
  await video.play();
  return {
    element: video,
    stop() {
      // Removing the video element alone would leave the camera running.
      for (const track of stream.getTracks()) track.stop();
    },
  };
}

function draw(element: Sight['element'], maxWidth = Number.POSITIVE_INFINITY): HTMLCanvasElement {
  const isVideo = element instanceof HTMLVideoElement;
  const width = isVideo ? element.videoWidth : element.naturalWidth;
  const height = isVideo ? element.videoHeight : element.naturalHeight;
  // Only shrinks, never enlarges: 1920 x 1080 with a limit of 800 becomes 800 x 450. Photos pass
  // no limit and keep their full size.
  const scale = Math.min(1, maxWidth / width);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  canvas.getContext('2d')?.drawImage(element, 0, 0, canvas.width, canvas.height);
  return canvas;
}

function pixels(canvas: HTMLCanvasElement): ImageData {
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser cannot read pictures');
  return context.getImageData(0, 0, canvas.width, canvas.height);
}

function brightness(data: Uint8ClampedArray): Uint8ClampedArray {
  const result = new Uint8ClampedArray(data.length / 4);
  for (let at = 0; at < result.length; at += 1) {
    const [red = 0, green = 0, blue = 0] = data.subarray(at * 4, at * 4 + 3);
    // Green counts double, as the eye is most sensitive to it. Pure red gives 255 / 4 = 63.75,
    // which the clamped array rounds to 64; white stays 255.
    result[at] = (red + 2 * green + blue) / 4;
  }
  return result;
}

/**
 * `toBlob` gives null if the canvas can't be encoded, for example when it has no width, and the
 * promise then fails.
 */
function save(canvas: HTMLCanvasElement): Promise<string> {
  return new Promise((resolve, reject) => {
    canvas.toBlob(
      (blob) =>
        blob
          ? resolve(browserFiles.toAddress(blob, 'foto.jpeg'))
          : reject(new Error('No photo was taken')),
      'image/jpeg',
      1,
    );
  });
}
