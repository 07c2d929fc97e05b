import { EmptyBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { useNavigation, useRoute } from '@/services/navigation';
import { InvoiceForm } from '../components/InvoiceForm';

/** The screen on which the user checks or completes the invoice and sends it. */
export const InvoicesOverview = () => {
  const { goBack } = useNavigation();
  const { params } = useRoute<'invoice/overview'>();
  if (params?.saleData) return <InvoiceForm {...params} />;
  return (
    <Page header={{}}>
      <EmptyBlock action={{ label: 'Voltar', onPress: goBack }}>
        Para enviar uma nota fiscal, abra a compra no extrato do seu benefício.
      </EmptyBlock>
    </Page>
  );
};
