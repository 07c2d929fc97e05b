import type { JSDOM } from 'jsdom';
import type { Phone } from '../Phone';
import type { Screen, ViewNode } from '../Screen';

interface Source {
  uri?: string;
  html?: string;
}

export const isWebView = ({ name }: ViewNode): boolean => name === 'RNCWebView';

/** The web pages inside the app. They are loaded, and their scripts run. */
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

  /** Ends the pages as a phone that is short of memory does. They stay white until they are loaded anew. */
  end(): void {
    this.close();
    const isAndroid = this.phone.platform === 'android';
    const news = isAndroid ? 'topRenderProcessGone' : 'topContentProcessDidTerminate';
    for (const view of this.screen.views().filter(isWebView)) this.screen.tell(view, news, {});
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
      // After an error, Android also reports that the page has loaded.
      if (this.phone.platform === 'android') tell('topLoadingFinish');
      return;
    }
    const hasHeard = this.phone.network.expectAnswer();
    // Loaded only when needed, because the library is large and few tests use it.
    const { openPage }: typeof import('./openPage') = require('./openPage');
    const dom = await openPage(this.phone, uri, text, (data) => tell('topMessage', { data }));
    this.pages.set(view.tag, { source, dom });
    tell('topLoadingFinish');
    hasHeard();
  }
}
