/*
 * Plays the native side of Firebase's libraries for the app. Calls that fetch or store data go
 * through `send` as HTTP requests to the sandbox, while analytics, crash lines and similar notices
 * go to `device.report`. The values of the remote config live in the closure of one call, but the
 * messaging token lives on the phone. A failed request rejects the method that made it, except in
 * transactions, which tell their outcome by events.
 */
import type { Phone } from '../Phone';
import { type Natives, quiet } from '.';

/** Firebase's modules. They use the sandbox in place of Firebase. */
export function firebaseModules(phone: Phone): Natives {
  const { device, network, stores } = phone;
  // Defaults and fetched values stay apart, because the app is told for each key which of the two
  // its value came from.
  let defaults: Record<string, string> = {};
  let active: Record<string, string> = {};

  // Builds the answer that all methods of the config module share. Fetched values are spread last,
  // so they win: defaults { a: '1', b: '2' } with active { b: '3' } give a = '1' from 'default'
  // and b = '3' from 'remote'. The result stays null unless the caller passes one.
  const config = (result: boolean | null = null) => {
    const source = (key: string) => (key in active ? 'remote' : 'default');
    const values = Object.entries({ ...defaults, ...active });
    const constants = {
      fetchTimeout: 60,
      minimumFetchInterval: 43_200,
      lastFetchTime: 0,
      lastFetchStatus: 'success',
      values: Object.fromEntries(
        values.map(([key, value]) => [key, { value: String(value), source: source(key) }]),
      ),
    };
    return { result, constants };
  };
  const tokens = `${phone.sandbox}/device/messaging-token`;
  const messages = {
    getInitialNotification: async () => phone.takeOpeningMessage(),
    hasPermission: async () => (device.state.permissions === 'grant' ? 1 : 0),
    requestPermission: async () => (device.state.permissions === 'grant' ? 1 : 0),
    // The phone keeps its token, so reading it needs no connection. Deleting it always does.
    async getToken() {
      // If the request fails, nothing is assigned, so the next call asks the sandbox again.
      phone.messagingToken ??= (await (await send(tokens, { method: 'POST' })).json()).token;
      return phone.messagingToken;
    },
    async deleteToken() {
      if (!phone.messagingToken) return;
      await send(`${tokens}/${phone.messagingToken}`, { method: 'DELETE' });
      // Reached only after the sandbox has accepted the deletion. If `send` throws, the phone
      // keeps the token and `getToken` goes on returning it.
      phone.messagingToken = undefined;
    },
    ...quiet('completeNotificationProcessing signalBackgroundMessageHandlerSet'),
  };
  // `fetch` resolves for statuses such as 404 or 500 too. Turning them into errors here lets the
  // callers treat a returned answer as a success.
  const send = async (address: string, init?: Parameters<typeof fetch>[1]) => {
    const answer = await network.fetch(address, init);
    if (!answer.ok) throw new Error(`The service answered ${answer.status}`);
    return answer;
  };
  // The identifiers of the transaction travel with each event, beside the body, so that the
  // receiver can tell which transaction it belongs to.
  const tellTransaction = (transaction: object, body: object) =>
    phone.emit('rnfb_firestore_transaction_event', { ...transaction, body });
  // Sends the collection and the plain values. The path 'orders/7' posts to `documents/orders`,
  // and of each [type, value] pair only the value is kept, so { name: [type, 'x'] } becomes {
  // name: 'x' }.
  const write = ({ path, data }: Command) => {
    const [collection = ''] = path.split('/');
    const fields = Object.entries(data).map(([name, [, value]]) => [name, value]);
    return send(`${phone.sandbox}/device/documents/${collection}`, {
      method: 'POST',
      body: JSON.stringify(Object.fromEntries(fields)),
    });
  };
  // Resolves once the sandbox has the whole content, which is why the transferred bytes equal the
  // total. There are no steps of progress in between.
  const upload = async (url: string, content: Uint8Array) => {
    await send(storedAt(url), { method: 'PUT', body: Buffer.from(content) });
    const size = content.length;
    return { bytesTransferred: size, totalBytes: size, state: 'success', metadata: {} };
  };
  /** The sandbox's address for a file in a bucket of Firebase. */
  const storedAt = (url: string) => {
    const path = url
      .replace(/^gs:\/\/[^/]*/, '')
      .split('/')
      .filter(Boolean);
    return `${phone.sandbox}/device/storage/${path.map(encodeURIComponent).join('/')}`;
  };

  return {
    turbo: {
      NativeRNFBTurboApp: {
        NATIVE_FIREBASE_APPS: [
          { appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true }, options },
        ],
        ...quiet('addListener eventsAddListener eventsNotifyReady removeListeners'),
      },
      NativeRNFBTurboMessaging: {
        isAutoInitEnabled: true,
        isRegisteredForRemoteNotifications: true,
        ...messages,
      },
      NativeRNFBTurboConfig: {
        async setDefaults(_app: string, values: Record<string, string>) {
          // Replaces the earlier defaults as a whole and leaves fetched values alone, so a key
          // that was fetched keeps its remote value.
          defaults = values;
          return config();
        },
        setConfigSettings: async () => config(),
        async fetchAndActivate() {
          const answer = await send(`${phone.sandbox}/device/config`);
          const values: Record<string, unknown> = await answer.json();
          // Also replaces the whole set: a key that the new answer lacks falls back to its
          // default. Values that aren't strings are stored as JSON, so true becomes 'true' and {
          // a: 1 } becomes '{"a":1}'. If the request or the parsing fails, the earlier values stay
          // active.
          active = Object.fromEntries(
            Object.entries(values).map(([key, value]) => [
              key,
              typeof value === 'string' ? value : JSON.stringify(value),
            ]),
          );
          return config(true);
        },
      },
      NativeRNFBTurboAnalytics: {
        async logEvent(name: string, parameters: object = {}) {
          // Complains once for each refused value, for example for { price: NaN }, but doesn't
          // stop. The event is still reported with all its parameters.
          for (const [key, value] of Object.entries(parameters)) {
            if (!isTaken(value))
              phone.complain(`The event ${name} can't have ${value} as its ${key}`);
          }
          device.report('event', { name, parameters });
        },
        setUserId: async (id: string | null) => device.report('user-id', { userId: id }),
        setUserProperty: async (name: string, value: string | null) =>
          device.report('user-properties', { properties: { [name]: value } }),
      },
      NativeRNFBTurboCrashlytics: {
        isCrashlyticsCollectionEnabled: true,
        log: (line: string) => device.report('crash', { line }),
        recordErrorPromise: async ({ message }: { message: string }) =>
          device.report('crash', { error: message }),
      },
      NativeRNFBTurboFiam: {
        isMessagesDisplaySuppressed: false,
        isAutomaticDataCollectionEnabled: true,
        setMessagesDisplaySuppressed: async (suppressed: boolean) =>
          device.report('in-app-messages', { suppressed }),
      },
      NativeRNFBTurboStorage: {
        maxUploadRetryTime: 600_000,
        maxOperationRetryTime: 120_000,
        maxDownloadRetryTime: 600_000,
        setMaxUploadRetryTime: async () => undefined,
        setMaxOperationRetryTime: async () => undefined,
        async putFile(_app: string, url: string, path: string) {
          // The bytes come from the phone's own store of files, not from the disk of the computer,
          // so a file must have been put there before.
          const content = stores.files.get(path);
          if (!content) throw new Error(`There is no file ${path}`);
          return upload(url, content);
        },
        putString: (_app: string, url: string, text: string, format: string) =>
          upload(url, Buffer.from(text, format === 'base64' ? 'base64' : 'utf8')),
        getDownloadURL: async (_app: string, url: string) => storedAt(url),
      },
      NativeRNFBTurboFirestore: {},
      NativeRNFBTurboFirestoreCollection: {},
      NativeRNFBTurboFirestoreDocument: {},
      NativeRNFBTurboFirestoreTransaction: {
        // Begins without any request. The 'update' event prompts the library to run the app's
        // transaction function, whose writes then arrive in `transactionApplyBuffer`.
        transactionBegin: (appName: string, databaseId: string, listenerId: number) =>
          tellTransaction({ appName, databaseId, listenerId }, { type: 'update' }),
        async transactionApplyBuffer(
          appName: string,
          databaseId: string,
          listenerId: number,
          commands: Command[],
        ) {
          const transaction = { appName, databaseId, listenerId };
          try {
            // Writes go out one at a time, in the order of the commands. The first failure ends
            // the loop, so the commands after it aren't sent and no 'complete' event follows.
            for (const command of commands) await write(command);
            tellTransaction(transaction, { type: 'complete' });
          } catch (error) {
            // The app hears of the failure by this event, because the method itself resolves.
            // Being offline and a refusal by the sandbox both get the same code, and only the
            // message differs.
            const failure = { code: 'unavailable', message: String(error) };
            tellTransaction(transaction, { type: 'error', error: failure });
          }
        },
        transactionDispose: () => undefined,
      },
    },
  };
}

/** A document to write. Each field has its value and a number for its type. */
interface Command {
  path: string;
  data: Record<string, [type: number, value: unknown]>;
}

const options = {
  apiKey: 'development',
  appId: '1:100000000000:android:0',
  databaseURL: '',
  messagingSenderId: '100000000000',
  projectId: 'development',
  storageBucket: 'development.invalid',
};

/** Whether the analytics take a value. They lose all others without an error. */
const isTaken = (value: unknown) =>
  typeof value === 'number'
    ? Number.isFinite(value)
    : typeof value === 'string' || typeof value === 'boolean';
