import { deviceSimulatorUrl } from '@/settings';
import {
  type DeviceNews,
  type DeviceReport,
  initialDeviceState,
  type SimulatedDeviceState,
} from './types';

/**
 * The phone that a browser lacks. The sandbox drives it and reads what the app did with it;
 * without a sandbox, as in unit tests, it stays in memory and `change` and `tell` steer it.
 * No phone build contains it.
 */
export const simulatedDevice = {
  /** Completes with the first news, at once when there is no sandbox. */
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

  /** Only listens; the connection opens with the first `ready`. */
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

  /** What was reported without a sandbox. */
  reports: [] as DeviceReport[],
};

let state = initialDeviceState;
let firstNews: Promise<DeviceNews> | undefined;
let unsent: DeviceReport[] = [];
const listeners = new Set<(news: DeviceNews) => void>();

/** Here, as the app may not have used its store yet. */
function putIntoStore(entries: Record<string, string | null>) {
  for (const [key, value] of Object.entries(entries)) {
    if (value === null) localStorage.removeItem(key);
    else localStorage.setItem(key, value);
  }
}

function connect(): Promise<DeviceNews> {
  return new Promise((resolve) => {
    const events = new EventSource(`${deviceSimulatorUrl}/events`);
    events.onmessage = (event) => {
      const news: DeviceNews = JSON.parse(event.data);
      simulatedDevice.tell(news);
      resolve(news);
    };
    events.onerror = () => resolve({});
  });
}

function send() {
  // A plain text needs no permission request of the browser's before it.
  const body = JSON.stringify(unsent);
  unsent = [];
  fetch(`${deviceSimulatorUrl}/reports`, {
    method: 'POST',
    headers: { 'Content-Type': 'text/plain' },
    body,
    keepalive: body.length < 60_000,
  }).catch(() => undefined);
}
