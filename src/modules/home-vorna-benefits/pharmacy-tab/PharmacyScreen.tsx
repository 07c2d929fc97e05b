import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingPage } from '@/components/Loading';
import { FailedBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { PageView } from '@/components/PageView';
import { logEvent } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { usePausedRecording } from '@/services/session-recording';
import { PARTNER } from './exchange';
import { FAILURE, useShop } from './useShop';

/** The shop of the partner pharmacy, where the person is signed in with the family's cards. */
export const PharmacyScreen = () => {
  const [{ beneficiary }] = useBeneficiaryService();
  const { address, hasFailed, retry } = useShop();
  // The shop's address works as a login, and purchases are private.
  usePausedRecording();

  // Without dependencies, because the partner counts every time the screen is drawn.
  useEffect(() => {
    logEvent('partner_entry_click', { ...PARTNER, user_id: beneficiary.id });
  });

  return (
    <Page
      scrolls={false}
      header={{
        ...(address && {
          title: 'Farmácia',
          titleAccessibilityLabel: 'Farmácia',
          titleAccessibilityHint: 'Tela para comprar produtos',
        }),
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
      }}
    >
      {address ? (
        <PageView source={{ uri: address }} isPersonal />
      ) : hasFailed ? (
        <View style={styles.failure}>
          <FailedBlock onRetry={retry}>{FAILURE}</FailedBlock>
        </View>
      ) : (
        <LoadingPage />
      )}
    </Page>
  );
};

const styles = StyleSheet.create({ failure: { flex: 1, justifyContent: 'center' } });
