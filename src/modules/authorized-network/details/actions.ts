import { dialler, linking } from '@/platform/linking';
import { share } from '@/platform/share';
import type { Establishment } from '@/records/establishment';
import { openingHours } from '../texts';
import { maps } from './phoneApps';

export const call = ({ phoneNumber }: Establishment) =>
  // An address with blanks can't be opened.
  linking.open(`${dialler}${(phoneNumber ?? '').replace(/\s/g, '')}`);

export const traceRoute = ({ address }: Establishment) =>
  linking.open(`${maps.url}?daddr=${encodeURIComponent(address ?? '')}`);

/** Opens the phone's share sheet. Gives false if it could not be shown. */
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
