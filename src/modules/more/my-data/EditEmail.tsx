import { useState } from 'react';
import { PasswordToggle } from '@/components/PasswordToggle';
import { useBeneficiaryService } from '@/services/beneficiary';
import { isValidEmail } from '@/services/text';
import { EditPage } from './EditPage';
import { required, ValidatedField } from './ValidatedField';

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
  const [isReadable, setIsReadable] = useState(false);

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
      <ValidatedField
        name="newEmail"
        label="E-mail"
        keyboardType="email-address"
        validate={emailAddress}
      />
      <ValidatedField
        name="password"
        label="Senha do aplicativo"
        maxLength={30}
        secureTextEntry={!isReadable}
        validate={required}
        inputAdornment={
          <PasswordToggle visible={isReadable} onPress={() => setIsReadable(!isReadable)} />
        }
      />
    </EditPage>
  );
};

const empty = { newEmail: '', password: '' };

const emailAddress = (email: string) =>
  required(email) ?? (isValidEmail(email) ? undefined : 'E-mail inválido');
