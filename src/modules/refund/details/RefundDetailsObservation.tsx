import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { TheText } from '@/components/TheText';
import { InformationPanel } from './InformationPanel';

/** Explains why a part of the request is not refunded. */
export const RefundDetailsObservation = ({ motivo }: { motivo?: string | null }) => (
  <InformationPanel Icon={TriangleAlert}>
    <TheText variant="body2" weight="bold" color="textSecondary">
      Observação do time Tavelmira
    </TheText>
    <TheText variant="body2" color="textSecondary">
      {motivo ?? ''}
    </TheText>
  </InformationPanel>
);
