import { type FetchOptions, JSDOM, ResourceLoader, VirtualConsole } from 'jsdom';
import type { Network } from '../natives/network';
import type { Phone } from '../Phone';
import type { Screen, ViewNode } from '../Screen';
import { captcha } from './captcha';

interface Source {
  uri?: string;
  html?: string;
}

export const isWebView = ({ name }: ViewNode): boolean => name === 'RNCWebView';

/** The pages that the app shows inside itself: they are loaded, and their scripts run. */
export class WebPages {
  private readonly pages = new Map<number, { source: string; dom?: JSDOM }>();

  constructor(
    private readonly phone: Phone,
    private readonly screen: Screen,
  ) {
    screen.onCommit((views) => {
      for (const view of views.filter(isWebView)) void this.load(view);
    });
    screen.onCommand((view, name, [script]) => {
      if (!isWebView(view) || name !== 'injectJavaScript') return;
      this.pages.get(view.tag)?.dom?.window.eval(String(script));
    });
  }

  close(): void {
    for (const { dom } of this.pages.values()) dom?.window.close();
    this.pages.clear();
  }

  textOf(view: ViewNode): string {
    return this.pages.get(view.tag)?.dom?.window.document.body.textContent ?? '';
  }

  private async load(view: ViewNode): Promise<void> {
    const { uri = 'about:blank', html }: Source = Object(view.props.newSource ?? view.props.source);
    const source = html ?? uri;
    if (this.pages.get(view.tag)?.source === source) return;
    this.pages.set(view.tag, { source });

    const tell = (type: string, details: object = {}) =>
      this.screen.tell(view, type, { url: uri, title: '', loading: false, ...details });
    tell('topLoadingStart', { loading: true });
    let text = html;
    try {
      if (text === undefined) {
        const answer = await this.phone.network.fetch(uri);
        if (!answer.ok) tell('topHttpError', { statusCode: answer.status, description: '' });
        text = await answer.text();
      }
    } catch {
      tell('topLoadingError', { code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' });
      // Android goes on to say that it has finished.
      if (this.phone.platform === 'android') tell('topLoadingFinish');
      return;
    }
    const { clock, device, network, sandbox } = this.phone;
    const postMessage = (data: string) => clock.start(() => tell('topMessage', { data }), 0);
    const start =
      (repeats: boolean) =>
      (callback: () => void, delay?: number): number =>
        clock.start(() => this.pages.get(view.tag)?.dom === dom && callback(), delay, repeats);
    const stop = (id: number) => clock.stop(id);
    const dom = new JSDOM(text, {
      url: uri,
      runScripts: 'dangerously',
      resources: new SandboxFiles(sandbox, network),
      // Pages of others have faults of their own.
      virtualConsole: new VirtualConsole(),
      beforeParse: (window) =>
        Object.assign(window, {
          fetch: (path: string, init?: Parameters<typeof fetch>[1]) =>
            network.fetch(new URL(path, uri).href, init),
          grecaptcha: captcha(device, postMessage),
          ReactNativeWebView: { postMessage },
          setTimeout: start(false),
          setInterval: start(true),
          clearTimeout: stop,
          clearInterval: stop,
        }),
    });
    this.pages.set(view.tag, { source, dom });
    dom.window.addEventListener('load', () => tell('topLoadingFinish'));
  }
}

/** Lets pages load what the sandbox has, and nothing from elsewhere. */
class SandboxFiles extends ResourceLoader {
  constructor(
    private readonly sandbox: string,
    private readonly network: Network,
  ) {
    super();
  }

  override fetch(address: string, options: FetchOptions) {
    if (!address.startsWith(this.sandbox)) return null;
    const file = super.fetch(address, options);
    const hasHeard = this.network.expectAnswer();
    file?.then(hasHeard, hasHeard);
    return file;
  }
}
