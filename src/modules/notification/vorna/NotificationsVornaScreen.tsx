/*
 * Chooses between list, empty text and loading layer from the state of the shared inbox hook. This
 * screen offers no selection or deletion, so it holds no state.
 */
import { StyleSheet, View } from 'react-native';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { ReadingLayer } from '../ReadingLayer';
import { useInbox } from '../useInbox';
import { NotificationListVorna } from './NotificationListVorna';

/** The inbox of the new interface. */
export const NotificationsVornaScreen = () => {
  const { userNotifications, loading } = useInbox();
  // The page doesn't scroll because the list does so itself. The empty text waits until loading
  // has ended, while the layer can also cover a list that is already filled.
  return (
    <Page
      header={{
        title: 'Notificações',
        titleAccessibilityHint: 'Tela de Notificações',
      }}
      scrolls={false}
    >
      {userNotifications.length > 0 ? (
        <NotificationListVorna data={userNotifications} />
      ) : (
        !loading && (
          <View style={styles.empty}>
            <VornaText centred style={styles.text}>
              Você ainda não possui notificações
            </VornaText>
          </View>
        )
      )}
      {loading && <ReadingLayer />}
    </Page>
  );
};

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { fontFamily: theme.v2.font.family.medium },
});
