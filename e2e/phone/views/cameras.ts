/*
 * Simulates barcode cameras: each new camera starts after a delay, reports that it is ready or
 * lacks permission, and then keeps reading the code from the device's state.
 */
import { codeOn } from '../../barCode';
import type { Phone } from '../Phone';
import type { Screen, ViewNode } from '../Screen';
import { onArrival } from '.';

const STARTING = 1000;
const READING_INTERVAL = 300;

const isCamera = ({ name }: ViewNode) => /ExpoCamera/.test(name);

/** Lets a started camera read the code in front of it, again and again until the camera closes. */
export function readCodes(phone: Phone, screen: Screen): void {
  const { clock, device, platform } = phone;
  const read = (camera: ViewNode) => {
    const current = screen.current(camera);
    if (!current) return;
    // Plans the next reading before looking for a code, so a camera that sees nothing yet, or has
    // scanning disabled, tries again.
    clock.start(() => read(camera), READING_INTERVAL);
    const code = device.state.code || codeOn(device.state.picture ?? '');
    if (!code || !current.props.barcodeScannerEnabled) return;
    // On an iPhone, 0123456789012 is reported as 123456789012, still with the type ean13.
    const type = /^\d{13}$/.test(code) ? 'ean13' : 'qr';
    // iPhones leave out a leading zero.
    const data = platform === 'ios' && type === 'ean13' ? code.replace(/^0/, '') : code;
    screen.tell(current, 'topBarcodeScanned', { type, data, cornerPoints: [] });
  };
  const begin = (camera: ViewNode) => {
    if (device.state.permissions === 'grant') {
      screen.tell(camera, 'topCameraReady');
      read(camera);
    } else screen.tell(camera, 'topMountError', { message: 'Camera permissions not granted' });
  };
  onArrival(phone, screen, isCamera, begin, STARTING);
}
