import { useState } from 'react';
import type { MemberExtract, PurchaseDetail } from '@/records/purchase';
import { isDocumented } from './purchases';

export type Selected = {
  readonly detail: PurchaseDetail;
  /** The name of the purchase's person, and null for the signed-in person. */
  readonly dependent: string | null;
};

/**
 * Holds the chosen purchases, as the newest statement shows them. A purchase leaves the choice when it was
 * requested or has lost a document.
 */
export function useSelection(members: readonly MemberExtract[] = []) {
  const [codes, setCodes] = useState<readonly (string | null)[]>([]);

  const offered = members.flatMap(({ name, data }, position) =>
    data.flatMap(({ detail }): Selected[] =>
      detail && isDocumented(detail) ? [{ detail, dependent: position === 0 ? null : name }] : [],
    ),
  );
  const selection = codes.flatMap(
    (code) => offered.find(({ detail }) => detail.purchase.purchaseCode === code) ?? [],
  );

  /** Chooses the purchase, or removes it if it is chosen already. */
  const toggle = ({ purchase: { purchaseCode } }: PurchaseDetail) =>
    setCodes((last) =>
      last.includes(purchaseCode)
        ? last.filter((code) => code !== purchaseCode)
        : [...last, purchaseCode],
    );

  return { selection, toggle };
}
