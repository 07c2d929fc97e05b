import { useBackKey } from '@/components/Header';
import { GirlChecked } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { useNavigation } from '@/services/navigation';
import { SENT } from '../sending/useRefundSending';

/** Says that the request was sent. All its buttons and the back key lead to the list of requests. */
export const RefundSuccess = () => {
  const { navigate } = useNavigation();
  const leave = () => navigate('refund/my-refunds');
  useBackKey(leave);

  return (
    <MessageScreen
      svg={<GirlChecked />}
      title={SENT}
      message="A equipe da Tavelmira irá analisar o seu pedido. Você pode acompanhar o andamento aqui pelo app."
      mainAction={leave}
      mainActionMessage="OK, ENTENDI"
      mainActionTestID="RefundSuccess-okButton"
    />
  );
};
