/*
 * Puts the card screen together from the state that useTemporaryCard keeps: the number, its
 * remaining time, whether a request is running, and the function that asks for a new number. While
 * a number loads, a skeleton takes the card's place and the button for another member disappears.
 * Without temporary numbers the card appears with neither clock nor refresh button. Opening the
 * screen also logs an event and starts the request for a store review.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Page } from '@/components/Page';
import { CardHorizontalSkeleton } from '@/flows/cards';
import { rateApp } from '@/flows/review-prompt';
import { deviceInfo } from '@/platform/device-info';
import type { PharmacyCardParams } from '@/routes/more';
import { logEvent } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { usePausedRecording } from '@/services/session-recording';
import { version } from '@/settings';
import { theme } from '@/theme';
import { ClockCardContainer } from './ClockCardContainer';
import { MemberChoice } from './MemberChoice';
import { PrintedCard } from './PrintedCard';
import { RefreshHint } from './RefreshHint';
import { useTemporaryCard } from './useTemporaryCard';

/** Shows the card number that the pharmacy needs, and how long it is still valid. */
export const PharmacyCard = ({ card, holder, dependents }: PharmacyCardParams) => {
  const [{ data }] = useBeneficiaryService();
  const { number, loading, time, isTemporary, refresh } = useTemporaryCard(card);
  const [isChoosing, setIsChoosing] = useState(false);
  usePausedRecording();
  // The empty dependency list makes this run once per mount, not at each new number or tick of the
  // clock.
  useEffect(suggestReview, []);

  // Until the current beneficiary is known, the comparison with `true` fails and the choice stays
  // hidden.
  const canChoose = data.currentBeneficiary?.isHolder === true && dependents.length > 0;
  // The clock row needs `time` or a finished load. A first load without a known expiry therefore
  // shows neither clock nor refresh button, while a known expiry keeps both in place during later
  // loads.
  return (
    <Page
      header={{
        title: 'Vezizuder Avovarav',
        titleAccessibilityHint: 'Tela do cartão Vezizuder Avovarav',
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
      }}
      contentStyle={styles.content}
      footer={
        canChoose &&
        !loading && (
          <Button
            label="Trocar beneficiário"
            accessibilityLabel="Trocar beneficiário"
            variant="terciaryBlack"
            fullWidth
            onPress={() => setIsChoosing(true)}
          />
        )
      }
    >
      {loading ? <CardHorizontalSkeleton /> : <PrintedCard number={number} name={card.cardName} />}
      {isTemporary && (time || !loading) && (
        <ClockCardContainer time={time} refreshFunction={refresh} loading={loading} />
      )}
      {time && <RefreshHint loading={loading} />}
      {isChoosing && (
        <MemberChoice
          card={card}
          holder={holder}
          dependents={dependents}
          onClose={() => setIsChoosing(false)}
        />
      )}
    </Page>
  );
};

/** Asks for a review in the store, because a person who opens this card is just using their benefit. */
function suggestReview() {
  logEvent('store_review_suggestion_view', {
    page_context: 'cartão',
    eligible: true,
    app_version: version,
    platform: deviceInfo.platform,
  });
  // Not awaited, so nothing here depends on the outcome of the review prompt.
  void rateApp();
}

const styles = StyleSheet.create({ content: { gap: theme.v2.space.lg } });
