import { useBackKey } from '@/components/Header';
import { useRouteContext } from '@/services/app-state';
import { useNavigation } from '@/services/navigation';
import { onTouchableOpacityPress } from '../events';
import { useIsRefund } from '../product/RefundProduct';

/**
 * Leaves a search: back to the refund if one has opened it, otherwise by `leave`. Android's back key does
 * this by itself. The screen's own arrow needs the function that this hook gives.
 */
export function useLeaveSearch(leave: () => void) {
  const { navigate } = useNavigation();
  const { saveRouteContext } = useRouteContext();
  const isRefund = useIsRefund();

  const goOn = () => {
    if (isRefund) return navigate('refund', { screen: 'refund/products', initial: false });
    saveRouteContext({});
    leave();
  };

  useBackKey(() => {
    onTouchableOpacityPress({
      component: 'MedicationSearch',
      action: 'click',
      message: 'Usuário clicou em voltar no botão nativo do dispositivo.',
    });
    goOn();
  });
  return goOn;
}
