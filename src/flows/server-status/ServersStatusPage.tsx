import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/PageTitle';
import { Screen, ScreenScroll } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { ServerStatusLabel } from './ServerStatusLabel';
import { useServersStatus } from './useServersStatus';

/** Shows which of the app's services can be reached from this phone. */
export const ServersStatusPage = ({ backHint }: { backHint?: string }) => {
  const { servers } = useServersStatus();
  const hasFailed = servers.some(({ status }) => status === 'error');
  const isChecking = servers.some(({ status }) => status === 'checking');

  const checkAgain = () => {
    for (const { check } of servers) check();
  };

  return (
    <Screen bgcolor={theme.palette.background.paper}>
      <PageTitle
        label="Status da Conexão"
        back
        safeArea
        accessibilityLabel="Voltar"
        accessibilityHint={backHint}
      />
      <ScreenScroll style={styles.page} contentContainerStyle={styles.list}>
        {servers.map(({ name, status }) => (
          <View key={name} accessible accessibilityLabel={`${name}. ${status}`} style={styles.row}>
            <TheText color="textSecondary">{name}</TheText>
            <ServerStatusLabel status={status} />
          </View>
        ))}
        {hasFailed && (
          <View style={styles.button}>
            <TheButton color="primary" fullWidth disabled={isChecking} onPress={checkAgain}>
              Verificar novamente
            </TheButton>
          </View>
        )}
      </ScreenScroll>
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { width: '100%' },
  list: { gap: 16, paddingVertical: 16 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
  },
  button: { marginTop: 24 },
});
