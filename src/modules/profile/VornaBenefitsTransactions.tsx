import { useEffect } from 'react';
import { Entrance } from '@/components/Box';
import { Screen } from '@/components/Screen';
import { ExtractHeader } from '@/modules/vorna-benefits';
import { useNavigation } from '@/services/navigation';

/** Nothing is to be seen here: whoever gets to it returns at once. */
export const VornaBenefitsTransactions = () => {
  const { goBack } = useNavigation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, however often it is drawn
  useEffect(goBack, []);
  return (
    <Screen fullScreen>
      <Entrance animation="bounceInRight">
        <ExtractHeader />
      </Entrance>
    </Screen>
  );
};
