/*
 * Shows the purchase code of one person, with the time that it has left. Every render derives the
 * code, the seconds and the time step from the same `now`, so the ring, the text and the list of
 * people change together. The signed-in person is the default until somebody is chosen from the
 * list. If no code can be formed, the ring is empty and the message tells of the failure.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/PageTitle';
import { SafeAreaBottom } from '@/components/Screen';
import { SelectUser } from '@/components/SelectUser';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import type { SelectedUser } from '@/records/prescription';
import { selectedUser, useBeneficiaryService } from '@/services/beneficiary';
import { useIsFocused } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { useStatus } from '@/services/status';
import { shortName } from '@/services/text';
import { useNow } from '@/services/timing';
import { theme } from '@/theme';
import { getRemainingTime, purchaseCode, stepOf } from './purchaseCode';
import { Ring } from './Ring';
import { FAILURE, TokenMessage } from './TokenMessage';

/**
 * The code that people show in the pharmacy. It is calculated from the card's number and the phone's clock,
 * so it works without a connection.
 */
export const Token = () => {
  const [{ beneficiary }] = useBeneficiaryService();
  const [chosen, choose] = useState<SelectedUser>();
  /** The time step in which the list of people was opened. The list closes when the code changes. */
  const [choosingIn, chooseIn] = useState<number>();
  const isFocused = useIsFocused();
  const now = useNow();
  const { addError } = useStatus();
  usePausedRecording();

  // The selected user is completed with the CPF from the beneficiary's identity; null becomes
  // undefined, as the optional field expects.
  const user = { ...selectedUser(beneficiary), cpf: beneficiary.person?.identity ?? undefined };
  // The choice lives in this component's state, so it is lost when the screen is unmounted.
  const person = chosen ?? user;
  const code = purchaseCode(person.cardNumber, now);
  // Once true, this stays true. Switching between people with and without a card therefore doesn't
  // report the failure again.
  const [hasEverFailed, setHasEverFailed] = useState(false);
  // Depends on the code and not on the time, so it doesn't run again each second while the code
  // stays the same.
  useEffect(() => {
    if (!code) setHasEverFailed(true);
  }, [code]);
  useEffect(() => {
    if (hasEverFailed) addError({ message: FAILURE });
  }, [hasEverFailed, addError]);
  // The button for changing the person appears if there is any dependent, but the list offers just
  // those whose active card has a number, as a code needs one.
  const dependents = (beneficiary.dependents ?? []).filter((dependent) => dependent !== null);

  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <ScrollView contentContainerStyle={styles.page}>
        <PageTitle label="" back safeArea backColor="white" />
        <View style={styles.content}>
          <TheText weight="bold" color="white" align="center">
            {shortName(person.name)}
          </TheText>
          <Ring secondsLeft={code ? getRemainingTime(now) : 0} code={code} />
          <TokenMessage time={code ? getRemainingTime(now) : undefined} />
        </View>
        {dependents.length > 0 && (
          <SafeAreaBottom minBottom={24} style={styles.bottom}>
            <TheButton color="white" size="large" fullWidth onPress={() => chooseIn(stepOf(now))}>
              Trocar usuário
            </TheButton>
          </SafeAreaBottom>
        )}
      </ScrollView>
      {choosingIn === stepOf(now) && (
        <SelectUser
          show
          user={user}
          dependents={dependents.filter(({ activeCard }) => activeCard?.number)}
          onSelect={(selected) => {
            choose(selected);
            // Clearing the step closes the list at once. Otherwise it would stay until the code
            // changes: opened at 15:00:10, it closes at 15:00:30.
            chooseIn(undefined);
          }}
          onClose={() => chooseIn(undefined)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.primary.main },
  page: { flexGrow: 1, paddingHorizontal: 24 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    paddingBottom: 24,
  },
  bottom: { alignSelf: 'center', width: '90%' },
});
