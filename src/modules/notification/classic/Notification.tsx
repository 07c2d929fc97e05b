/*
 * Joins the inbox data with a selection that lives only in this screen. The list changes the
 * selection, a selection that isn't empty brings up the button, the button opens the dialog, and
 * the dialog's confirmation starts the deletion. The messages come from the shared inbox hook,
 * which also marks them as read when the screen is left.
 */
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/PageTitle';
import { Screen } from '@/components/Screen';
import { deleteNotifications } from '@/services/notifications';
import { theme } from '@/theme';
import { ReadingLayer } from '../ReadingLayer';
import { useInbox } from '../useInbox';
import { DeleteConfirmation } from './DeleteConfirmation';
import { EmptyStateNotification } from './EmptyStateNotification';
import { FloattingButton } from './FloattingButton';
import { NotificationList } from './NotificationList';

/** The inbox of the old interface. Users can select and delete notifications. */
export const Notification = () => {
  const { userNotifications, loading } = useInbox();
  // Holds the uuids of the ticked notifications. The list items replace the whole array.
  const [itemsToExclude, setItemsToExclude] = useState<readonly string[]>([]);
  const [isConfirming, setIsConfirming] = useState(false);
  const hasNotifications = userNotifications.length > 0;

  const handleExcludeSelectedItems = () => {
    // Receives the uuids before the selection is emptied below. Nothing waits for the result, so
    // the dialog closes and the button shrinks at once.
    void deleteNotifications(itemsToExclude);
    setIsConfirming(false);
    setItemsToExclude([]);
  };

  // The empty state needs a finished reading, as otherwise it would flash up during the first one.
  // If messages are there already, the list stays mounted under the layer and keeps its place.
  return (
    <Screen fullScreen bgcolor={theme.palette.common.white}>
      <View style={styles.title}>
        <PageTitle back safeArea label={hasNotifications ? 'Notificações' : ''} />
      </View>
      {hasNotifications ? (
        <>
          <NotificationList
            data={userNotifications}
            itemsToExclude={itemsToExclude}
            setItemsToExclude={setItemsToExclude}
          />
          <FloattingButton
            visible={itemsToExclude.length > 0}
            accessibilityLabel="Excluir notificações selecionadas"
            icon={<Trash2 size={24} color={theme.palette.common.white} />}
            onPress={() => setIsConfirming(true)}
          />
          <DeleteConfirmation
            open={isConfirming}
            onClose={() => setIsConfirming(false)}
            onConfirm={handleExcludeSelectedItems}
          />
        </>
      ) : (
        !loading && <EmptyStateNotification />
      )}
      {loading && <ReadingLayer />}
    </Screen>
  );
};

const styles = StyleSheet.create({ title: { paddingHorizontal: 24 } });
