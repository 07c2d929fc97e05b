/*
 * Connects the first phone number of the beneficiary to the shared edit form and hands the
 * submitted number to `changePhone`. Without a number the field starts empty.
 */
import { useProfileEffects } from '@/flows/account-edits';
import { useBeneficiaryService } from '@/services/beneficiary';
import { isMobileNumber, maskPhone, phoneFormat } from '@/services/brazil';
import { EditData } from './EditData';

export const ChangePhone = () => {
  const [{ beneficiary }] = useBeneficiaryService();
  const { changePhone, loading } = useProfileEffects();
  return (
    <EditData
      name="phone"
      label="Telefone"
      placeholder="(00) 0000-00000"
      keyboardType="phone-pad"
      autocomplete="tel"
      value={phoneFormat(beneficiary.person?.phones?.[0]?.phone) ?? ''}
      mask={maskPhone}
      validate={validatePhone}
      buttonText="TELEFONE"
      onSubmit={(phone) => void changePhone({ phone })}
      loading={loading}
    />
  );
};

/**
 * Returns the error text, or undefined for a valid number. The empty case comes first to get its
 * own message.
 */
function validatePhone(phone: string) {
  if (!phone) return 'Campo obrigatório';
  return isMobileNumber(phone) ? undefined : 'O número informado não é válido';
}
