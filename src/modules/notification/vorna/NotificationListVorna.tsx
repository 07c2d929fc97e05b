import { FlatList } from 'react-native';
import { useInsets } from '@/components/Screen';
import type { NotificationItem } from '@/services/notifications';
import { NotificationListItemVorna } from './NotificationListItemVorna';

export const NotificationListVorna = ({ data }: { data: readonly NotificationItem[] }) => {
  const { bottom } = useInsets();
  return (
    <FlatList
      data={data}
      renderItem={({ item }) => <NotificationListItemVorna {...item} />}
      showsVerticalScrollIndicator={false}
      // A list with one or two items only scrolls if its texts are too long for the screen.
      alwaysBounceVertical={data.length >= 3}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
};
