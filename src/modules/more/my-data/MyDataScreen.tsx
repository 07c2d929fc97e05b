/*
 * Builds the rows of a list from the beneficiary service and formats the values on the way. Two
 * helpers make the rows: one for data that is read-only here, and one that adds a button leading
 * to an edit screen.
 */
import { Page } from '@/components/Page';
import { translateEnumGender, useBeneficiaryService } from '@/services/beneficiary';
import { cpfFormat, phoneFormat } from '@/services/brazil';
import { formatDay } from '@/services/dates';
import { useNavigation } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { allFirstLettersUpperCase } from '@/services/text';
import { ListInfo } from '../contact/ListInfo';

/** Shows the person's data, with buttons to change the name and the phone number. */
export const MyDataScreen = () => {
  const { navigate } = useNavigation();
  const [{ beneficiary, company }] = useBeneficiaryService();
  usePausedRecording();
  // The empty object keeps the destructuring from throwing when there is no person.
  const { name, phones, emails, identity, birth, gender } = beneficiary.person ?? {};

  // The fallback uses `||` rather than `??`, so that an empty string also becomes '---'.
  const told = (label: string, value?: string | null) => ({
    label,
    value: value || '---',
    disabled: true,
  });
  // The spread has to come first, because `disabled: false` overrides the value that `told` sets.
  const edited = (
    label: string,
    value: string | null | undefined,
    edit: 'more/my-data-change-name' | 'more/my-data-change-phone',
  ) => ({
    ...told(label, value),
    disabled: false,
    labelButton: 'Editar',
    onPress: () => navigate(edit),
  });

  return (
    <Page
      headerScrolls
      header={{
        title: 'Meus dados',
        titleAccessibilityHint: 'Tela de Meus dados',
      }}
    >
      <ListInfo
        data={[
          edited('Nome completo', allFirstLettersUpperCase(name), 'more/my-data-change-name'),
          edited('Telefone', phoneFormat(phones?.[0]?.phone), 'more/my-data-change-phone'),
          told('E-mail', emails?.[0]?.email),
          told('CPF', cpfFormat(identity)),
          told('Data de nascimento', formatDay(birth)),
          told('Gênero', translateEnumGender(gender)),
          told('Empresa', allFirstLettersUpperCase(company.businessName)),
        ]}
      />
    </Page>
  );
};
