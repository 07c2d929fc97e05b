/*
 * Puts the list of refund requests, its loading, failure and empty states and the floating button
 * on one screen. Each time the screen gets the focus, the list and, if needed, the bank account
 * are loaded. The button starts a request for the holder, or first lets the user choose a person
 * if there are dependents. An earlier request that turns out to have arrived leads back to load,
 * so that the list can show it.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { LoadFailure } from '@/components/LoadFailure';
import { Loading } from '@/components/Loading';
import { SafeArea, Screen } from '@/components/Screen';
import { SelectUser } from '@/components/SelectUser';
import {
  selectedUser,
  useBeneficiaryService,
  useIsRequiredPaymentAccount,
} from '@/services/beneficiary';
import { withoutGaps } from '@/services/graphql';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import { usePaymentAccount } from '../bank/usePaymentAccount';
import { EmptyRefundState } from './EmptyRefundState';
import { FloatButton } from './FloatButton';
import { RefundList } from './RefundList';
import { useNewRefund } from './useNewRefund';
import { useRefunds } from './useRefunds';

/** The requests of the last months, and the button for a new one. */
export const MyRefunds = () => {
  const { goBack } = useNavigation();
  const [{ beneficiary }] = useBeneficiaryService();
  const { loadAccount, getAccount } = useLastAccount();
  // The account may have been refused before the session was bound to the card, so loadAccount is
  // handed over to be repeated after the binding.
  const { refunds, loading, getRefundsFromApi } = useRefunds(loadAccount);
  const [isAtTop, setIsAtTop] = useState(true);
  const [isChoosing, setIsChoosing] = useState(false);

  // Used for the focus, for the retry and after an arrival. The button becomes wide again with it,
  // because isAtTop is otherwise set only by scrolling.
  const load = useCallback(() => {
    // The list starts at its top again.
    setIsAtTop(true);
    getRefundsFromApi();
  }, [getRefundsFromApi]);
  useFocusEffect(load);

  const holder = selectedUser(beneficiary);
  const [start, isStarting] = useNewRefund({ getAccount, onArrived: load });
  // One dependent is enough to open the choice. In it, those without an active card are left out.
  const dependents = withoutGaps(beneficiary.dependents);

  return (
    <Screen fullScreen statusBarColor="#EFEFEF">
      <SafeArea>
        <View style={styles.back}>
          <BackButton
            testID="MyRefunds-backButton"
            align="flex-start"
            leftMargin={false}
            onPress={goBack}
          />
        </View>
        {loading ? (
          <Loading centered />
        ) : !refunds ? (
          <View style={styles.failure}>
            <LoadFailure text="Não foi possível carregar seus reembolsos" onRetry={load} />
          </View>
        ) : refunds.length > 0 ? (
          <RefundList refunds={refunds} onScrolled={setIsAtTop} />
        ) : (
          <EmptyRefundState />
        )}
      </SafeArea>
      <FloatButton
        label="pedir reembolso"
        isWide={isAtTop}
        isBusy={isStarting}
        onPress={() => (dependents.length > 0 ? setIsChoosing(true) : start(holder))}
      />
      {isChoosing && (
        <SelectUser
          show
          user={holder}
          dependents={dependents.filter(({ activeCard }) => activeCard)}
          onSelect={(person) => {
            // Closes the choice first, so that the busy button is in view while the request is
            // being prepared.
            setIsChoosing(false);
            start(person);
          }}
          onClose={() => setIsChoosing(false)}
        />
      )}
    </Screen>
  );
};

/** The bank account for a new request, if the company asks for one. */
function useLastAccount() {
  const [{ beneficiary }] = useBeneficiaryService();
  const isRequired = useIsRequiredPaymentAccount();
  const { getPaymentAccountFromApi, getLastAccount } = usePaymentAccount();
  const id = beneficiary.profile?.id;
  // Does nothing if no account is required or there is no profile, for example after a sign-out.
  const loadAccount = useCallback(() => {
    if (isRequired && id) getPaymentAccountFromApi(id);
  }, [isRequired, id, getPaymentAccountFromApi]);
  useFocusEffect(loadAccount);
  // Null stands for a request that needs no account. The account is read when getAccount is
  // called, not when the screen is drawn, so a start uses what has been loaded by then.
  return { loadAccount, getAccount: () => (isRequired ? getLastAccount() : null) };
}

const styles = StyleSheet.create({
  // Puts the arrow itself, not its touch area, in line with the title and with the next screens.
  back: { paddingHorizontal: 16, paddingTop: 16 },
  // The floating button only needs room below the message. Equal room above keeps the message in the middle.
  failure: { flex: 1, paddingVertical: 80 },
});
