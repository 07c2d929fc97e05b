import { useJsonRC } from '@/services/firebase';

type PartnerEntry = { id?: unknown; show?: unknown };

const none: PartnerEntry[] = [];

/** How the partner's health card is offered; its id comes as a number or as a text. */
export function usePartnerEntry(): PartnerEntry | undefined {
  const partners = useJsonRC('vorna_partners', none);
  return Array.isArray(partners) ? partners.find(({ id }) => String(id) === '1') : undefined;
}
