import { TheButton } from '@/components/TheButton';
import { StepPage } from '../components/StepPage';
import { PurchaseData } from './PurchaseData';

interface TypedPurchaseProps {
  back: () => void;
  isLoading: boolean;
  canSubmit: boolean;
  submit: () => void;
}

/** Takes the purchase without its QR code. */
export const TypedPurchase = ({ back, isLoading, canSubmit, submit }: TypedPurchaseProps) => (
  <StepPage
    title="Preencha os dados abaixo com as informações que você pode encontrar na nota fiscal."
    back={back}
    margin={12.5}
    footer={
      <TheButton
        fullWidth
        size="large"
        color="primary"
        loading={isLoading}
        disabled={!canSubmit}
        onPress={submit}
      >
        {isLoading ? 'CARREGANDO' : 'Continuar'}
      </TheButton>
    }
  >
    <PurchaseData />
  </StepPage>
);
