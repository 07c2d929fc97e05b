/*
 * Lists the profiles from the beneficiary service and turns a pressed card into a saved selection,
 * followed by the move to the initializing route. While this runs, a loading indicator takes the
 * place of the list, so no second card can be pressed. The busy state outlasts a successful choice
 * and ends when the screen gets the focus again.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { MODULE } from '@/routes';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { AccountList } from '../components/AccountList';

/** For people with several profiles: which one to use the app with. */
export const ChooseAccount = () => {
  const [{ data }, { saveSelectedBeneficiaryProfile }] = useBeneficiaryService();
  const { navigate } = useNavigation();
  const [isBusy, setIsBusy] = useState(false);

  // Whoever comes back may choose again.
  useFocusEffect(useCallback(() => setIsBusy(false), []));

  // `position` comes from the list built from `beneficiaryProfiles` and is saved as it is, so the
  // list must keep the order of that data.
  const choose = async (position: number) => {
    setIsBusy(true);
    // The save is awaited first, so that the next screen does not start before the selection is
    // stored.
    await saveSelectedBeneficiaryProfile(position);
    navigate(MODULE.INITIALIZING);
  };

  return (
    <Page background="grey" contentStyle={styles.content}>
      <VornaText kind="title">Com qual perfil você quer entrar?</VornaText>
      {isBusy ? (
        <View style={styles.busy}>
          <Loading />
        </View>
      ) : (
        <AccountList data={data.beneficiaryProfiles ?? []} onPress={choose} />
      )}
    </Page>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { paddingTop: space.xxl, gap: space.lg },
  busy: { flex: 1, justifyContent: 'center' },
});
