/*
 * Loads the refused prescriptions and shows them below a notice on how long they can be seen. One
 * `load` function serves both the focus effect and the retry button, so both ask for the same
 * card, group and customer. The query's result goes unchanged to `ListRejectedPrescriptionAI`,
 * which decides what to draw.
 */
import Info from 'lucide-react-native/icons/info';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFocusEffect } from '@/services/navigation';
import { usePrescriptionValidationAI } from '@/services/prescriptions';
import { theme } from '@/theme';
import { ListRejectedPrescriptionAI } from './ListRejectedPrescriptionAI';

/** Lists the refused prescriptions of the signed-in person's own card. */
export function RejectedPrescriptionAI() {
  const [{ beneficiary, company }] = useBeneficiaryService();
  const { getListRejectedPrecriptionPreTransaction, listRejectedPrecriptionPreTransaction } =
    usePrescriptionValidationAI();
  // A person without an active card gives an empty string here, and the request is still made.
  const cardNumber = beneficiary.activeCard?.number ?? '';
  // The codes are sent as numbers: an id of "12" becomes 12, while a missing group becomes NaN.
  const groupCode = Number(company.group?.id);
  const customerCode = Number(company.id);

  // Memoised because the focus effect runs again whenever its callback changes; a new function on
  // each render would request the list over and over.
  const load = useCallback(
    () => getListRejectedPrecriptionPreTransaction(cardNumber, groupCode, customerCode),
    [getListRejectedPrecriptionPreTransaction, cardNumber, groupCode, customerCode],
  );
  useFocusEffect(load);

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.notice}>
        <Info size={20} color={BLUE} />
        <VornaText kind="label" style={styles.text}>
          As receitas médicas reprovadas estarão disponíveis para consulta por um período de 15
          dias.
        </VornaText>
      </View>
      <ListRejectedPrescriptionAI
        queryResult={listRejectedPrecriptionPreTransaction}
        onRetry={load}
      />
    </ScrollView>
  );
}

const BLUE = '#194F8A';

const { palette, font, space, border } = theme.v2;

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    paddingVertical: 20,
    paddingHorizontal: space.lg,
    backgroundColor: palette.neutral.white,
  },
  notice: {
    flexDirection: 'row',
    gap: space.sm,
    padding: space.md,
    borderRadius: border.radius.sm,
    marginBottom: space.md,
    backgroundColor: '#EAF4FF',
  },
  text: { flex: 1, fontFamily: font.family.bold, color: BLUE },
});
