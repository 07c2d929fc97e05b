import { GuyWithThumb } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { share } from '@/platform/share';
import { useNavigation } from '@/services/navigation';

/** A placeholder for the address that the holder will open. It doesn't exist yet. */
const LINK = '{link}';

/** Lets a dependent ask the holder to confirm the dependent's identity. */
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
