import { deliver, findOutcome } from '@/services/delivery';
import { getItem, setItem } from '@/services/storage';

/** The phone keeps this entry when the app is ended and after a sign-out. */
const KEY = 'incentive_open_request';

type Options<Details> = {
  /** The form that sends the requests. Each form has at most one request whose end isn't known. */
  form: string;
  beneficiaryId: string | null | undefined;
  /** Whether the gateway has received the request with these details, which was sent at this time. */
  hasArrived: (details: Details, sentAt: number) => Promise<boolean>;
};

/**
 * Sends a person's requests for the incentive, so that none arrives twice. `Details` are what the phone has
 * to remember to find a request whose answer is missing.
 */
export function requestsOf<Details extends object>({
  form,
  beneficiaryId,
  hasArrived,
}: Options<Details>) {
  const name = `${form} ${beneficiaryId}`;
  type Note = Details & { readonly sentAt: number };
  const read = async (): Promise<Note | undefined> => (await readAll())[name];
  const write = async (note?: Note) =>
    setItem(KEY, JSON.stringify({ ...(await readAll()), [name]: note }));
  const searchFor = (details: Details) => ({
    look: async (sentAt: number) => (await hasArrived(details, sentAt)) || undefined,
    forget: async (sentAt: number) => {
      if ((await read())?.sentAt === sentAt) await write();
    },
  });

  /** Notes that the user knows that the last request has arrived. If this fails, it is found once more. */
  const end = () => write().catch(() => undefined);

  return {
    end,

    /**
     * Finds out what has become of the last request, for example if the app was ended while it was sent.
     * Gives its details if it turns out to have arrived, until `end` is called. Call this before `send`.
     */
    settle: async (): Promise<Details | undefined> => {
      const open = await read();
      return open && (await findOutcome(open.sentAt, searchFor(open))) ? open : undefined;
    },

    /** Sends a request. Gives whether it has arrived, and fails if nobody knows. */
    send: async (details: Details, request: () => Promise<unknown>) => {
      const isSent = await deliver({
        ...searchFor(details),
        note: (sentAt) => write({ ...details, sentAt }),
        send: async () => Boolean(await request()) || undefined,
      });
      if (isSent) await end();
      return Boolean(isSent);
    },
  };
}

async function readAll() {
  const stored = await getItem(KEY);
  try {
    // Earlier versions noted the address of a receipt, which opens without a sign-in.
    return JSON.parse(stored ?? '{}', (key, value) => (key === 'receiptUrl' ? undefined : value));
  } catch {
    // An unreadable entry must not keep people from asking for ever.
    return {};
  }
}
