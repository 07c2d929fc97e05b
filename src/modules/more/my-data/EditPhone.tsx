/*
 * Prefills the phone form with the person's first number and hands the changed number on without
 * its mask. One initial string serves both the form and the button's comparison, so the button
 * stays disabled for an unchanged number.
 */
import { useState } from 'react';
import { FieldText } from '@/components/FieldText';
import { useBeneficiaryService } from '@/services/beneficiary';
import { isMobileNumber, maskPhone, phoneFormat } from '@/services/brazil';
import { digitsOf } from '@/services/text';
import { EditPage } from './EditPage';

interface EditPhoneProps {
  /** Called with the eleven digits of the phone number. */
  handleConfirm: (values: { phone: string }) => void;
  labelButton?: string;
  isLoading: boolean;
}

export const EditPhone = ({
  handleConfirm,
  labelButton = 'Alterar telefone',
  isLoading,
}: EditPhoneProps) => {
  const [{ beneficiary }] = useBeneficiaryService();
  // The initializer runs on the first render alone, so a later update of the beneficiary does not
  // move the value that the input is compared with.
  const [initial] = useState(() => ({
    phone: phoneFormat(beneficiary.person?.phones?.[0]?.phone) ?? '',
  }));

  return (
    <EditPage
      hint="Tela parar alterar telefone"
      initialValues={initial}
      onSubmit={({ phone }) => handleConfirm({ phone: digitsOf(phone) })}
      name="phone"
      defaultValue={initial.phone}
      buttonText={labelButton}
      loading={isLoading}
    >
      <FieldText
        name="phone"
        customLabel="Telefone"
        placeholder="(00) 0000-00000"
        keyboardType="email-address"
        mask={maskPhone}
        maxLength={256}
        validate={mobileNumber}
      />
    </EditPage>
  );
};

/**
 * Undefined means valid to the form; a text blocks sending.
 */
const mobileNumber = (phone: string) =>
  isMobileNumber(phone) ? undefined : 'O número informado não é válido';
