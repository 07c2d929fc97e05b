import type { Device } from '../Device';

interface Widget {
  callback: (token: string) => void;
  'expired-callback': () => void;
  'error-callback': (error: string) => void;
}

/** What the captcha's own script puts into a page; how it ends is its owner's wish. */
export function captcha({ state }: Device, post: (message: string) => void) {
  let widget: Widget | undefined;
  return {
    render(_place: string, given: Widget) {
      widget = given;
      return 0;
    },
    reset: () => undefined,
    execute() {
      if (state.captcha === 'token') widget?.callback('simulated-captcha-token');
      if (state.captcha === 'expired') widget?.['expired-callback']();
      if (state.captcha === 'error') widget?.['error-callback']('failed');
      if (state.captcha === 'closed') post(JSON.stringify({ close: [] }));
    },
  };
}
