import type { LucideIcon } from 'lucide-react-native';
import Mail from 'lucide-react-native/icons/mail';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Phone from 'lucide-react-native/icons/phone';
import { View } from 'react-native';
import { Hr } from '@/components/Hr';
import { ContactEntry, type ContactEntryProps } from './ContactEntry';
import type { Channel } from './channels';

type Entry = Omit<ContactEntryProps, 'leftIcon'> & Pick<Channel, 'kind'>;

/** A list of ways to reach customer service, with a thin line above each row. */
export const ChannelList = ({ entries }: { entries: readonly Entry[] }) => (
  <View>
    {entries.map(({ kind, ...entry }, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: rows may have equal texts; their order is fixed
      <View key={position}>
        <Hr />
        <ContactEntry leftIcon={icons[kind]} {...entry} />
      </View>
    ))}
  </View>
);

const icons: Record<Channel['kind'], LucideIcon> = {
  whatsapp: MessageCircle,
  phone: Phone,
  chat: MessagesSquare,
  mail: Mail,
};
