import { dialler, linking } from '@/platform/linking';
import { share } from '@/platform/share';
import type { Establishment } from '@/records/establishment';
import { openingHours } from '../texts';
import { maps } from './phoneApps';

export const call = ({ phoneNumber }: Establishment) =>
  // Blanks make it no address at all.
  linking.open(`${dialler}${(phoneNumber ?? '').replace(/\s/g, '')}`);

export const traceRoute = ({ address }: Establishment) =>
  linking.open(`${maps.url}?daddr=${encodeURIComponent(address ?? '')}`);

/** Tells whether the share sheet was shown. */
export async function shareEstablishment(establishment: Establishment): Promise<boolean> {
  const { tradeName, address } = establishment;
  const hours = openingHours(establishment);
  const text = `${tradeName ?? ''} - ${address ?? ''} Horário de funcionamento: ${hours}`;
  try {
    await share.shareText(text, tradeName ?? '');
    return true;
  } catch {
    return false;
  }
}
