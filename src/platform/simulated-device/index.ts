import { deviceSimulatorUrl } from '@/settings';
import { explainSilence } from './explainSilence';
import {
  type DeviceNews,
  type DeviceReport,
  initialDeviceState,
  type SimulatedDeviceState,
} from './types';

/**
 * A simulated phone for browsers. The sandbox controls it and logs what the app does with it. Where no
 * sandbox runs, as in unit tests, `change` and `tell` control it. Builds for phones don't contain it.
 */
export const simulatedDevice = {
  /** Completes with the sandbox's first news, or at once if there is no sandbox. */
  ready(): Promise<DeviceNews> {
    firstNews ??= deviceSimulatorUrl ? connect() : Promise.resolve({});
    return firstNews;
  },

  async getState(): Promise<SimulatedDeviceState> {
    await simulatedDevice.ready();
    return state;
  },

  change(changes: Partial<SimulatedDeviceState>) {
    simulatedDevice.tell({ state: { ...state, ...changes } });
  },

  tell(news: DeviceNews) {
    if (news.state) state = news.state;
    if (news.stored) putIntoStore(news.stored);
    for (const listener of listeners) listener(news);
  },

  /** Adds a listener. The connection itself opens at the first call of `ready`. */
  subscribe(listener: (news: DeviceNews) => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },

  report(kind: string, details: Record<string, unknown> = {}): undefined {
    const report = { ...details, kind };
    if (!deviceSimulatorUrl) {
      simulatedDevice.reports.push(report);
      return;
    }
    if (unsent.push(report) === 1) setTimeout(send, 0);
  },

  /** What the app did with the phone while no sandbox was connected. */
  reports: [] as DeviceReport[],
};

let state = initialDeviceState;
let firstNews: Promise<DeviceNews> | undefined;
let unsent: DeviceReport[] = [];
const listeners = new Set<(news: DeviceNews) => void>();

/** Writes to the browser's storage directly, as the app may not have opened its store yet. */
function putIntoStore(entries: Record<string, string | null>) {
  for (const [key, value] of Object.entries(entries)) {
    if (value === null) localStorage.removeItem(key);
    else localStorage.setItem(key, value);
  }
}

function connect(): Promise<DeviceNews> {
  const endSilence = explainSilence();
  return new Promise((resolve) => {
    const events = new EventSource(`${deviceSimulatorUrl}/events`);
    events.onmessage = (event) => {
      events.onerror = null;
      endSilence();
      const news: DeviceNews = JSON.parse(event.data);
      simulatedDevice.tell(news);
      resolve(news);
    };
    // The browser tries again until the sandbox has started. By then the app's other requests have failed,
    // so the page loads again.
    events.onerror = () => {
      events.onmessage = () => location.reload();
    };
  });
}

function send() {
  // Sent as plain text: for JSON the browser would first ask the server for permission.
  const body = JSON.stringify(unsent);
  unsent = [];
  fetch(`${deviceSimulatorUrl}/reports`, {
    method: 'POST',
    headers: { 'Content-Type': 'text/plain' },
    body,
    keepalive: body.length < 60_000,
  }).catch(() => undefined);
}
