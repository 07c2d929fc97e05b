/*
 * Confirms that a message went to the new e-mail address and leads the user back to their personal
 * data. It sends nothing itself: the address comes from the route's parameters and is only
 * displayed.
 */
import { StatusBar, StyleSheet } from 'react-native';
import { EmailSent } from '@/components/illustrations';
import { ScreenScroll } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useNavigation, useRoute } from '@/services/navigation';

/** Tells the user to confirm the new e-mail address. */
export const EmailSentMessage = () => {
  // The parameters can be absent. The screen still opens then, and the sentence simply ends
  // without an address.
  const { email } = useRoute<'profile/email-sent'>().params ?? {};
  // The button uses `returnTo` with the personal data screen as its destination, whichever screen
  // led here.
  const { returnTo } = useNavigation();
  return (
    <ScreenScroll contentContainerStyle={styles.page}>
      <StatusBar hidden />
      <EmailSent width={200} height={200} />
      <TheText variant="h4" align="center">
        {`Um e-mail foi enviado para o endereço ${email ?? ''}`}
      </TheText>
      <TheText align="center">Necessário que você confirme a sua alteração</TheText>
      <TheButton
        color="primary"
        size="large"
        fullWidth
        onPress={() => returnTo('profile/personal-info')}
      >
        OK, ENTENDI
      </TheButton>
    </ScreenScroll>
  );
};

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 24,
    paddingBottom: 32,
  },
});
