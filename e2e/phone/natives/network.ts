/*
 * Carries the app's traffic: requests by Expo's `fetch`, by React Native's older module and by
 * other native modules all pass through `Network.fetch`, while web sockets are opened directly.
 * Both ways call `expectAnswer`, which keeps the counters of sent and unanswered requests. Answers
 * return to the app as objects for Expo, and as events from `phone.emit` for the older module and
 * the sockets. The state of the device decides whether a request gets out at all.
 */
import { setImmediate as turn } from 'node:timers/promises';
import WebSocket from 'ws';
import type { Engine } from '../Engine';
import type { Phone } from '../Phone';
import { developmentServer } from '../PhoneBuild';
import { type Natives, quiet } from '.';

interface RequestInit {
  method: string;
  headers: [name: string, value: string][];
  redirect: string;
}

/**
 * The iPhone's module receives this object as it is. On Android the same data comes as separate
 * arguments and is brought into this form.
 */
interface OldRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  data?: { string?: string };
}

/** The phone's connection and all requests of the app. */
export class Network {
  /** How many requests have no answer yet. */
  unanswered = 0;
  /** How many requests the app has sent. */
  sent = 0;

  /**
   * Sockets by the id that the app chose. Entries stay after a socket has closed, so `close` may
   * meet sockets that have already ended.
   */
  private readonly sockets = new Map<number, WebSocket>();

  constructor(private readonly phone: Phone) {}

  close(): void {
    // Cuts the connection at once, without waiting for the other side to agree to the closing.
    for (const socket of this.sockets.values()) socket.terminate();
  }

  async fetch(address: string, init?: Parameters<typeof fetch>[1]): Promise<Response> {
    const { device, platform } = this.phone;
    // Comes before the check of the connection, so a request that fails offline counts as sent
    // too. The `finally` below ends the wait for failures as well as for answers.
    const hasHeard = this.expectAnswer();
    try {
      if (!device.state.online) {
        throw new Error(
          platform === 'ios'
            ? 'The Internet connection appears to be offline.'
            : 'java.net.UnknownHostException: Unable to resolve host',
        );
      }
      // The bare name is the global `fetch`, not this method.
      const answer = await fetch(address, init);
      // Waits for the whole answer. If the answer breaks off, the app gets the error when it reads the answer.
      await answer
        .clone()
        .arrayBuffer()
        .catch(() => undefined);
      return answer;
    } finally {
      // Isn't awaited on purpose: the caller gets its answer now, and the counter falls a few
      // turns later, when the app has had time to react. Awaiting it would use up those turns
      // before the app sees anything.
      hasHeard();
    }
  }

  /** Counts a request as unanswered until the returned function is called. */
  expectAnswer(): () => void {
    this.unanswered += 1;
    this.sent += 1;
    // Makes further calls harmless. A socket calls the function on 'open' and again on 'close',
    // and without this flag the counter would fall twice for one request.
    let isOpen = true;
    return async () => {
      if (!isOpen) return;
      isOpen = false;
      // The app needs a few turns of the event loop to handle the answer.
      for (let turns = 0; turns < 5; turns += 1) await turn();
      this.unanswered -= 1;
    };
  }

  /** Tells the app that the connection has changed. */
  tell(): void {
    this.phone.emit('netInfo.networkStatusDidChange', this.state());
  }

  modules(engine: Engine): Natives {
    const { device, platform } = this.phone;
    return {
      turbo: {
        Networking: { ...this.oldRequests(), ...quiet('abortRequest') },
        WebSocketModule: this.socketModule(),
        BlobModule: {
          getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }),
          ...quiet('addNetworkingHandler'),
        },
        FileReaderModule: {},
        RNCNetInfo: {
          getCurrentState: async () => this.state(),
          ...quiet('addListener configure removeListeners'),
        },
      },
      expo: {
        ExpoFetchModule: this.expoFetch(engine),
        ExpoNetwork: {
          async isAirplaneModeEnabledAsync() {
            if (platform === 'ios') throw new Error('Not available on iOS');
            return device.state.airplaneMode;
          },
        },
      },
    };
  }

  private state() {
    const { device, platform } = this.phone;
    // Airplane mode wins over `online`: with both set, the type is 'none' and the details are
    // null.
    const isConnected = device.state.online && !device.state.airplaneMode;
    return {
      type: isConnected ? 'wifi' : 'none',
      isConnected,
      // iPhones don't know this. The app has to find it out itself.
      isInternetReachable: platform === 'ios' ? null : isConnected,
      isWifiEnabled: true,
      details: isConnected ? { isConnectionExpensive: false } : null,
    };
  }

  /** The native part of Expo's `fetch`. */
  private expoFetch(engine: Engine) {
    const { phone } = this;
    const send = (address: string, init: Parameters<typeof fetch>[1]) => this.fetch(address, init);

    // Starts empty and is filled by `NativeRequest.start`. Until then the status is -1, there are
    // no headers, and the content is an empty buffer.
    class NativeResponse {
      answer?: Response;
      content?: Promise<ArrayBuffer>;

      get _rawHeaders() {
        return [...(this.answer?.headers ?? [])];
      }
      get status() {
        return this.answer?.status ?? -1;
      }
      async text() {
        // Reads through `arrayBuffer`, so a broken answer gives an empty text on Android and an
        // error on iPhones.
        return Buffer.from(await this.arrayBuffer()).toString();
      }
      async arrayBuffer() {
        try {
          return (await this.content) ?? new ArrayBuffer(0);
        } catch (error) {
          // If an answer breaks off, Android gives no error but an empty answer.
          if (phone.platform === 'android') return new ArrayBuffer(0);
          throw error;
        }
      }
    }

    class NativeRequest {
      /**
       * Belongs to this one request. Its signal goes to `fetch`, so `cancel` makes a running
       * `start` reject, and so does a `cancel` that came before `start`.
       */
      private readonly abort = new AbortController();

      constructor(private readonly response: NativeResponse) {}

      async start(address: string, { method, headers, redirect }: RequestInit, body?: Uint8Array) {
        // Accepts tabs and the characters from space to '~'. A value such as 'João' fails because
        // of its 'ã'. The error comes before `send`, so a refused request isn't counted.
        for (const [name, value] of headers) {
          if (typeof value === 'string' && /^[\t\x20-\x7e]*$/.test(value)) continue;
          phone.complain(`${address} is sent with a header that phones refuse: ${name}: ${value}`);
          throw new Error(`Unexpected char in ${name} value`);
        }
        // An empty Uint8Array is truthy, so even a body without bytes is refused here.
        if (body && /^(GET|HEAD)$/.test(method)) {
          phone.complain(`${method} ${address} is sent with a body, which phones refuse`);
          throw new Error(`method ${method} must not have a request body.`);
        }
        // Each mode other than 'follow' becomes 'manual', which hands the redirecting answer
        // itself to the app.
        const answer = await send(address, {
          method,
          headers,
          body: body && Buffer.from(body),
          redirect: redirect === 'follow' ? 'follow' : 'manual',
          signal: this.abort.signal,
        });
        this.response.answer = answer;
        // Reading starts now and its promise is kept, so the app can ask for the content several
        // times although a body can be read just once.
        this.response.content = answer.arrayBuffer();
        // Avoids an unhandled rejection if the app never reads the answer.
        this.response.content.catch(() => undefined);
      }
      cancel() {
        this.abort.abort();
      }
    }

    return {
      NativeRequest: engine.shareClass(NativeRequest, 'expo.SharedObject'),
      NativeResponse: engine.shareClass(NativeResponse, 'expo.SharedObject'),
    };
  }

  /** Requests through React Native's own module, which some libraries use. */
  private oldRequests() {
    let last = 0;
    // Tells the app about one request by events in a fixed order: response, data, completion. If
    // reading the content fails after the response event, the completion event follows with the
    // error in place of null.
    const send = async (id: number, { method, url, headers, data }: OldRequest) => {
      const { emit } = this.phone;
      try {
        const answer = await this.fetch(url, { method, headers, body: data?.string });
        const answerHeaders = Object.fromEntries(answer.headers);
        emit('didReceiveNetworkResponse', [id, answer.status, answerHeaders, answer.url]);
        emit('didReceiveNetworkData', [id, await answer.text()]);
        emit('didCompleteNetworkResponse', [id, null, false]);
      } catch (error) {
        emit('didCompleteNetworkResponse', [id, String(error), false]);
      }
    };
    // The two platforms call `sendRequest` differently. Android's caller brings its own id and the
    // headers as pairs, while the iPhone's caller passes one object and learns the id from a
    // callback.
    if (this.phone.platform === 'android') {
      return {
        sendRequest: (
          method: string,
          url: string,
          id: number,
          headers: [string, string][],
          data?: { string?: string },
        ) => void send(id, { method, url, headers: Object.fromEntries(headers), data }),
      };
    }
    return {
      sendRequest(request: OldRequest, tell: (id: number) => void) {
        last += 1;
        // The app must know the id before the first event that carries it, so this comes before
        // the request starts.
        tell(last);
        void send(last, request);
      },
    };
  }

  private socketModule() {
    const { sockets } = this;
    return {
      connect: (url: string, _protocols: unknown, _options: unknown, id: number) => {
        const { emit } = this.phone;
        if (url.replace(/^ws/, 'http').startsWith(developmentServer)) return;
        const socket = new WebSocket(url);
        sockets.set(id, socket);
        const hasHeard = this.expectAnswer();
        // Only the opening counts as a wait. Whichever event comes first ends it, so a socket that
        // stays open doesn't keep the phone busy.
        for (const event of ['open', 'close', 'error']) socket.once(event, hasHeard);
        socket.on('open', () => emit('websocketOpen', { id, protocol: '' }));
        socket.on('message', (data) =>
          emit('websocketMessage', { id, type: 'text', data: String(data) }),
        );
        socket.on('close', (code) => emit('websocketClosed', { id, code, reason: '' }));
        socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
      },
      send: (text: string, id: number) => sockets.get(id)?.send(text),
      close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
      ...quiet('addListener removeListeners'),
    };
  }
}
