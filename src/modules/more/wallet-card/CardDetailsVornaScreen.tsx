/*
 * Brings together the loading, blocking and virtual number of one wallet card, and picks what to
 * show from their combined state. The card may come with the route; `useWalletCard` takes it from
 * there, `useCardBlocking` derives the current card and its blocked state, and
 * `useVirtualCardData` builds on both. Blocking and unblocking share one confirmation sheet,
 * opened through `isAsking`. When the blocking hook calls back, the sheet closes and the wallet
 * reloads.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Page } from '@/components/Page';
import { CardVerticalSkeleton } from '@/flows/cards';
import { useNavigation, useRoute } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { theme } from '@/theme';
import { CardFailure } from './CardFailure';
import { CardInfos } from './CardInfos';
import { CardShortcuts } from './CardShortcuts';
import { SettingBlockUnblockCard } from './SettingBlockUnblockCard';
import { useCardBlocking } from './useCardBlocking';
import { useVirtualCardData } from './useVirtualCardData';
import { useWalletCard } from './useWalletCard';
import { VirtualCardInfos } from './VirtualCardInfos';
import { WalletCardPicture } from './WalletCardPicture';

/** Shows a wallet card with its number, and lets the user block the card or change its PIN. */
export const CardDetailsVornaScreen = () => {
  const { navigate } = useNavigation();
  const given = useRoute<'more/card-details-vorna'>().params?.card;
  const [isAsking, setIsAsking] = useState(false);
  const wallet = useWalletCard(given);
  usePausedRecording();

  const { card, isBlocked, ...blocking } = useCardBlocking(wallet.known, (id) => {
    setIsAsking(false);
    wallet.reloadEverywhere(id);
  });
  const data = useVirtualCardData(card, wallet);
  const isPhysical = card?.issuanceType === 'EMBOSSED_CARD';
  const isVirtual = card?.issuanceType === 'VIRTUAL_CARD';
  // A failure counts only while there is no card to show. If a card is already known, it stays on
  // the screen and the error block does not replace it.
  const hasFailed = !card && wallet.hasFailed;
  // Without an id the card is still shown, but neither the shortcuts nor the unblock button
  // appear.
  const canChange = Boolean(card?.id);

  // Read from the route's card, not from the loaded one, so the title does not change while
  // loading goes on. If the route brings no card, the word is "virtual".
  const kind = given?.issuanceType === 'EMBOSSED_CARD' ? 'físico' : 'virtual';
  // Serves both the unblock button and the block shortcut. The sheet works out the direction from
  // `isBlocked`.
  const ask = () => setIsAsking(true);
  // The route's card takes precedence over the loaded one when the PIN screen is opened.
  const changePin = () => {
    if (!card) return;
    navigate('more', { screen: 'more/change-card-password', params: { card: given ?? card } });
  };

  // A blocked card shows its picture and the unblock button, but no number. An active physical
  // card shows the end of its masked number: one that ends in 1234 gives "1234", and a missing one
  // gives an empty text. An active virtual card gets its shortcuts only once `data.isSettled` is
  // true. The sheet is mounted only while `isAsking`, which is why its `isVisible` is fixed to
  // true.
  return (
    <Page
      header={{
        title: `Tavelmira Vorna ${kind}`,
        titleAccessibilityHint: 'Tela do cartão Tavelmira Vorna',
        titleAccessibilityLabel: hasFailed ? 'Cartões' : `tavelmira vorna ${kind}`,
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
      }}
      contentStyle={[styles.content, isBlocked && styles.centred]}
      footer={
        canChange &&
        isBlocked && <Button label="Desbloquear cartão" size="lg" fullWidth onPress={ask} />
      }
    >
      {hasFailed && <CardFailure onRetry={wallet.reload} />}
      {!card && !hasFailed && <CardVerticalSkeleton />}
      {(isBlocked || isPhysical || isVirtual) && (
        <WalletCardPicture isBlocked={isBlocked} isPhysical={isPhysical} />
      )}
      {!isBlocked && isPhysical && (
        <CardInfos
          type="EMBOSSED_CARD"
          name={card.nameOnCard}
          number={card.maskedPan?.slice(-4) ?? ''}
          expirationDate={card.expirationDate}
          isLoading={false}
        />
      )}
      {!isBlocked && isVirtual && !data.isOfAnother && (
        <VirtualCardInfos token={wallet.cardInfo?.token} data={data} />
      )}
      {canChange && !isBlocked && (isPhysical || (isVirtual && data.isSettled)) && (
        <CardShortcuts onBlock={ask} onChangePin={changePin} />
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

const styles = StyleSheet.create({
  content: { gap: theme.v2.space.xl },
  centred: { justifyContent: 'center' },
});
