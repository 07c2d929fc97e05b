import { FirebaseApp } from '@/services/firebase';
import { inTime } from '@/services/timing';
import { settings } from '@/settings';

type Beneficiary = {
  readonly id?: string | null;
  readonly activeCard?: { readonly number?: string | null } | null;
};

/** Copies a prescription into the incentive's folder and gives the address of the copy. */
export async function getNewUrlForPrescription(url: string, beneficiary: Beneficiary) {
  if (!/^https?:\/\//i.test(url)) throw new Error('The prescription has no web address');
  const name = url.split(`/${settings.PRESCRIPTION_BUCKET}/`)[1]?.match(/^(.+)\?/)?.[1];
  if (!name) throw new Error('The address is none of a stored prescription');

  // The address alone opens the file, so no token or other header is sent.
  const bytes = await inTime(async (signal) => {
    const answer = await fetch(url, { signal });
    if (!answer.ok) throw new Error(`The stored prescription answered ${answer.status}`);
    const content = new Uint8Array(await answer.arrayBuffer());
    if (isBrokenOff(answer, content)) throw new Error('The stored prescription came in part');
    return content;
  });
  const owner = { id: beneficiary.id, cardNumber: beneficiary.activeCard?.number };
  const folder = 'healthPrescriptionPhoto';
  const { bucketUrl } = await new FirebaseApp().uploadBufferToFirestore(bytes, name, owner, folder);
  return bucketUrl;
}

/** Whether the download ended early. Android treats an incomplete answer as a complete one. */
function isBrokenOff({ headers }: Response, content: Uint8Array) {
  return !headers.get('content-encoding') && content.length < Number(headers.get('content-length'));
}
