/*
 * Collects and checks the bank account, then hands it to the parent, which saves it. Values live
 * in react-final-form: useFilled writes the known account into it, the fields edit it, and the
 * bank comes back from another screen through a callback. The yup schema checks the fields at each
 * change and controls the button, and submit runs validateBankInformation as a second check before
 * onSubmitSuccess.
 */
import { useEffect, useRef } from 'react';
import { Form, useForm, useFormState } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { mixed, object, string } from 'yup';
import { validationErrors } from '@/components/AsyncForm';
import { FormField } from '@/components/FormField';
import { MessageBox } from '@/components/MessageBox';
import type { PaymentAccount, RefundBank } from '@/records/refund';
import { useIsAllowedUseThirdPartyPaymentAccount } from '@/services/beneficiary';
import { cpfFormat, isCPFValid, maskCpf } from '@/services/brazil';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { digitsOf } from '@/services/text';
import { ContinueButton } from '../components/ContinueButton';
import { formFieldLook } from '../components/fieldLook';
import { NumberField } from '../components/NumberField';
import { PickerRow } from '../components/PickerRow';
import { StepPage } from '../components/StepPage';
import { validateBankInformation } from '../models/bankAccount';

interface BankFormProps {
  /** The account with which the form is filled at first. */
  bankInformation: PaymentAccount | null | undefined;
  /** Whether the last change is still being sent. */
  isBusy: boolean;
  onSubmitSuccess: (account: PaymentAccount) => void;
}

/** The form for a bank account. The bank is chosen on another screen. */
export const BankForm = ({ bankInformation, isBusy, onSubmitSuccess }: BankFormProps) => {
  const { addWarning } = useStatus();
  // The two digits are taken out first, so validateBankInformation gets the account without them.
  // If it finds errors, the first message is shown as a warning and nothing reaches the parent.
  const submit = ({ agencyDigit, accountDigit, ...account }: BankValues) => {
    const { error, messages } = validateBankInformation(account);
    if (error) return addWarning({ message: messages[0] });
    const { name, document, bank, agency, account: number } = account;
    // Only the name is trimmed here. An empty digit becomes null, while "0" is kept, because it is
    // a non-empty string. The bank is cut down to its name and code.
    onSubmitSuccess({
      name: name?.trim(),
      document,
      agency,
      agencyDigit: agencyDigit || null,
      account: number,
      accountDigit: accountDigit || null,
      bank: bank && { name: bank.name, code: bank.code },
    });
  };

  // The form subscribes to just these two flags, so typing doesn't render the whole page again
  // unless one of them changes. Fields subscribes to the values itself.
  return (
    <Form<BankValues>
      validate={validate}
      onSubmit={(values) => submit(values)}
      subscription={{ invalid: true, validating: true }}
      render={({ handleSubmit, invalid, validating }) => (
        <StepPage
          title="Dados bancários"
          footer={
            <ContinueButton
              loading={isBusy}
              disabled={isBusy || invalid || validating}
              onPress={() => void handleSubmit()}
            />
          }
        >
          <Fields bankInformation={bankInformation} />
        </StepPage>
      )}
    />
  );
};

const Fields = ({ bankInformation }: Pick<BankFormProps, 'bankInformation'>) => {
  const { navigate } = useNavigation();
  const { change } = useForm<BankValues>();
  // The bank isn't typed into an input, so the row below has to read it from the form state to
  // show it.
  const bank = useFormState<BankValues>({ subscription: { values: true } }).values.bank;
  const isForAnybody = useIsAllowedUseThirdPartyPaymentAccount();
  useFilled(bankInformation);

  return (
    <View style={styles.fields}>
      <FormField
        {...formFieldLook}
        name="name"
        testID="formRefundBankForm-input-name"
        label="Nome do favorecido"
        placeholder="Digite um nome"
        maxLength={80}
      />
      <NumberField
        name="document"
        testID="formRefundBankForm-input-document"
        label="CPF*"
        mask={maskCpf}
      />
      <PickerRow
        name="bank"
        testID="formRefundBankForm-input-bank"
        caption="Banco"
        value={bank ? `${bank.code ?? ''} - ${bank.name ?? ''}` : ''}
        onPress={() =>
          navigate('refund/banks', {
            // Banks calls this after going back. It changes the form that stayed mounted beneath
            // that screen, so the other values are kept.
            onChangeBank: (chosen) => change('bank', chosen),
            bankCode: bank?.code,
          })
        }
      />
      <View style={styles.row}>
        <AccountField name="agency" label="Agência" placeholder="00000" digits={5} />
        <AccountField name="agencyDigit" label="Digito" placeholder="00000" digits={1} />
      </View>
      <View style={styles.row}>
        <AccountField name="account" label="Conta" placeholder="00000" digits={10} />
        <AccountField name="accountDigit" label="Dígito" digits={1} />
      </View>
      {!isForAnybody && (
        <MessageBox
          type="warn"
          variant="body1"
          text="Os dados bancários devem ser do titular do benefício"
        />
      )}
    </View>
  );
};

interface AccountFieldProps {
  name: keyof BankValues;
  label: string;
  placeholder?: string;
  digits: number;
}

/**
 * In a row, the long number gets two parts of the width and the single digit one part. For the
 * agency, digits are 5 and 1, which gives flex 2 and 1.
 */
const AccountField = ({ name, digits, ...field }: AccountFieldProps) => (
  <View style={digits > 1 ? styles.number : styles.digit}>
    <NumberField
      {...field}
      name={name}
      testID={`formRefundBankForm-input-${name}`}
      digits={digits}
    />
  </View>
);

/** Fills the form with the known account once, and shows what is missing. */
function useFilled(known: PaymentAccount | null | undefined) {
  const { batch, change } = useForm<BankValues>();
  // A ref and not a state, since setting it needs no new render.
  const isFilled = useRef(false);
  useEffect(() => {
    // While no account is known the flag stays false, so one that arrives later still fills the
    // form. After that, a new object in "known" is ignored and can't overwrite what the person has
    // typed.
    if (!known || isFilled.current) return;
    isFilled.current = true;
    // The batch tells the subscribers once about all seven changes, not after each of them.
    batch(() => {
      change('name', known.name ?? '');
      change('document', cpfFormat(known.document ?? ''));
      change('bank', known.bank ?? null);
      change('agency', known.agency ?? '');
      change('agencyDigit', known.agencyDigit ?? '');
      change('account', known.account ?? '');
      change('accountDigit', known.accountDigit ?? '');
    });
  }, [known, batch, change]);
}

/**
 * These keys are also the field names in Fields, in useFilled and in the schema. A name that
 * differs in one place would leave that value unchecked or unfilled.
 */
type BankValues = {
  name?: string;
  document?: string;
  bank?: RefundBank | null;
  agency?: string;
  agencyDigit?: string;
  account?: string;
  accountDigit?: string;
};

const validate = (values: BankValues) => validationErrors(values, schema);

/**
 * A name of spaces fails, because it is trimmed before the check for a value. The CPF is reduced
 * by digitsOf first, as the form holds it in the format of cpfFormat when it was filled from a
 * known account.
 */
const schema = object({
  name: string().trim().required('Nome do favorecido é um campo obrigatório'),
  document: string()
    .required('CPF é um campo obrigatório')
    .test('cpf', 'CPF é invalida', (cpf) => isCPFValid(digitsOf(cpf))),
  bank: mixed<RefundBank>().required('Banco é um campo obrigatório'),
  agency: string().required('Agência é um campo obrigatório'),
  agencyDigit: string().required('Digito da agência é um campo obrigatório'),
  account: string().required('Conta é um campo obrigatório'),
  accountDigit: string().required('Digito da conta é um campo obrigatório'),
});

const styles = StyleSheet.create({
  fields: { gap: 16, marginBottom: 24 },
  row: { flexDirection: 'row', gap: 16 },
  number: { flex: 2 },
  digit: { flex: 1 },
});
