import { tokenUse } from './tokens';

/** An entry of the log of what the app did, which `GET /control/log` gives. */
export interface LogEntry {
  /** The position in the log, from 1. */
  id: number;
  at: string;
  /**
   * - "request": what a service was asked: method, path, operation, variables or body, headers, status
   * - "event": analytics; "crash": a crash-log line; "upload": a stored file; "document": a stored record
   * - "mail": a message to a person; "customer": a family that the partner pharmacy has registered
   * - any other: what the app did with the simulated phone
   */
  kind: string;
  [member: string]: unknown;
}

export class Log {
  entries: LogEntry[] = [];
  private last = 0;

  /** Adds an entry. Passwords, tokens and files in its data are replaced by the name of their kind. */
  record(kind: string, data: Record<string, unknown>): LogEntry {
    this.last += 1;
    const hidden = Object.entries(data).map(([name, value]) => [name, hideSecrets(value, name)]);
    const entry: LogEntry = {
      ...Object.fromEntries(hidden),
      id: this.last,
      at: new Date().toISOString(),
      kind,
    };
    this.entries.push(entry);
    return entry;
  }

  clear(): void {
    this.entries = [];
    this.last = 0;
  }
}

const secretName =
  /(password|senha|secret|verifier)$|^(key|pin|client_secret|verificationcode|recaptchatoken)$/i;
const token = /[\w-]+\.[\w-]+\.[\w-]{43}/g;

function hideSecrets(value: unknown, name = ''): unknown {
  if (typeof value === 'string') {
    if (value !== '' && secretName.test(name)) return '[secret]';
    if (name === 'base64') return '[file]';
    return value.replace(token, (text) => {
      const use = tokenUse(text);
      return use ? `[${use} token]` : text;
    });
  }
  if (Array.isArray(value)) return value.map((item) => hideSecrets(item, name));
  if (typeof value === 'object' && value !== null) {
    return Object.fromEntries(
      Object.entries(value).map(([key, item]) => [key, hideSecrets(item, key)]),
    );
  }
  return value;
}
