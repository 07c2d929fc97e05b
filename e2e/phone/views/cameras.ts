import { codeOn } from '../../barCode';
import type { Phone } from '../Phone';
import type { Screen, ViewNode } from '../Screen';
import { onArrival } from '.';

const READING_INTERVAL = 1000;

const isCamera = ({ name }: ViewNode) => /ExpoCamera/.test(name);

/** A camera reads the code in front of it for as long as it is there. */
export function readCodes(phone: Phone, screen: Screen): void {
  const { clock, device, platform } = phone;
  onArrival(phone, screen, isCamera, (camera) => {
    if (device.state.permissions === 'deny') {
      screen.tell(camera, 'topMountError', { message: 'Camera permissions not granted' });
      return;
    }
    screen.tell(camera, 'topCameraReady');
    const reading = clock.start(
      () => {
        const current = screen.current(camera);
        if (!current) return clock.stop(reading);
        const code = device.state.code || codeOn(device.state.picture ?? '');
        if (!code || !current.props.barcodeScannerEnabled) return;
        const type = /^\d{13}$/.test(code) ? 'ean13' : 'qr';
        // iPhones leave out a zero at the beginning.
        const data = platform === 'ios' && type === 'ean13' ? code.replace(/^0/, '') : code;
        screen.tell(current, 'topBarcodeScanned', { type, data, cornerPoints: [] });
      },
      READING_INTERVAL,
      true,
    );
  });
}
