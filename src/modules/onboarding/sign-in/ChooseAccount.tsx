/*
 * Shows the profiles of the signed-in person and stores the one that is tapped. A tap first checks
 * that the session is still valid, then swaps the list for a spinner, saves the position and goes
 * on to 'initializing'.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { PageTitle } from '@/components/PageTitle';
import { Screen, useInsets } from '@/components/Screen';
import { useLeaveIfExpired } from '@/flows/route-guard';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { AccountList } from './AccountList';

/** Asks people with several profiles which profile they want to use. */
export const ChooseAccount = () => {
  const [{ data }, { saveSelectedBeneficiaryProfile }] = useBeneficiaryService();
  const { navigate } = useNavigation();
  const leaveIfExpired = useLeaveIfExpired();
  const [isBusy, setIsBusy] = useState(false);
  const { top } = useInsets();

  // A person who comes back can choose again.
  useFocusEffect(useCallback(() => setIsBusy(false), []));

  const [choose] = useExclusive(async (position: number) => {
    // An expired session ends the choice here, before the spinner shows or anything is saved.
    if (await leaveIfExpired()) return;
    // Nothing in this function sets it back: the spinner stays during the navigation, and the
    // focus effect above clears it.
    setIsBusy(true);
    await saveSelectedBeneficiaryProfile(position);
    // Waits for the save, so the next screen starts with the chosen profile.
    navigate('initializing');
  });

  // The top padding is at least 48: an inset of 20 gives 48, an inset of 59 gives 59.
  return (
    <Screen fullScreen bgcolor={theme.palette.background.greyLight}>
      <View style={[styles.column, { paddingTop: Math.max(48, top) }]}>
        <View style={styles.title}>
          <PageTitle label="Com qual perfil você quer entrar?" />
        </View>
        {isBusy ? (
          <Loading centered />
        ) : (
          <AccountList data={data.beneficiaryProfiles ?? []} onPress={choose} />
        )}
      </View>
    </Screen>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, paddingHorizontal: 16 },
  title: { minHeight: 50 },
});
