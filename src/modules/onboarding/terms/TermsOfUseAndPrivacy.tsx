/*
 * Renders the HTML that the caller passes in the `agreementContent` route param, under a fixed
 * title and inside a scroll view. The screen does not know which document it shows: both kinds
 * share the route and the title.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/HtmlText';
import { PageTitle } from '@/components/PageTitle';
import { SafeArea, SafeAreaBottom, Screen } from '@/components/Screen';
import { useNavigation, useRoute } from '@/services/navigation';

/** Shows the terms of use or the privacy policy. */
export const TermsOfUseAndPrivacy = () => {
  // `params` can be missing. The empty object keeps the destructuring from throwing, and the
  // default then gives `HtmlText` a string.
  const { agreementContent = '' } = useRoute<'onboarding/terms-of-use-and-privacy'>().params ?? {};
  const { goBack } = useNavigation();

  return (
    <Screen fullScreen>
      <SafeArea>
        <View style={styles.page}>
          <PageTitle
            back
            customizedBack={goBack}
            accessibilityLabel="Voltar"
            accessibilityHint="Voltar"
            label="Termo de Uso e Política de Privacidade"
          />
          <ScrollView showsVerticalScrollIndicator={false} style={styles.text}>
            <HtmlText html={agreementContent} accessibilityLabel={agreementContent} />
            <SafeAreaBottom />
          </ScrollView>
        </View>
      </SafeArea>
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  text: { flex: 1 },
});
