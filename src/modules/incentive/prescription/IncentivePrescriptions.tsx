/*
 * Loads the earlier prescriptions of one card whenever the screen gains focus, shows each with its
 * picture and date, and binds the one the user picks to the current sale. The card number is
 * derived from the sale and the beneficiary, while the list and its loading flag come from the
 * prescription hook. Binding is one exclusive action shared by the whole list, so every "Avançar"
 * button turns busy together. After a successful binding the screen that opened this one is told
 * through `onGoBack`, and the user is taken back if this screen is still in front.
 */
import Search from 'lucide-react-native/icons/search';
import { useCallback } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { DocumentPicture } from '@/components/DocumentPicture';
import { LoadingPage } from '@/components/Loading';
import { Page } from '@/components/Page';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import { logEvent, reportFailure } from '@/services/analytics';
import { useCurrentSale } from '@/services/app-state';
import { useBeneficiaryService } from '@/services/beneficiary';
import { formatDate } from '@/services/dates';
import { useExclusive } from '@/services/exclusive';
import { getClient } from '@/services/graphql';
import { useFocusEffect, useNavigation, useRoute } from '@/services/navigation';
import {
  isPurchase,
  MUTATION_BIND_PRESCRIPTION,
  type Prescription,
  toTransaction,
  usePrescriptionEffects,
} from '@/services/prescriptions';
import { usePausedRecording } from '@/services/session-recording';
import { useStatus } from '@/services/status';
import { theme } from '@/theme';
import { requestHeader } from '../request/header';

/** Lists the prescriptions that were sent before, so that one of them can be used for this purchase. */
export const IncentivePrescriptions = () => {
  // `isFocused` is called after the mutation has ended, so it answers for that moment and not for
  // the last render.
  const { goBack, navigate, isFocused } = useNavigation();
  // The route may have been opened without params, so `onGoBack` can be undefined and is called
  // with `?.` below.
  const { onGoBack } = useRoute<'incentive/prescription'>().params ?? {};
  const [{ beneficiary }] = useBeneficiaryService();
  const { currentSale } = useCurrentSale();
  const { addError, addSuccess } = useStatus();
  const { requestPrescriptionsApi, prescriptionListApi, loading } = usePrescriptionEffects();
  usePausedRecording();

  // The service may refuse a card that was replaced after the purchase.
  const dependentsCard = beneficiary.dependents?.find(
    (dependent) => dependent?.activeCard?.number === currentSale?.cardNumber,
  )?.activeCard;
  // A sale on the active card of a dependent uses that card. Any sale whose number matches no
  // dependent's active card falls back to the active card of the beneficiary.
  const cardNumber = (dependentsCard ?? beneficiary.activeCard)?.number;
  // `useCallback` keeps the effect the same between renders. A new function on each render would
  // start the request again while the screen is in focus.
  useFocusEffect(
    useCallback(() => {
      // Without a card number there is nothing to ask for, and the list stays as the hook has it.
      if (cardNumber) void requestPrescriptionsApi({ cardNumber });
    }, [cardNumber, requestPrescriptionsApi]),
  );

  const [selectPrescription, isBinding] = useExclusive(
    async ({ id }: Prescription) => {
      // Ends quietly without an id or with a sale that isn't a purchase. The check also narrows
      // the type of `currentSale`, which `toTransaction` needs below.
      if (!id || !isPurchase(currentSale)) return;
      try {
        // Awaited inside the `try`, so a rejected mutation reaches the `catch`, and the steps
        // after the block run only once the prescription is bound.
        await getClient('upload').mutate({
          mutation: MUTATION_BIND_PRESCRIPTION,
          variables: { prescriptionsIDs: [id], transaction: toTransaction(currentSale) },
        });
      } catch (failure) {
        logEvent('bindPrescription onError');
        reportFailure(failure);
        if (isFocused()) return;
        const message = 'Não foi possível usar a receita nesta compra. Tente novamente.';
        return addError({ message, isVorna: true });
      }
      // Runs even if the user has left this screen, because the prescription is bound by now. It
      // comes before `goBack`, so the opener has been told by the time it is in front again.
      onGoBack?.();
      // Going back is right only while this screen is in front. Otherwise it would close whatever
      // the user has opened since, so a message tells the result instead.
      if (isFocused()) return goBack();
      addSuccess({ message: 'Receita enviada com sucesso!', isVorna: true });
    },
    { lock: `prescription-of-${currentSale?.purchaseCode}` },
  );

  // This return has to stay below all hooks, because React needs them to run in the same order on
  // every render.
  if (loading) return <LoadingPage />;
  return (
    <Page header={requestHeader} contentStyle={styles.page}>
      {prescriptionListApi.map((prescription) => (
        <Surface key={prescription.id} outlined style={styles.card}>
          <View style={styles.picture}>
            <DocumentPicture uri={prescription.storage} iconColor={palette.primaryVorna.key} />
          </View>
          <View style={styles.texts}>
            <VornaText kind="action" tone="link">
              Receita
            </VornaText>
            <VornaText kind="secondary" tone="quiet">
              {formatDate(prescription.uploadedAt)}
            </VornaText>
            <View style={styles.actions}>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="Ver receita"
                onPress={() =>
                  navigate('incentive/showDocument', { uri: prescription.storage ?? '' })
                }
                style={({ pressed }) => [styles.show, pressed && styles.pressed]}
              >
                <Search size={24} color={palette.neutral[900]} />
              </Pressable>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="Avançar"
                accessibilityState={{ disabled: isBinding, busy: isBinding }}
                disabled={isBinding}
                hitSlop={30}
                onPress={() => selectPrescription(prescription)}
                style={({ pressed }) => pressed && styles.pressed}
              >
                {isBinding ? (
                  <ActivityIndicator size="small" color={palette.primaryVorna.key} />
                ) : (
                  <VornaText kind="action" tone="link">
                    Avançar
                  </VornaText>
                )}
              </Pressable>
            </View>
          </View>
        </Surface>
      ))}
    </Page>
  );
};

const { palette, space } = theme.v2;

/**
 * The "Ver receita" button is 48 wide around an icon of 24, which leaves 12 on each side. The left
 * margin of -12 takes back exactly that blank, so a change of either size needs a new margin.
 */
const styles = StyleSheet.create({
  page: { gap: space.md },
  card: { flexDirection: 'row', gap: space.md },
  picture: { width: 80, height: 100 },
  texts: { flex: 1, gap: space.xxs },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // Puts the icon in line with the texts, although its touch area is wider.
  show: {
    width: 48,
    height: 48,
    marginLeft: -12,
    alignItems: 'center',
    justifyContent: 'center',
    // Keeps this button above the wide touch area of "Avançar".
    zIndex: 1,
  },
  pressed: { opacity: 0.72 },
});
