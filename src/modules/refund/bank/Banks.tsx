/*
 * Loads the banks on opening and shows them as options, with the code as id and the current bank
 * marked. The choice isn't stored here but goes through the onChangeBank route parameter.
 */
import { useEffect } from 'react';
import { useNavigation, useRoute } from '@/services/navigation';
import { OptionPage } from '../components/OptionPage';
import { useRefundBanksEffects } from './useRefundBanksEffects';

/** Lets the user choose a bank, and gives it to the form that has opened this screen. */
export const Banks = () => {
  const { goBack, isFocused } = useNavigation();
  const { onChangeBank, bankCode } = useRoute<'refund/banks'>().params ?? {};
  const { banksParsed, getBanksFromApi, loading } = useRefundBanksEffects();
  useEffect(() => {
    getBanksFromApi();
  }, [getBanksFromApi]);

  return (
    <OptionPage
      names={{ list: 'BankList', item: 'BankListItem' }}
      title="Informe um banco"
      items={banksParsed?.map((bank) => ({ id: bank.code, name: bank.codeWithName, bank }))}
      chosenId={bankCode}
      isLoading={loading}
      onRefresh={getBanksFromApi}
      onPress={({ bank }) => {
        // A second quick press finds the screen out of focus and stops. Without this, it would go
        // back twice and leave the form, too.
        if (!isFocused()) return;
        goBack();
        onChangeBank?.(bank);
      }}
    />
  );
};
