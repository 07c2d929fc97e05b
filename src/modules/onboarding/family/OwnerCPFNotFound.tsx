/*
 * Shows a not-found message for employees and offers a call to the service desk or a sign-out to
 * the welcome route. Both handlers log the click first, and the sign-out runs through useExclusive
 * to drive the loading state.
 */
import { MulherGeometrica } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { signOut } from '@/flows/sign-out';
import { deviceInfo } from '@/platform/device-info';
import { onwerWantCallSac, userClickLogout } from '@/services/analytics';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { useServiceDesk } from '../help/useServiceDesk';

/** Tells an employee whom no company knows to ask the company or the service desk. */
export const OwnerCPFNotFound = () => {
  const navigation = useNavigation();
  const callServiceDesk = useServiceDesk();
  // The promise is returned, not dropped, so that the exclusive run can follow the sign-out to its
  // end.
  const [leave, isLeaving] = useExclusive(() => {
    userClickLogout({ message: 'Usuário do tipo Titular clicou em logout.' });
    return signOut('welcome', navigation);
  });

  return (
    <MessageScreen
      svg={<MulherGeometrica width="100%" />}
      title="Não te achei nos meus registros =("
      message="Converse com o RH ou responsável por benefícios da sua empresa. Você também pode falar com o SAC para saber mais informações."
      showMainAction={false}
      secondaryActionMessage="Ligar para o SAC"
      secondaryAction={() => {
        // Sends just one platform flag: Android gives { isAndroid: true }, and any other platform
        // gives { isIOS: true }.
        onwerWantCallSac({
          message: 'Usuário do tipo Titular clicou em ligar para o SAC.',
          ...(deviceInfo.platform === 'android' ? { isAndroid: true } : { isIOS: true }),
        });
        callServiceDesk();
      }}
      tertiaryActionMessage="IR PARA O INÍCIO"
      tertiaryAction={leave}
      tertiaryActionLoading={isLeaving}
    />
  );
};
