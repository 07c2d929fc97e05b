/*
 * Shows the purchase that was just read or typed and saves it when the user confirms. The same
 * object is displayed and saved, so the user confirms exactly what is stored. From here the way
 * leads on to the products, back to the previous step, or to the first form for corrections.
 */
import { useBackKey } from '@/components/Header';
import { TheButton } from '@/components/TheButton';
import { useRouteContext } from '@/services/app-state';
import { useNavigation } from '@/services/navigation';
import { saveInvoiceData } from '@/services/refund';
import { ContinueButton } from '../components/ContinueButton';
import { StepPage } from '../components/StepPage';
import { useSave } from '../useSave';
import { PreviewPurchaseInformation } from './PreviewPurchaseInformation';
import { useKeptPurchase } from './useKeptPurchase';
import { purchaseOf } from './useStoredPurchase';

/** Shows the purchase, so that the user can compare it with the receipt before adding products. */
export const ConfirmPurchaseInformation = () => {
  const { navigate } = useNavigation();
  const { routeContext } = useRouteContext();
  const purchase = useKeptPurchase();
  const { info, establishment } = purchase;
  // ConfirmCupom only hands its values along, so this is the place where the typed date and number
  // reach saveInvoiceData.
  const [proceed] = useSave(
    () => saveInvoiceData(purchase),
    () => navigate('refund/products'),
  );
  // There are two ways to this screen, and back has to follow the one taken. After a scan, that is
  // the form for date and number; otherwise it is the purchase screen, where openManualy selects
  // the typed view instead of the introduction.
  const back = () =>
    routeContext?.isQrCodeRead
      ? navigate('refund/confirm-cupom')
      : navigate('refund/purchase-information', { openManualy: true });
  useBackKey(back);

  // The preview needs both info and establishment. If one is missing, the page stays empty but
  // keeps its buttons, so the user can still go and edit the data.
  return (
    <StepPage
      title="Confira no cupom se os dados que encontrei estão corretos"
      back={back}
      footer={
        <>
          <ContinueButton onPress={proceed} />
          <TheButton
            testID="ConfirmPurchaseInformation-editButton"
            fullWidth
            variant="text"
            color="primary"
            accessibilityLabel="Editar Dados"
            onPress={() => navigate('refund/purchase-information', { filled: purchaseOf(info) })}
          >
            Editar Dados
          </TheButton>
        </>
      }
    >
      {info && establishment && (
        <PreviewPurchaseInformation
          companyName={establishment.name}
          coupon={info.couponNumber}
          cnpj={info.cnpj}
          purchaseDate={info.purchaseDate}
          city={establishment.city?.name}
          state={establishment.state?.abbrev}
          neighborhood={establishment.neighborhood}
        />
      )}
    </StepPage>
  );
};
