/*
 * Shows the success page with a single button that goes back. useInvoiceService resets the stack
 * to this screen alone before it appears, so going back can't reopen the form of an invoice that
 * was already sent.
 */
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import { IconTile } from '@/components/icons';
import { OutcomePage } from '@/components/OutcomePage';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

/**
 * Shade 0 fills the tile and shade 600 draws the receipt on it.
 */
const { supportSucess } = theme.v2.palette;

/** Says that the invoice was accepted. Every way back leads to the purchase. */
export const InvoicesConfirmation = () => {
  const { goBack } = useNavigation();
  return (
    <OutcomePage
      icon={
        <IconTile color={supportSucess[0]}>
          <ReceiptText size={56} strokeWidth={1.5} color={supportSucess[600]} />
        </IconTile>
      }
      title="Nota Fiscal enviada com sucesso!"
      titleStyle={{ fontSize: 20, color: '#454D66' }}
      buttonLabel="OK, ENTENDI"
      onPress={goBack}
    />
  );
};
