import { type DOMWindow, type FetchOptions, JSDOM, ResourceLoader, VirtualConsole } from 'jsdom';
import type { Phone } from '../Phone';
import { captcha } from './captcha';

/** Loads a web page and runs its scripts. The page uses the phone's clock. */
export async function openPage(
  { clock, device, network, sandbox }: Phone,
  address: string,
  html: string,
  tellApp: (message: string) => void,
): Promise<JSDOM> {
  const postMessage = (message: string) => clock.start(() => tellApp(message), 0);
  const start = (window: DOMWindow, repeats: boolean) => (callback: () => void, delay?: number) => {
    const run = () => {
      try {
        if (!window.closed) callback();
      } catch {
        // On a phone, errors of a web page don't reach the app either.
      }
    };
    return clock.start(run, delay, repeats);
  };
  const stop = (id: number) => clock.stop(id);
  const page = new JSDOM(html, {
    url: address,
    runScripts: 'dangerously',
    resources: new SandboxFiles(sandbox),
    // Ignores errors and warnings of the web pages, because they are not ours.
    virtualConsole: new VirtualConsole(),
    beforeParse: (window) =>
      Object.assign(window, {
        fetch: (path: string, init?: Parameters<typeof fetch>[1]) =>
          network.fetch(new URL(path, address).href, init),
        grecaptcha: captcha(device, postMessage),
        ReactNativeWebView: { postMessage },
        setTimeout: start(window, false),
        setInterval: start(window, true),
        clearTimeout: stop,
        clearInterval: stop,
      }),
  });
  if (page.window.document.readyState !== 'complete') {
    await new Promise((resolve) => page.window.addEventListener('load', resolve));
  }
  return page;
}

/** Lets web pages load only the sandbox's files. */
class SandboxFiles extends ResourceLoader {
  constructor(private readonly sandbox: string) {
    super();
  }

  override fetch(address: string, options: FetchOptions) {
    return address.startsWith(this.sandbox) ? super.fetch(address, options) : null;
  }
}
