/*
 * Joins the card selection of `useEditedCard` with the PIN form. The route's `type` decides which
 * cards are candidates, which texts appear and what the form submits. The selected card flows down
 * to the picture and, as an id, to `EditPasswordCard`; a press on the picture opens `CardChoice`,
 * whose answer goes back into `select`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/EditForm';
import { FormScroll } from '@/components/FormScroll';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useProfileEffects } from '@/flows/account-edits';
import type { CardEdit } from '@/routes/profile';
import { useRoute } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { CardChoice } from './CardChoice';
import { EditPasswordCard } from './EditPasswordCard';
import { useEditedCard } from './useEditedCard';
import { VirtualCardMonoChrome } from './VirtualCardMonoChrome';

/** Changes the PIN of a wallet card, or activates an inactive card with a new PIN. */
export const ChangePasswordCard = () => {
  // Opening the screen without params means changing a PIN, so only activation has to be asked for
  // explicitly.
  const type = useRoute<'profile/change-password-card'>().params?.type ?? 'change-password-card';
  const { candidates, selected, select, isLoading, hasFailed, reload } = useEditedCard(type);
  const edits = useProfileEffects();
  const [isChoosing, setIsChoosing] = useState(false);
  usePausedRecording();

  // The description serves twice: as a hint on the page when there are several candidates, and as
  // the title of the sheet.
  const { title, description } = texts[type];
  // With one candidate there is nothing to choose: the picture is disabled and has no arrow. With
  // two, the arrow shows and the picture can be pressed once loading ends.
  const isOnlyOne = candidates.length === 1;
  return (
    <FormScroll contentContainerStyle={styles.page}>
      <PageTitle label={title} />
      {candidates.length > 1 && <TheText>{description}</TheText>}
      <VirtualCardMonoChrome
        error={hasFailed}
        useSkeleton
        isLoading={isLoading}
        cardLastNumbers={selected?.maskedPan?.slice(-4)}
        isDisabled={isOnlyOne || isLoading}
        showArrow={!isOnlyOne}
        handleSetCardVisible={() => setIsChoosing(true)}
      />
      {hasFailed && (
        <View style={styles.retry}>
          <TheButton variant="text" color="primary" onPress={reload}>
            Tentar novamente
          </TheButton>
        </View>
      )}
      <EditPasswordCard {...edits} cardId={selected?.id ?? ''} screenType={type} />
      {isChoosing && (
        <CardChoice
          title={description}
          cards={candidates}
          selected={selected}
          onSelect={(card) => {
            // From now on this card takes precedence over the first candidate, which is the
            // selection until a choice is made.
            select(card);
            // `CardChoice` does not close itself after a selection.
            setIsChoosing(false);
          }}
          onClose={() => setIsChoosing(false)}
        />
      )}
    </FormScroll>
  );
};

const texts: Record<CardEdit, { title: string; description: string }> = {
  'change-password-card': {
    title: 'Alterar senha do cartão',
    description: 'Selecione um dos cartões para alterar a senha',
  },
  'activate-card': {
    title: 'Ativar cartão',
    description: 'Selecione um dos cartões para ativar',
  },
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16, paddingHorizontal: 24, paddingBottom: 32 },
  retry: { alignItems: 'center' },
});
