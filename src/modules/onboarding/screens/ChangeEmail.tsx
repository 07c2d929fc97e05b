import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/EditForm';
import { FormScroll } from '@/components/FormScroll';
import { SafeArea, SafeAreaBottom, Screen } from '@/components/Screen';
import { useProfileEffects } from '@/flows/account-edits';
import { useRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { EditEmail } from '../components/EditEmail';
import { useLoginEffects } from '../hooks/useLoginEffects';

/** Replaces an address that was never confirmed, or else the signed-in user's address. */
export const ChangeEmail = () => {
  const { oldEmail = '' } = useRoute<'onboarding/change-email'>().params ?? {};
  const profile = useProfileEffects();
  const login = useLoginEffects();

  return (
    <Screen bgcolor={theme.palette.background.paper}>
      <SafeArea>
        <FormScroll>
          <View style={oldEmail ? styles.titleWithBack : styles.title}>
            <PageTitle label="Trocar e-mail" back={oldEmail !== ''} />
          </View>
          <EditEmail
            oldEmail={oldEmail}
            loading={profile.loading || login.loading}
            isCurrentPasswordError={
              profile.isCurrentPasswordError || login.isErrorInChangeUnconfirmedEmail
            }
            onSubmit={(submission) =>
              'values' in submission
                ? login.changeUnconfirmedEmail(submission)
                : profile.changeEmail(submission)
            }
          />
          <SafeAreaBottom minBottom={0} />
        </FormScroll>
      </SafeArea>
    </Screen>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  titleWithBack: { marginVertical: 32 },
});
