/*
 * Draws the rows from useServersStatus as a read-only list and adds a retry button once a status
 * is 'error'. The button is disabled while a status is 'checking', so a new round has to wait
 * until the running checks have settled.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Page } from '@/components/Page';
import { useServersStatus } from '@/flows/server-status';
import { theme } from '@/theme';
import { ListInfo } from './ListInfo';

/** Shows whether this phone can reach each of the app's services. */
export const ServerStatusVornaScreen = () => {
  const { servers } = useServersStatus();
  const checkAgain = () => {
    // Starts a check for each server, also for those without an error, and doesn't wait for one
    // before starting the next.
    for (const { check } of servers) check();
  };

  return (
    <Page
      header={{
        title: 'Status da conexão',
        titleAccessibilityHint: 'Tela de Status da conexão',
      }}
      contentStyle={styles.content}
    >
      <ListInfo
        data={servers.map(({ name, status }) => ({ label: name, value: status, disabled: true }))}
      />
      {servers.some(({ status }) => status === 'error') && (
        <Button
          label="Verificar novamente"
          disabled={servers.some(({ status }) => status === 'checking')}
          size="lg"
          fullWidth
          onPress={checkAgain}
        />
      )}
    </Page>
  );
};

const styles = StyleSheet.create({ content: { gap: theme.v2.space.xl } });
