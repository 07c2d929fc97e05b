/*
 * Turns the result of the query for refused prescriptions into rows, a spinner, an error with a
 * retry, or an empty message. Rows are tried first, so neither a reload nor a failed one hides a
 * list that is already known.
 */
import { Loading } from '@/components/Loading';
import { FailedBlock } from '@/components/Notice';
import { useBeneficiaryService } from '@/services/beneficiary';
import type { usePrescriptionValidationAI } from '@/services/prescriptions';
import { MessageAboutPrescription } from '../MessageAboutPrescription';
import { PrescriptionItem } from '../picture/PrescriptionItem';
import { RecipeValidationIcon } from '../recipeIcons';
import { rowOfRejected } from '../rows';

type ListRejectedPrescriptionAIProps = {
  queryResult: ReturnType<
    typeof usePrescriptionValidationAI
  >['listRejectedPrecriptionPreTransaction'];
  onRetry: () => void;
};

export function ListRejectedPrescriptionAI({
  queryResult: { data, previousData, loading, error },
  onRetry,
}: ListRejectedPrescriptionAIProps) {
  const [{ beneficiary }] = useBeneficiaryService();
  // Keeps showing the old list while a new one is loaded.
  const known = data ?? previousData;
  const edges = known?.PrescriptionProcessor_listRejectedPrescriptionPreTransaction?.edges;

  if (edges?.length) {
    return edges.map((edge, position) => {
      // An edge or its node may be null; such an entry draws nothing. No `onRemove` is passed, so
      // refused prescriptions can't be deleted here.
      const row = edge?.node && rowOfRejected(edge.node, beneficiary);
      return (
        row && <PrescriptionItem key={row.key} row={row} hasDivider={position < edges.length - 1} />
      );
    });
  }
  if (loading) return <Loading />;
  if (error) {
    return (
      <FailedBlock onRetry={onRetry}>Não conseguimos carregar as receitas reprovadas.</FailedBlock>
    );
  }
  // Without a list in the result, as before the first request, nothing is drawn, since "none
  // found" is not known yet.
  if (!edges) return null;
  return (
    <MessageAboutPrescription
      icon={<RecipeValidationIcon />}
      title="Nenhuma receita foi encontrada"
      mt={8}
    />
  );
}
