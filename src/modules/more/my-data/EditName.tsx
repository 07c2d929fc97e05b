/*
 * Sets up a form with one field for the full name, filled with the current name in capitalised
 * form, and hands the result to the caller.
 */
import { useState } from 'react';
import { FieldText } from '@/components/FieldText';
import { useBeneficiaryService } from '@/services/beneficiary';
import { allFirstLettersUpperCase } from '@/services/text';
import { EditPage } from './EditPage';
import { required } from './required';

interface EditNameProps {
  handleConfirm: (values: { name: string }) => void;
  labelButton?: string;
  isLoading: boolean;
}

export const EditName = ({
  handleConfirm,
  labelButton = 'Alterar nome',
  isLoading,
}: EditNameProps) => {
  const [{ beneficiary }] = useBeneficiaryService();
  // Computed once per mount, so a later change of the beneficiary does not alter the form's
  // starting values. A missing name becomes an empty string.
  const [initial] = useState(() => ({
    name: allFirstLettersUpperCase(beneficiary.person?.name) ?? '',
  }));

  return (
    <EditPage
      hint="Tela parar alterar nome"
      initialValues={initial}
      onSubmit={handleConfirm}
      name="name"
      defaultValue={initial.name}
      buttonText={labelButton}
      loading={isLoading}
    >
      <FieldText
        name="name"
        customLabel="Nome completo"
        placeholder="Digite o nome completo"
        keyboardType="email-address"
        maxLength={256}
        validate={notBlank}
      />
    </EditPage>
  );
};

/**
 * Spaces alone count as empty. Only the check sees the trimmed text; the field's value is not
 * changed here.
 */
const notBlank = (name: string) => required(name.trim());
