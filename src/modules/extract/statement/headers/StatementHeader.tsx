/*
 * Chooses one of three headers and gives it the amounts it needs. A closed cycle is tested first,
 * so `InvoiceClose` serves every company; only for an open cycle do the app benefits decide
 * between `ForYouHeader` and `ExtractHeader`.
 */
import {
  balanceByCycle,
  massifiedBalance,
  type useFamilyStatement,
  useHasAppBenefits,
} from '@/services/statement';
import { ExtractHeader } from './ExtractHeader';
import { ForYouHeader } from './ForYouHeader';
import { InvoiceClose } from './InvoiceClose';
import { useHeaderFlags } from './useHeaderFlags';

type StatementHeaderProps = Pick<
  ReturnType<typeof useFamilyStatement>,
  'statement' | 'cycle' | 'cycleTexts' | 'status'
>;

/** The header of the selected cycle: the limits of the current one, or the total of a closed one. */
export const StatementHeader = ({ statement, cycle, cycleTexts, status }: StatementHeaderProps) => {
  // The hooks stand before the early returns, because they must run in the same order on every
  // render.
  const isMassified = useHasAppBenefits();
  const features = useHeaderFlags();
  const isLoading = status === 'loading';
  // Computed for all companies, but passed on only where `isMassified` is true.
  const massified = massifiedBalance(statement, cycle);

  if (cycleTexts.isClosed) {
    return (
      <InvoiceClose
        month={cycleTexts.month}
        balance={balanceByCycle(statement, cycle)}
        massified={isMassified ? massified : undefined}
        features={features}
        isLoading={isLoading}
      />
    );
  }
  if (isMassified) return <ForYouHeader balance={massified} isLoading={isLoading} />;
  return <ExtractHeader statement={statement} features={features} isLoading={isLoading} />;
};
