import { AmountRows } from '@/components/Money';
import type { PaymentShares } from '@/records/purchase';

/** Says who paid which part. */
export const PaymentRows = ({ payment }: { payment: Omit<PaymentShares, 'total'> }) => (
  <AmountRows
    rows={[
      { label: 'Pago em folha:', value: payment.paidInSheet },
      { label: 'Pago à vista (no caixa):', value: payment.cash },
      { label: 'Pago pela empresa:', value: payment.paidCompany },
    ]}
  />
);
