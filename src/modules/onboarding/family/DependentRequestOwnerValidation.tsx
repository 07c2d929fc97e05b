import { GuyWithThumb } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { share } from '@/platform/share';
import { useNavigation } from '@/services/navigation';

/** Stands for an address that the holder could open; there is none yet. */
const LINK = '{link}';

/** A dependent asks the holder to confirm who they are. */
export const DependentRequestOwnerValidation = () => {
  const { navigate } = useNavigation();
  return (
    <MessageScreen
      svg={<GuyWithThumb />}
      title="Te encontrei aqui"
      message="Agora vamos criar uma senha de segurança. Você vai usá-la para acessar o app ou a plataforma web. Para isso, vou te direcionar para o portal de senhas."
      mainActionMessage="Enviar link"
      mainAction={() =>
        void share
          .shareText(`Olá, ... ${LINK}`, 'Confirmar cadastro Tavelmira', LINK)
          .catch(() => undefined)
      }
      secondaryActionMessage="Ir para o início"
      secondaryAction={() => navigate('onboarding/owner-or-dependent')}
    />
  );
};
