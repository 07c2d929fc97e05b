/*
 * Draws the content of the tab for sent prescriptions from the state its parent hands down. A
 * reminder of waiting pictures comes first, then either the rows, a retry block or an empty
 * message. Rows win over a failure, so prescriptions already known stay visible when `hasFailed`
 * is set.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useBeneficiaryService } from '@/services/beneficiary';
import { theme } from '@/theme';
import { MessageAboutPrescription } from '../MessageAboutPrescription';
import { PrescriptionItem } from '../picture/PrescriptionItem';
import { RecipeValidationIcon } from '../recipeIcons';
import { rowOfPrescription } from '../rows';
import { CardAction } from './CardAction';
import { ListFailed } from './ListFailed';
import type { useSentPrescriptions } from './useSentPrescriptions';

type ListApprovedProps = {
  /**
   * The parent calls the hook and passes its result, because the sheet that confirms a removal is
   * drawn there from the same state. A press on delete here only asks through `askToRemove`.
   */
  sent: ReturnType<typeof useSentPrescriptions>;
  /** Whether there are pictures that were not sent yet. */
  hasWaiting: boolean;
  onSendWaiting: () => void;
};

/** Lists the sent prescriptions, below a reminder of pictures that were not sent yet. */
export function ListApproved({ sent, hasWaiting, onSendWaiting }: ListApprovedProps) {
  const [{ beneficiary }] = useBeneficiaryService();
  const { prescriptions, hasFailed, reload, askToRemove } = sent;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {hasWaiting && <CardAction onPress={onSendWaiting} />}
      {prescriptions.length > 0 ? (
        prescriptions.map((prescription, position) => (
          <PrescriptionItem
            key={prescription.id}
            row={rowOfPrescription(prescription, beneficiary)}
            hasDivider={position < prescriptions.length - 1}
            onRemove={() => askToRemove(prescription)}
          />
        ))
      ) : hasFailed ? (
        <ListFailed onRetry={reload} />
      ) : (
        <MessageAboutPrescription
          icon={<RecipeValidationIcon />}
          title="Nenhuma receita foi encontrada"
          subTitle="Comece a anexar suas receitas médicas clicando no botão abaixo."
          mt={8}
        />
      )}
    </ScrollView>
  );
}

const { space, palette } = theme.v2;

/**
 * Growing to the full height lets the white ground fill the tab even when the list is short.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    paddingVertical: space.md,
    paddingHorizontal: space.lg,
    backgroundColor: palette.neutral.white,
  },
});
