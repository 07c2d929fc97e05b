/*
 * Hosts the e-mail form for two groups: people whose address was never confirmed, and signed-in
 * people. The `oldEmail` route param decides the layout, while the shape of the submission decides
 * which of the two hooks makes the change.
 */
import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/EditForm';
import { FormScroll } from '@/components/FormScroll';
import { useInsets } from '@/components/Screen';
import { useProfileEffects } from '@/flows/account-edits';
import { useRoute } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { theme } from '@/theme';
import { EditEmail } from './EditEmail';
import { useConfirmationEmail } from './useConfirmationEmail';

/** Changes an e-mail address that was never confirmed, or the signed-in person's address. */
export const ChangeEmail = () => {
  const { oldEmail = '' } = useRoute<'onboarding/change-email'>().params ?? {};
  const { top } = useInsets();
  // Both hooks run in each render, as hooks cannot be called conditionally. Their loading and
  // error flags are joined with `||`, so the form needs no knowledge of which one is at work.
  const profile = useProfileEffects();
  const unconfirmed = useConfirmationEmail();
  usePausedRecording();
  // For signed-in people the stack already shows a header with a back button.
  const isUnconfirmed = oldEmail !== '';

  // Only the unconfirmed case adds the top inset and a back button, because no stack header is
  // there to provide them. In the other case the conditions yield `false`, which React Native
  // ignores as a style.
  return (
    <View style={[styles.screen, isUnconfirmed && { paddingTop: top }]}>
      <View style={isUnconfirmed && styles.title}>
        <PageTitle label="Trocar e-mail" back={isUnconfirmed} />
      </View>
      <FormScroll isAboveBar contentContainerStyle={styles.form}>
        <EditEmail
          oldEmail={oldEmail}
          loading={profile.loading || unconfirmed.loading}
          isCurrentPasswordError={
            profile.isCurrentPasswordError || unconfirmed.isErrorInChangeUnconfirmedEmail
          }
          onSubmit={(submission) =>
            'values' in submission
              ? unconfirmed.changeUnconfirmedEmail(submission)
              : profile.changeEmail(submission)
          }
        />
      </FormScroll>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 24, backgroundColor: theme.palette.background.paper },
  title: { paddingVertical: 32 },
  form: { flexGrow: 1, paddingTop: 16 },
});
