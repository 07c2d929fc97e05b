/*
 * Shows the terms as HTML and lets the person go on to the steps once they are there. The hook
 * below asks for them by the person's id and gives the page html, isLoading and load. The page
 * looks at html before isLoading, so terms that are present are shown even while a load is
 * running. Agreeing only navigates; nothing is stored here.
 */
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/HtmlText';
import { LoadFailure } from '@/components/LoadFailure';
import { Loading } from '@/components/Loading';
import { SafeAreaBottom } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { useBeneficiaryService } from '@/services/beneficiary';
import { createQuestion } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { QUERY_TERMS_OF_ACCEPT as QUERY } from '../documents';
import { useRefundAnswer } from '../useRefundQuery';

/** The terms of refunds, shown at the start of every request. */
export const InstructionsRefund = () => {
  const { navigate } = useNavigation();
  const { html, isLoading, load } = useRefundInstructionsEffects();

  return (
    <View style={styles.page}>
      {html ? (
        <ScrollView contentContainerStyle={styles.text}>
          <HtmlText html={html} />
        </ScrollView>
      ) : isLoading ? (
        <Loading centered />
      ) : (
        <LoadFailure isAboveBar text="Não foi possível carregar os termos" onRetry={load} />
      )}
      <SafeAreaBottom paddingHorizontal={24}>
        <View style={styles.button}>
          <TheButton
            color="primary"
            fullWidth
            disabled={!html}
            accessibilityLabel="Li e concordo"
            testID="InstructionsRefund-agreeButton"
            onPress={() => navigate('refund/steps-refund')}
          >
            LI E CONCORDO
          </TheButton>
        </View>
      </SafeAreaBottom>
    </View>
  );
};

function useRefundInstructionsEffects() {
  const [{ beneficiary }] = useBeneficiaryService();
  const { addError } = useStatus();
  const { value: html, isLoading, hasFailed, ask } = useRefundAnswer(question);

  const id = beneficiary.profile?.id ?? '';
  // Serves both the effect below and the retry button. Its identity depends on the id, so the
  // terms are asked for again when the person changes.
  const load = useCallback(() => {
    ask({ id });
  }, [ask, id]);
  useEffect(load, [load]);
  // A failed load doesn't count while there are terms to show, because the person can still read
  // them and agree.
  const isMissing = hasFailed && !html;
  useEffect(() => {
    // After a sign-out the screen may still be open, without a person.
    if (isMissing && id) addError({ message: FAILED });
  }, [isMissing, id, addError]);
  return { html, isLoading, load };
}

const FAILED =
  'Ocorreu um erro ao recuperar os termos de aceite. Por favor tente novamente daqui a alguns minutos';

const question = createQuestion(QUERY, {
  // If the answer has no text, the button stays disabled and the page offers a retry once loading
  // has ended.
  read: (data) => data.Refund_termsOfAccept?.ConteudoHtml,
  about: ({ id }) => id,
  takesStored: true,
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  text: { paddingHorizontal: 24, paddingBottom: 24 },
  button: { paddingTop: 12 },
});
