/*
 * Shows the pharmacy, the products and the total of the current refund for a last look, then saves
 * the purchase as done and returns to the overview of steps. All data come from the current
 * refund, so nothing can be edited here. The content scrolls, while the button and a coloured
 * strip behind the status bar stay in place.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { SafeAreaBottom, Screen, useInsets } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import { useNavigation } from '@/services/navigation';
import { saveInvoiceData } from '@/services/refund';
import { theme } from '@/theme';
import { ContinueButton } from '../components/ContinueButton';
import { InvoiceProduct, itemOf } from '../components/InvoiceProduct';
import { useOldestPrescription } from '../prescriptions/useOldestPrescription';
import { useCurrentRefund } from '../useCurrentRefund';
import { useSave } from '../useSave';
import { InvoiceHeader } from './InvoiceHeader';

/** Shows the whole purchase. Its button completes the step. */
export const ConfirmInvoiceInformation = () => {
  const { navigate } = useNavigation();
  const { invoiceData } = useCurrentRefund().currentRefund;
  // The fallbacks let the screen render before there is a purchase or if it has no products. Then
  // the header, the list and the total are all left out and only the footer remains.
  const { establishment, products = [], info } = invoiceData ?? {};
  const { top } = useInsets();
  // Passed to saveInvoiceData together with the purchase, so it has to be read here: a hook can't
  // be called inside the save function.
  const oldest = useOldestPrescription();
  // The status is set on a copy, so the refund in memory isn't changed by the attempt to save. The
  // first function saves, the second is the way on from there.
  const [finish] = useSave(
    () => saveInvoiceData({ ...invoiceData, status: 'DONE' }, oldest),
    () => navigate('refund/steps-refund'),
  );

  // The strip comes after the ScrollView, so it is drawn above the scrolling page. Its height is
  // the top inset, which is known only at run time and therefore isn't in the style sheet. A
  // missing total is shown as 0.
  return (
    <Screen fullScreen statusBarStyle="light-content" statusBarColor={ground}>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.page}>
        {products.length > 0 && (
          <>
            <InvoiceHeader
              title="Confira as informações e se estiver tudo certo, basta continuar"
              store={{
                companyName: establishment?.name,
                cnpj: establishment?.cnpj,
                location: {
                  neighborhood: establishment?.neighborhood,
                  city: establishment?.city?.name,
                  uf: establishment?.state?.abbrev,
                },
              }}
            />
            <View testID="maskedText" style={styles.purchase}>
              <TheText variant="h5" accessibilityRole="header">
                Produtos
              </TheText>
              {products.map((product, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the same product may be there twice
                <View key={place}>
                  <InvoiceProduct item={itemOf(product)} />
                  <Hr />
                </View>
              ))}
              <View style={styles.total}>
                <TheText variant="h4" weight="bold" fullWidth={false}>
                  Valor total
                </TheText>
                <TheText variant="h4" weight="bold" fullWidth={false}>
                  {formatCurrency(info?.totalRefundValue ?? 0)}
                </TheText>
              </View>
            </View>
          </>
        )}
      </ScrollView>
      <View style={[styles.statusBar, { height: top }]} />
      <SafeAreaBottom paddingHorizontal={24} style={styles.footer}>
        <ContinueButton
          onPress={() => {
            // Without a purchase, the spread above would yield an object with nothing but the
            // status, and that would be saved as done.
            if (invoiceData) void finish();
          }}
        />
      </SafeAreaBottom>
    </Screen>
  );
};

/**
 * Has to stay above the styles, which read it while the module loads. The component may stand
 * before it, because it reads it only when it renders.
 */
const ground = theme.palette.primary.main;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.palette.common.white },
  // Keeps the area behind the status bar coloured, because the header scrolls away with the page.
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: ground },
  purchase: { padding: 24 },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    paddingTop: 16,
  },
  footer: { paddingTop: 12 },
});
