import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GeneralError } from '@/components/GeneralError';
import { Loading } from '@/components/Loading';
import { PageTitle } from '@/components/PageTitle';
import { ScreenScroll } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { STATUS_ERROR, useCardToken, virtualCardAddress } from '@/flows/cards';
import { WebView } from '@/platform/web-view';
import { useExclusive } from '@/services/exclusive';
import { usePausedRecording } from '@/services/session-recording';
import { useStatus } from '@/services/status';
import { useIsOpen } from '@/services/timing';
import { theme } from '@/theme';
import { LockButton } from './LockButton';
import { LockedCard } from './LockedCard';

/** The virtual card, shown by a page of its issuer, and the button that blocks it. */
export const VirtualCardScreen = () => {
  const { cardInfo, tokenError, isTokenBounded, getToken, updateCardStatusTo } = useCardToken();
  const [hasPageFailed, setHasPageFailed] = useState(false);
  const { addError } = useStatus();
  const isOpen = useIsOpen();
  usePausedRecording();

  const isActive = cardInfo?.status === 'active';
  // Without its status, the card would seem to be blocked.
  const isStatusMissing = isTokenBounded && cardInfo?.status === null;
  const hasFailed = tokenError !== '' || hasPageFailed || isStatusMissing;
  const [changeStatus, isChanging] = useExclusive(
    async () => {
      const target = isActive ? 'inactive' : 'active';
      const isDone = await updateCardStatusTo(target, cardInfo?.cardId ?? '');
      // The screen itself shows the failure while it is open.
      if (!isDone && !isOpen.current) addError({ message: STATUS_ERROR });
    },
    { lock: 'virtual-card-status' },
  );

  // A change of the card's status makes its token useless, so a new one is loaded after each change. The
  // change may still be running from an earlier visit to this screen.
  useEffect(() => {
    if (!cardInfo && !isChanging) getToken();
  }, [cardInfo, isChanging, getToken]);

  return (
    <ScreenScroll
      isAboveBar={hasFailed}
      style={[styles.screen, hasFailed && styles.failed]}
      contentContainerStyle={styles.page}
    >
      <View style={styles.margin}>
        <PageTitle
          label="Cartão virtual"
          back
          safeArea
          accessibilityLabel="Voltar"
          accessibilityHint="Irá voltar a página de acesso ao app"
        />
      </View>
      {hasFailed ? (
        <GeneralError
          message="Ocorreu um erro ao criar o cartão virtual"
          onRetry={() => {
            setHasPageFailed(false);
            void getToken();
          }}
        />
      ) : !cardInfo?.token || !isTokenBounded ? (
        <View style={styles.loading}>
          <Loading />
          <TheText align="center">Criando cartão virtual...</TheText>
        </View>
      ) : (
        <>
          {!isActive && (
            <View style={styles.margin}>
              <TheText weight="bold">Cartão bloqueado</TheText>
            </View>
          )}
          <View style={styles.band}>
            {isActive ? (
              <WebView
                source={{ uri: virtualCardAddress(cardInfo.token) }}
                stayOnOrigin
                isPrivate
                accessibilityLabel="Cartão virtual"
                onError={() => setHasPageFailed(true)}
                style={styles.fill}
              />
            ) : (
              // The page is not loaded for a blocked card, so its number can't be read.
              <LockedCard />
            )}
          </View>
          <LockButton isActive={isActive} onPress={changeStatus} />
        </>
      )}
    </ScreenScroll>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.background.default },
  // The background of the error message.
  failed: { backgroundColor: theme.palette.common.white },
  page: { flexGrow: 1, paddingBottom: 32 },
  margin: { paddingHorizontal: 24 },
  loading: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  band: {
    height: 150,
    marginTop: 16,
    marginBottom: 24,
    backgroundColor: theme.palette.background.greyLight,
  },
  fill: { flex: 1 },
});
