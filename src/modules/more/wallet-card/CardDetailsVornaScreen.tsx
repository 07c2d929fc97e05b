import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Page } from '@/components/Page';
import {
  CardVerticalSkeleton,
  MemoizedCard,
  tavelmiraVornaVerticalBlockedCard,
  tavelmiraVornaVerticalCard,
} from '@/flows/cards';
import { useNavigation, useRoute } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { useCardsByAccountHolder } from '@/services/wallet';
import { theme } from '@/theme';
import { CardFailure } from './CardFailure';
import { CardInfos } from './CardInfos';
import { CardShortcuts } from './CardShortcuts';
import { SettingBlockUnblockCard } from './SettingBlockUnblockCard';
import { useCardBlocking } from './useCardBlocking';
import { useVirtualCardData } from './useVirtualCardData';
import { useWalletCard } from './useWalletCard';
import { VirtualCardInfos } from './VirtualCardInfos';

/** One card of the wallet: its number, and how to block it or change its PIN. */
export const CardDetailsVornaScreen = () => {
  const { goBack, navigate } = useNavigation();
  const given = useRoute<'more/card-details-vorna'>().params?.card;
  const [isAsking, setIsAsking] = useState(false);
  const wallet = useWalletCard(given);
  const { getCardsByHolder } = useCardsByAccountHolder();
  usePausedRecording();

  const blocking = useCardBlocking(wallet.known, () => {
    setIsAsking(false);
    wallet.reload();
    // The home offers to activate what is blocked.
    getCardsByHolder();
  });
  const { card, isBlocked } = blocking;
  const isPhysical = card?.issuanceType === 'EMBOSSED_CARD';
  const isVirtual = card?.issuanceType === 'VIRTUAL_CARD';
  const data = useVirtualCardData(card, wallet);

  const kind = given?.issuanceType === 'EMBOSSED_CARD' ? 'físico' : 'virtual';
  const hasFailed = !card && wallet.hasFailed;
  const changePin = () => {
    if (!card) return;
    navigate('more', { screen: 'more/change-card-password', params: { card: given ?? card } });
  };

  return (
    <Page
      header={{
        title: `Tavelmira Vorna ${kind}`,
        titleAccessibilityHint: 'Tela do cartão Tavelmira Vorna',
        titleAccessibilityLabel: hasFailed ? 'Cartões' : `tavelmira vorna ${kind}`,
        backButtonAccessibilityLabel: 'Voltar',
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
        onPressBack: goBack,
      }}
      contentStyle={[styles.content, isBlocked && styles.centred]}
      footer={
        isBlocked && (
          <Button
            label="Desbloquear cartão"
            size="lg"
            fullWidth
            onPress={() => setIsAsking(true)}
          />
        )
      }
    >
      {hasFailed && <CardFailure onRetry={wallet.reload} />}
      {!card && !hasFailed && <CardVerticalSkeleton />}
      {isBlocked && (
        <MemoizedCard
          variant="image"
          imageProps={{ source: tavelmiraVornaVerticalBlockedCard }}
          disabled
          accessibilityLabel="Cartão Tavelmira Vorna"
          accessibilityHint="Cartão Tavelmira Vorna"
        />
      )}
      {!isBlocked && (isPhysical || isVirtual) && (
        <>
          <MemoizedCard
            variant="image"
            imageProps={{ source: tavelmiraVornaVerticalCard }}
            disabled
            accessibilityLabel={`Cartão Tavelmira Vorna ${isPhysical ? 'Físico' : 'Virtual'}`}
            accessibilityHint={`Cartão Tavelmira Vorna ${isPhysical ? 'Físico' : 'Virtual'}`}
          />
          {isPhysical && (
            <CardInfos
              type="EMBOSSED_CARD"
              name={card.nameOnCard}
              number={card.maskedPan?.slice(-4) ?? ''}
              expirationDate={card.expirationDate}
              isLoading={false}
            />
          )}
          {isVirtual && !data.isOfAnother && (
            <VirtualCardInfos token={wallet.cardInfo?.token} data={data} />
          )}
          {(isPhysical || data.isSettled) && (
            <View style={styles.actions}>
              <CardShortcuts onBlock={() => setIsAsking(true)} onChangePin={changePin} />
            </View>
          )}
        </>
      )}
      {isAsking && card && (
        <SettingBlockUnblockCard
          isVisible
          setIsVisible={setIsAsking}
          handleBlockUnblockCard={blocking.handleBlockUnblockCard}
          isBlocked={isBlocked}
          isPhysical={isPhysical}
          isLoadingRequest={blocking.isLoadingRequest}
        />
      )}
    </Page>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { gap: space.xl },
  centred: { justifyContent: 'center' },
  actions: { marginTop: 'auto' },
});
