/*
 * Frames the password form with a scrolling page and a title, and pauses the session recording
 * while it is used.
 */
import { StyleSheet } from 'react-native';
import { PageTitle } from '@/components/EditForm';
import { FormScroll } from '@/components/FormScroll';
import { useProfileEffects } from '@/flows/account-edits';
import { usePausedRecording } from '@/services/session-recording';
import { EditPassword } from './EditPassword';

/** Changes the app's password. */
export const ChangePassword = () => {
  // The form gets its state and its actions from this single hook call, so they belong together.
  const edits = useProfileEffects();
  usePausedRecording();
  return (
    <FormScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <PageTitle label="Altere sua senha" />
      <EditPassword {...edits} />
    </FormScroll>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 24, paddingHorizontal: 24, paddingBottom: 32 },
});
