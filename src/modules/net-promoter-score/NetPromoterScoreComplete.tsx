/*
 * Thanks the user for taking part in a survey and offers a button to the home. It sends nothing
 * itself: the screen with the questions opens it after the answers were accepted.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { useCurrentSurvey } from './CurrentSurvey';

/** Says thank you for the answers. The way back leads to the questions again. */
export const NetPromoterScoreComplete = () => {
  // Reads the survey from the stack's context, so the title is the same as above the questions,
  // and empty if the survey has none.
  const { header } = useCurrentSurvey();
  // The button uses `replace`, unlike the arrow in the header, which calls `goBack`.
  const { replace } = useNavigation();
  return (
    <Page header={header}>
      <VornaText kind="header" style={styles.title}>
        Obrigado pela participação!
      </VornaText>
      <VornaText style={styles.text}>
        Suas respostas foram registradas com sucesso. Agradecemos a sua atenção e estaremos sempre à
        disposição.
      </VornaText>
      <Button
        variant="terciary"
        label="Ir para home"
        onPress={() =>
          replace('home-vorna-benefits', {
            screen: 'home-vorna-benefits/main',
          })
        }
      />
    </Page>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  text: { marginBottom: 40 },
});
