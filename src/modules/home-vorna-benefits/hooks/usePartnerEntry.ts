import { useJsonRC } from '@/services/firebase';

type PartnerEntry = { id?: unknown; show?: unknown };

const none: PartnerEntry[] = [];

/** The partner's health card in the remote configuration. Its id may be a number or a text. */
export function usePartnerEntry(): PartnerEntry | undefined {
  const partners = useJsonRC('vorna_partners', none);
  return Array.isArray(partners) ? partners.find(({ id }) => String(id) === '1') : undefined;
}
