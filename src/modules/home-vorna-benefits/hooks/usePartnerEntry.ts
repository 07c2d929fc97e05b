import { useJsonRC } from '@/services/firebase';

type PartnerEntry = { id?: unknown; show?: unknown };

/** The list may have gaps. */
const none: (PartnerEntry | null)[] = [];

/** The partner's health card in the remote configuration. Its id may be a number or a text. */
export function usePartnerEntry(): PartnerEntry | undefined {
  const partners = useJsonRC('vorna_partners', none);
  if (!Array.isArray(partners)) return undefined;
  return partners.find((entry) => String(entry?.id) === '1') ?? undefined;
}
