import { useEffect } from 'react';
import { Entrance } from '@/components/Box';
import { Screen } from '@/components/Screen';
import { ExtractHeader } from '@/modules/vorna-benefits';
import { useNavigation } from '@/services/navigation';

/** Goes back at once, because there is no list of transactions to show. */
export const VornaBenefitsTransactions = () => {
  const { goBack } = useNavigation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: must go back only once
  useEffect(goBack, []);
  return (
    <Screen fullScreen>
      <Entrance animation="bounceInRight">
        <ExtractHeader />
      </Entrance>
    </Screen>
  );
};
