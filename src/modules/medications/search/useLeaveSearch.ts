import { useBackKey } from '@/components/Header';
import { useRouteContext } from '@/services/app-state';
import { useNavigation } from '@/services/navigation';
import { onTouchableOpacityPress } from '../events';
import { useIsRefund } from '../product/RefundProduct';

/**
 * The way out of a search: back to the refund that has borrowed it, or else by `leave`. Android's back
 * key takes it; the function given back is for the screen's own arrow.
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
