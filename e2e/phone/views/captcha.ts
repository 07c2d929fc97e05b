import type { Device } from '../Device';

interface Widget {
  callback: (token: string) => void;
  'expired-callback': () => void;
  'error-callback': (error: string) => void;
}

/** The object that the captcha's script adds to a page. The sandbox decides how the captcha ends. */
export function captcha(device: Device, post: (message: string) => void) {
  let widget: Widget | undefined;
  return {
    render(_place: string, given: Widget) {
      widget = given;
      return 0;
    },
    reset: () => undefined,
    execute() {
      const { captcha: end } = device.state;
      if (end === 'token') widget?.callback('simulated-captcha-token');
      if (end === 'expired') widget?.['expired-callback']();
      if (end === 'error') widget?.['error-callback']('failed');
      if (end === 'closed') post(JSON.stringify({ close: [] }));
    },
  };
}
