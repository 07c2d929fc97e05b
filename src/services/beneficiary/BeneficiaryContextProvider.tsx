/*
 * Runs `useBeneficiary` in one place, shares its state and actions with the tree below and
 * registers `resetBeneficiary` for the session reset.
 */
import { type PropsWithChildren, useMemo } from 'react';
import { useSessionReset } from '@/services/session-reset';
import { BeneficiaryContext } from './BeneficiaryContext';
import { useBeneficiary } from './useBeneficiary';

export function BeneficiaryContextProvider({ children }: PropsWithChildren) {
  const [state, actions] = useBeneficiary();
  useSessionReset(actions.resetBeneficiary);
  // Keeps the same pair until a part changes, so readers don't render without need.
  const value = useMemo(() => [state, actions] as const, [state, actions]);
  return <BeneficiaryContext value={value}>{children}</BeneficiaryContext>;
}
