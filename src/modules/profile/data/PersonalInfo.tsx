/*
 * Builds the rows of personal data from the beneficiary service and leaves drawing them to
 * `FormMyProfile`. Name, phone and e-mail carry a handler that opens their edit screen. The other
 * rows have none and so get no edit button. The values are formatted here, and the list shows
 * '---' for an empty one.
 */
import { StyleSheet } from 'react-native';
import { PageTitle } from '@/components/EditForm';
import { ScreenScroll } from '@/components/Screen';
import { translateEnumGender, useBeneficiaryService } from '@/services/beneficiary';
import { cpfFormat, phoneFormat } from '@/services/brazil';
import { formatDay } from '@/services/dates';
import { useNavigation } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { allFirstLettersUpperCase } from '@/services/text';
import { type DataRow, FormMyProfile } from './FormMyProfile';

/** Shows the signed-in person's data, with buttons to change some of them. */
export const PersonalInfo = () => {
  const [{ beneficiary, company }] = useBeneficiaryService();
  const { navigate } = useNavigation();
  usePausedRecording();

  // Without a person all of these are undefined, so the rows still appear, without values.
  const { name, phones, emails, identity, birth, gender } = beneficiary.person ?? {};
  // The list uses each label as its React key, so labels must stay unique.
  const fields: DataRow[] = [
    {
      label: 'Nome completo',
      value: allFirstLettersUpperCase(name),
      onUpdateClick: () => navigate('profile/change-name'),
    },
    {
      label: 'Telefone',
      value: phoneFormat(phones?.[0]?.phone),
      // The row passes no number along. The phone screen reads the first phone from the same
      // service, so both must use the same entry.
      onUpdateClick: () => navigate('profile/change-phone'),
    },
    {
      label: 'E-mail',
      value: emails?.[0]?.email,
      onUpdateClick: () => navigate('profile/change-email'),
    },
    { label: 'CPF', value: cpfFormat(identity) },
    { label: 'Data de nascimento', value: formatDay(birth) },
    { label: 'Gênero', value: translateEnumGender(gender) },
    { label: 'Empresa', value: allFirstLettersUpperCase(company.businessName) },
  ];
  return (
    <ScreenScroll contentContainerStyle={styles.page}>
      <PageTitle label="Meus dados" />
      <FormMyProfile fields={fields} />
    </ScreenScroll>
  );
};

const styles = StyleSheet.create({
  page: { gap: 24, paddingHorizontal: 24, paddingBottom: 32 },
});
