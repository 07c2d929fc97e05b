/*
 * Connects the beneficiary's name to the shared edit form and hands the submitted name to
 * `changeName`. A name of only spaces counts as empty. The trim serves that check alone, so the
 * value isn't trimmed here before it is handed over.
 */
import { useProfileEffects } from '@/flows/account-edits';
import { useBeneficiaryService } from '@/services/beneficiary';
import { allFirstLettersUpperCase } from '@/services/text';
import { EditData } from './EditData';

export const ChangeName = () => {
  const [{ beneficiary }] = useBeneficiaryService();
  const { changeName, loading } = useProfileEffects();
  return (
    <EditData
      name="name"
      label="Nome completo"
      placeholder="Digite o nome completo"
      autocomplete="name"
      value={allFirstLettersUpperCase(beneficiary.person?.name) ?? ''}
      validate={(name) => (name.trim() ? undefined : 'Campo obrigatório')}
      buttonText="NOME"
      onSubmit={(name) => void changeName({ name })}
      loading={loading}
    />
  );
};
