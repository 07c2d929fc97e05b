/*
 * Tells the user that the documents were sent, and gives the footer button, the header and the
 * back button one shared way out. That way first asks for a new statement and then returns to the
 * home.
 */
import FileSearch from 'lucide-react-native/icons/file-search';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { useBackButton } from '@/components/Header';
import { IconTile } from '@/components/icons';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { useStatement } from '@/services/statement';
import { theme } from '@/theme';
import { requestHeader } from '../request/header';

/** Confirms a request. It can only be left to the home, because the form that was sent is below. */
export const IncentiveDocumentsSentConfirm = () => {
  const { returnTo } = useNavigation();
  const { handleRefreshExtract } = useStatement();

  // Kept the same between renders, so `useBackButton` doesn't get a new handler each time.
  const close = useCallback(() => {
    // `useSending` leaves the refresh to this screen when it opens the confirmation, and asks for
    // it only when it shows a message instead. Without this call the statement would not be asked
    // for again after the request.
    handleRefreshExtract(true);
    returnTo('home-vorna-benefits');
    // By React Native's convention for back handlers, true means that the press is dealt with, so
    // no further step back to the sent form follows.
    return true;
  }, [handleRefreshExtract, returnTo]);
  useBackButton(close);

  // The shared header is spread first, so the accessibility texts below replace its own while the
  // visible title stays.
  return (
    <Page
      header={{
        ...requestHeader,
        titleAccessibilityLabel: 'Documentos enviados',
        titleAccessibilityHint: 'Tela de confirmação de documentos enviados',
        // The back button has no visible arrow, but screen readers still find it and it closes the screen.
        customIcon: <View />,
        onPressBack: close,
      }}
      contentStyle={styles.page}
      footer={<Button label="Fechar" size="lg" fullWidth onPress={close} />}
    >
      <IconTile>
        <FileSearch size={64} strokeWidth={1.5} color={theme.v2.palette.primaryVorna.key} />
      </IconTile>
      <VornaText kind="title" centred>
        Documentos enviados
      </VornaText>
      <View style={styles.lines}>
        <VornaText tone="quiet" centred>
          Seus documentos foram enviados para análise
        </VornaText>
        <VornaText tone="quiet" centred>
          O tempo médio para a confirmação do incentivo é de até 5 dias úteis.
        </VornaText>
      </View>
    </Page>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: space.lg },
  lines: { gap: space.xxs },
});
