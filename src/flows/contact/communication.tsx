import { linking } from '@/platform/linking';
import { useNavigation } from '@/services/navigation';
import { ChannelList } from './ChannelList';
import {
  type Channel,
  handleCall,
  openApp,
  quelbaChannels,
  type Sac,
  sacChannels,
} from './channels';

const entryOf = ({ kind, title, description, action, target }: Channel) => ({
  kind,
  label: title,
  description,
  rightLabel: action,
  onPressItem: () => (kind === 'phone' ? handleCall(target) : openApp(target)),
});

/** Lists the ways to reach customer service. The last row opens a form for a message. */
export const CommunicationChannels = ({ sac }: { sac: Sac }) => {
  const { navigate } = useNavigation();
  const message = {
    kind: 'mail' as const,
    label: 'Envie uma mensagem',
    description: 'Retornamos o mais rápido possível',
    onPressItem: () => navigate('profile/contact-form'),
  };
  return <ChannelList entries={[...sacChannels(sac).map(entryOf), message]} />;
};

/**
 * Lists the ways to reach customer service, without the form for a message, which needs a signed-in
 * person. Screen readers hear what each row opens.
 */
export const CommunicationHelp = ({ sac }: { sac: Sac }) => (
  <ChannelList
    entries={sacChannels(sac).map((channel) => ({ ...entryOf(channel), ...spokenOf(channel) }))}
  />
);

const spokenOf = ({ kind, title, description }: Channel) =>
  kind === 'whatsapp'
    ? {
        accessibilityLabel: `Atendimento Via WhatsApp Número. ${title}.`,
        accessibilityHint: 'Irá direcionar para o aplicativo de mensagens WhatsApp',
      }
    : {
        accessibilityLabel: `Atendimento Por Telefone para ${spokenPlaces[description] ?? description}. Número. ${title}.`,
        accessibilityHint:
          'Irá abrir o gerenciador de chamadas do celular para realizar uma ligação',
      };

const spokenPlaces: Record<string, string> = { 'Demais localidades': 'Demais Localidades' };

/** Lists the ways to reach the service that Quelba has for its own people. */
export const CommunicationQuelbaChannels = () => (
  <ChannelList
    entries={quelbaChannels.map((channel) =>
      channel.kind === 'phone'
        ? entryOf(channel)
        : {
            ...entryOf(channel),
            rightLabel: undefined,
            onPressItem: () => void linking.open(channel.target),
          },
    )}
  />
);
