/*
 * Sets up a form for a new e-mail address and the app's password, and hands both to the caller,
 * which does the actual change and reports progress through `isLoading`. The current address is
 * passed along as `defaultValue`, while the form's initial values are empty.
 */
import { FieldPassword, FieldText } from '@/components/FieldText';
import { useBeneficiaryService } from '@/services/beneficiary';
import { isValidEmail, trimEmail } from '@/services/text';
import { EditPage } from './EditPage';
import { required } from './required';

interface EditEmailProps {
  handleConfirm: (values: { newEmail: string; password: string }) => void;
  labelButton?: string;
  isLoading: boolean;
}

export const EditEmail = ({
  handleConfirm,
  labelButton = 'Alterar e-mail',
  isLoading,
}: EditEmailProps) => {
  const [{ beneficiary }] = useBeneficiaryService();

  return (
    <EditPage
      hint="Tela parar alterar email"
      initialValues={empty}
      onSubmit={handleConfirm}
      name="newEmail"
      defaultValue={beneficiary.person?.emails?.[0]?.email ?? ''}
      buttonText={labelButton}
      loading={isLoading}
    >
      <FieldText
        name="newEmail"
        customLabel="E-mail"
        mask={trimEmail}
        maxLength={256}
        keyboardType="email-address"
        validate={emailAddress}
      />
      <FieldPassword
        name="password"
        customLabel="Senha do aplicativo"
        maxLength={30}
        validate={required}
      />
    </EditPage>
  );
};

/**
 * Kept outside the component so that each render passes the same object.
 */
const empty = { newEmail: '', password: '' };

/**
 * The check for a missing value comes first, so an empty field gets that message and not 'E-mail
 * inválido'. Undefined means valid.
 */
const emailAddress = (email: string) =>
  required(email) ?? (isValidEmail(email) ? undefined : 'E-mail inválido');
