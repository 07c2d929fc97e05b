/*
 * Takes the balance id from the parameters of the outer route and hands it to the stack's screen
 * through context.
 */
import { signedInStack } from '@/flows/stack';
import type { VornaBenefitsParams } from '@/routes/vorna-benefits';
import { useRoute } from '@/services/navigation';
import { RequestedBalance } from './RequestedBalance';
import { VornaBenefitsExtract } from './VornaBenefitsExtract';

/** The wallet statement of the old interface. */
export const VornaBenefitsNavigator = () => {
  // The parameters may be absent or lack a balance id; both cases provide undefined, and the cards
  // keep their order.
  const { params } = useRoute<'vorna-benefits'>();
  return (
    <RequestedBalance value={params && 'balanceId' in params ? params.balanceId : undefined}>
      <Stack />
    </RequestedBalance>
  );
};

const Stack = signedInStack<VornaBenefitsParams>({
  screens: { 'vorna-benefits/balance-transaction': VornaBenefitsExtract },
});
