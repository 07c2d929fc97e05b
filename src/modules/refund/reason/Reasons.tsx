/*
 * Loads the reasons when the screen opens and shows them as options, with the one already stored
 * in the request marked as chosen. Pressing one saves it as the request's motive with the status
 * DONE.
 */
import { useEffect } from 'react';
import { useNavigation } from '@/services/navigation';
import { saveMotive } from '@/services/refund';
import type { Option } from '../components/OptionList';
import { OptionPage } from '../components/OptionPage';
import { useCurrentRefund } from '../useCurrentRefund';
import { useSave } from '../useSave';
import { useRefundReasonEffects } from './useRefundReasonEffects';

/** The first step: the reason for the refund. */
export const Reasons = () => {
  const { goBack } = useNavigation();
  const { reasonsParsed, getReasonsFromApi, loading } = useRefundReasonEffects();
  const { currentRefund } = useCurrentRefund();
  const [choose] = useSave(
    ({ id, name }: Option) => saveMotive({ id, description: name, status: 'DONE' }),
    goBack,
  );
  // The function's identity changes with the company or card number, so the reasons are asked for
  // again when either changes.
  useEffect(() => {
    getReasonsFromApi();
  }, [getReasonsFromApi]);

  return (
    <OptionPage
      names={{ list: 'ReasonList', item: 'ReasonItem' }}
      title="Me diga, qual o motivo para você pedir reembolso?"
      items={reasonsParsed?.map(({ id, label }) => ({ id, name: label }))}
      chosenId={currentRefund.motive?.id}
      isLoading={loading}
      onRefresh={getReasonsFromApi}
      onPress={choose}
    />
  );
};
