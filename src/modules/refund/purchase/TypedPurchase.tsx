/*
 * Draws the form in which the data of a purchase are typed, and checks them against a yup schema
 * built from the shared purchase rules. The same schema gives the form's type, so rules and type
 * can't drift apart. The continue button stays disabled until the values are valid, and then hands
 * them to `submit`. Going back hands over only the changed fields.
 */
import { Form } from 'react-final-form';
import { type InferType, object } from 'yup';
import { validationErrors } from '@/components/AsyncForm';
import { TheButton } from '@/components/TheButton';
import { StepPage } from '../components/StepPage';
import { PurchaseData } from './PurchaseData';
import { purchaseRules } from './purchaseFields';

const schema = object(purchaseRules);

export type Purchase = InferType<typeof schema>;

const validate = (purchase: Purchase) => validationErrors(purchase, schema);

interface TypedPurchaseProps {
  /** The known data of the purchase. */
  purchase: Purchase;
  isLoading: boolean;
  submit: (purchase: Purchase) => Promise<void>;
  /** Called when the user goes back, with only the data that were changed here. */
  back: (typed: Partial<Purchase>) => void;
}

/** The form for a purchase without a QR code. */
export const TypedPurchase = ({ purchase, isLoading, submit, back }: TypedPurchaseProps) => (
  <Form<Purchase>
    initialValues={purchase}
    keepDirtyOnReinitialize
    validate={validate}
    onSubmit={(typed) => void submit(typed)}
    subscription={{ valid: true }}
    render={({ form, handleSubmit, valid }) => (
      <StepPage
        title="Preencha os dados abaixo com as informações que você pode encontrar na nota fiscal."
        back={() => {
          // The form subscribes only to `valid`, so the values and dirty fields have to be read at
          // the moment of the press.
          const { values, dirtyFields } = form.getState();
          // With a known CNPJ and only the number typed, this gives just { couponNumber: '12340'
          // }.
          back(Object.fromEntries(Object.entries(values).filter(([name]) => dirtyFields?.[name])));
        }}
        margin={12.5}
        footer={
          <TheButton
            testID="TypedPurchase-continueButton"
            fullWidth
            size="large"
            color="primary"
            loading={isLoading}
            disabled={!valid}
            onPress={() => void handleSubmit()}
          >
            {isLoading ? 'CARREGANDO' : 'Continuar'}
          </TheButton>
        }
      >
        <PurchaseData disabled={isLoading} />
      </StepPage>
    )}
  />
);
