/*
 * Turns the dates of a refund into a position on the time line and puts panels with the payment
 * date and the amount below it. The refund comes in already formatted, so the dates are shown as
 * they are.
 */
import Calendar from 'lucide-react-native/icons/calendar';
import CircleDollarSign from 'lucide-react-native/icons/circle-dollar-sign';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import type { CompleteRefund } from '../models/requests';
import { useHasPaymentForecast } from '../useHasPaymentForecast';
import { InformationPanel } from './InformationPanel';
import { TimeLine } from './TimeLine';

/** The progress of a request, and the amount that will be paid. */
export const RefundProgress = ({ refund }: { refund: CompleteRefund }) => {
  const { openAt, validateAt, creditAt, expectedPaymentDate, refundValue } = refund;
  // Decides whether the date panel appears at all. The date itself just picks the text: without
  // one, the panel says that it will be announced later.
  const hasForecast = useHasPaymentForecast();
  // The latest stage with a date wins: creditAt gives 2 even if validateAt is empty, validateAt
  // alone gives 1, and without both the position is 0, whether or not openAt is filled.
  return (
    <>
      <TimeLine
        labels={[
          { label: 'Envio da\nsolicitação', description: openAt },
          { label: 'Validação da\nsolicitação', description: validateAt },
          { label: 'Envio para\ncrédito', description: creditAt },
        ]}
        currentPosition={creditAt ? 2 : validateAt ? 1 : 0}
      />
      {hasForecast && (
        <InformationPanel Icon={Calendar}>
          <TheText variant="body2" weight="bold" color="textSecondary">
            {expectedPaymentDate
              ? `Data prevista para o pagamento do reembolso: ${expectedPaymentDate}`
              : 'A data prevista de reembolso será informada após o processo de fechamento.'}
          </TheText>
        </InformationPanel>
      )}
      <InformationPanel Icon={CircleDollarSign}>
        <TheText variant="body2" weight="bold" color="textSecondary">
          {`Valor do reembolso a ser depositado\n${formatCurrency(refundValue)}`}
        </TheText>
      </InformationPanel>
    </>
  );
};
