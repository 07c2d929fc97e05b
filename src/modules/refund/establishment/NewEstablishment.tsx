/*
 * Collects a pharmacy and a purchase, checks them against a schema, stores them as invoice data
 * and opens the confirmation. The initial values combine the route, the shared refund state and
 * the stored request, and they change while the form is open, for example when a state is chosen.
 * FormPage is a component of its own because useForm works just below the Form.
 */
import { useEffect, useMemo, useState } from 'react';
import { Form, useForm } from 'react-final-form';
import { mixed, object, string } from 'yup';
import { validationErrors } from '@/components/AsyncForm';
import { useBackKey } from '@/components/Header';
import { useRefundState } from '@/services/app-state';
import { useExclusive } from '@/services/exclusive';
import { useNavigation, useRoute } from '@/services/navigation';
import { getCurrentRefund, saveInvoiceData } from '@/services/refund';
import { useStatus } from '@/services/status';
import { digitsOf } from '@/services/text';
import { ContinueButton } from '../components/ContinueButton';
import { StepPage } from '../components/StepPage';
import {
  type PurchaseValues,
  parseNewEstablishmentToRecord,
} from '../models/parseNewEstablishmentToRecord';
import { maskCnpj, purchaseRules } from '../purchase/purchaseFields';
import { EstablishmentForm } from './EstablishmentForm';

/** Asks for a pharmacy that the gateway doesn't know, and for the purchase. */
export const NewEstablishment = () => {
  const { navigate, isFocused } = useNavigation();
  const { addWarning } = useStatus();
  const initialValues = useInitialValues();

  const [save] = useExclusive(async (values: PurchaseValues) => {
    if (!isFocused()) return;
    const purchase = parseNewEstablishmentToRecord(values);
    // Navigation waits for the save, so the confirmation isn't opened with data that wasn't
    // stored. On failure the form stays as it is.
    if (!(await saveInvoiceData(purchase))) {
      return addWarning({ message: 'Houve um erro, revise os dados.' });
    }
    // The user may have left during the save, so the focus is checked again.
    if (isFocused()) navigate('refund/confirm-purchase-information', purchase);
  });

  // Choosing a state or city reinitializes the form; keepDirtyOnReinitialize saves the edited
  // fields from being reset by that. With the empty subscription, typing doesn't render the whole
  // page again.
  return (
    <Form<PurchaseValues>
      initialValues={initialValues}
      keepDirtyOnReinitialize
      validate={validate}
      onSubmit={(values) => void save(values)}
      subscription={{}}
      render={({ handleSubmit }) => <FormPage proceed={() => void handleSubmit()} />}
    />
  );
};

/** The page of the form. The arrow and Android's back key both hand back what was typed. */
const FormPage = ({ proceed }: { proceed: () => void }) => {
  const { navigate } = useNavigation();
  const form = useForm<PurchaseValues>();
  const back = () => {
    // Read at the moment of the press, as this component isn't rendered on changes. The other
    // fields are not handed back.
    const { cnpj, couponDate, couponNumber } = form.getState().values;
    navigate('refund/purchase-information', { filled: { cnpj, couponDate, couponNumber } });
  };
  useBackKey(back);
  return (
    <StepPage
      title="Preencha os dados abaixo com as informações que você pode encontrar na nota fiscal."
      back={back}
    >
      <EstablishmentForm />
      <ContinueButton onPress={proceed} />
    </StepPage>
  );
};

type Choice = PurchaseValues['uf'];

/**
 * Needs both an id and a name, so an undefined choice fails as well as a half-filled one.
 */
const chosen = (message: string) =>
  mixed<NonNullable<Choice>>().test('chosen', message, (one) => Boolean(one?.id && one.name));

/**
 * Blanks don't count as text: trim turns three spaces into an empty string, which required
 * refuses.
 */
const schema = object({
  cnpj: purchaseRules.cnpj,
  name: string().trim().required('Nome do estabelecimento é um campo obrigatório'),
  uf: chosen('UF é um campo obrigatório'),
  city: chosen('Cidade é um campo obrigatório'),
  neighborhood: string().trim().required('Bairro é um campo obrigatório'),
  couponDate: purchaseRules.couponDate,
  couponNumber: purchaseRules.couponNumber,
});

const validate = (values: PurchaseValues) => validationErrors(values, schema);

/** The values from the last screen, the chosen state and city, and what the request has stored. */
function useInitialValues(): PurchaseValues {
  const { filled } = useRoute<'refund/new-establishment'>().params ?? {};
  const [{ state, city }] = useRefundState();
  const name = useStoredName(filled?.cnpj);
  // Keeps the same object until one of its sources changes.
  return useMemo(
    () => ({
      cnpj: maskCnpj(filled?.cnpj ?? ''),
      name,
      uf: state,
      city,
      neighborhood: '',
      couponDate: filled?.couponDate ?? '',
      couponNumber: filled?.couponNumber ?? '',
    }),
    [filled, name, state, city],
  );
}

function useStoredName(cnpj = '') {
  const [name, setName] = useState('');
  useEffect(() => {
    getCurrentRefund().then((refund) => {
      const { establishment } = refund?.invoiceData ?? {};
      // Uses the stored name just for the same pharmacy. Comparing digits makes 12.345 equal to
      // 12345, and the check for cnpj keeps two empty numbers from matching.
      if (cnpj && digitsOf(establishment?.cnpj ?? '') === digitsOf(cnpj)) {
        setName(establishment?.name ?? '');
      }
    });
  }, [cnpj]);
  return name;
}
