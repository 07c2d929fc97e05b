import { useEffect, useState } from 'react';
import { useNavigation } from '@/services/navigation';
import { getCurrentRefund, saveMotive } from '@/services/refund';
import type { Option } from '../components/OptionList';
import { OptionPage } from '../components/OptionPage';
import { useSave } from '../useSave';
import { useRefundReasonEffects } from './useRefundReasonEffects';

/** The first step: why the purchase is to be refunded. */
export const Reasons = () => {
  const { goBack } = useNavigation();
  const { reasonsParsed, getReasonsFromApi, loading } = useRefundReasonEffects();
  const reasonId = useStoredReason();
  const [choose] = useSave(
    ({ id, name }: Option) => saveMotive({ id, description: name, status: 'DONE' }),
    goBack,
  );
  useEffect(() => {
    getReasonsFromApi();
  }, [getReasonsFromApi]);

  return (
    <OptionPage
      names={{ list: 'ReasonList', item: 'ReasonItem' }}
      title="Me diga, qual o motivo para você pedir reembolso?"
      items={reasonsParsed?.map(({ id, label }) => ({ id, name: label }))}
      chosenId={reasonId}
      isLoading={loading}
      onRefresh={getReasonsFromApi}
      onPress={choose}
    />
  );
};

/** The one that the request has already. */
function useStoredReason() {
  const [id, setId] = useState<string | null>();
  useEffect(() => {
    getCurrentRefund().then((refund) => setId(refund?.motive?.id));
  }, []);
  return id;
}
