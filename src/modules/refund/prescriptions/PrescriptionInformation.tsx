/*
 * Takes the prescription from the route, shows the form for it and saves the submitted details
 * together with that prescription, with the way back handed to `useSave`.
 */
import { useNavigation, useRoute } from '@/services/navigation';
import { type PrescriptionDetails, savePrescriptionPhotoDetail } from '@/services/refund';
import { StepPage } from '../components/StepPage';
import { useSave } from '../useSave';
import { PrescriptionForm } from './PrescriptionForm';

/** The screen that asks who has signed a prescription and which products it covers. */
export const PrescriptionInformation = () => {
  const { goBack } = useNavigation();
  // Both fallbacks are needed: the screen may be opened without parameters or without a
  // prescription, and the form reads `prescription.uuid`.
  const { prescription = {} } = useRoute<'refund/prescription-information'>().params ?? {};
  const [save] = useSave(
    (data: PrescriptionDetails) => savePrescriptionPhotoDetail({ data, prescription }),
    goBack,
  );
  return (
    <StepPage
      title="Preciso de mais informações"
      description="Informe os dados do profissional que estão contidas no carimbo da receita "
    >
      <PrescriptionForm prescription={prescription} onSubmitSuccess={save} />
    </StepPage>
  );
};
