/*
 * Lists the notifications with lines above, between and below them, and hands the shared selection
 * to each row.
 */
import { FlatList } from 'react-native';
import { Hr } from '@/components/Hr';
import { useInsets } from '@/components/Screen';
import type { NotificationItem } from '@/services/notifications';
import { BUTTON_ROOM } from './FloattingButton';
import { NotificationListItem } from './NotificationListItem';

interface NotificationListProps {
  data?: readonly NotificationItem[];
  itemsToExclude: readonly string[];
  setItemsToExclude: (uuids: readonly string[]) => void;
}

export const NotificationList = ({
  data = [],
  itemsToExclude,
  setItemsToExclude,
}: NotificationListProps) => {
  const { bottom } = useInsets();
  // The padding lets the last row scroll clear of the floating button: an inset of 34 gives 34 +
  // 108 = 142. As renderItem is a new function at each render, the rows see a changed selection
  // without extraData.
  return (
    <FlatList
      data={data}
      renderItem={({ item }) => (
        <NotificationListItem
          {...item}
          itemsToExclude={itemsToExclude}
          setItemsToExclude={setItemsToExclude}
        />
      )}
      ListHeaderComponent={Hr}
      ItemSeparatorComponent={Hr}
      ListFooterComponent={Hr}
      showsVerticalScrollIndicator={false}
      // A list with one or two items only scrolls if enlarged texts make it too high.
      alwaysBounceVertical={data.length >= 3}
      contentContainerStyle={{ paddingBottom: bottom + BUTTON_ROOM }}
    />
  );
};
