/*
 * Chooses between two ways of showing the benefit's rules. An address found in the company's
 * `customBenefitsHTML` opens as a page; otherwise the company's group id selects a list of texts,
 * which is drawn section by section in list order. Both inputs come from the beneficiary service,
 * and nothing is kept in local state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PageView } from '@/components/PageView';
import { Screen, ScreenScroll } from '@/components/Screen';
import { useBeneficiaryService } from '@/services/beneficiary';
import { isUrl } from '@/services/text';
import { theme } from '@/theme';
import { findUrlInText, handleCompanyBenefits } from './companyBenefits';

const { font, palette } = theme.v2;

/** Shows the rules of the pharmacy benefit: the company's web page if it has one, otherwise our texts. */
export const MyBenefit = () => {
  const [{ company, customBenefitsHTML }] = useBeneficiaryService();
  const address = findUrlInText(customBenefitsHTML);
  // Whatever stands between two "^" is found, even a plain word, so `isUrl` must also accept it.
  // For "^abc^" the found text is "abc", and the texts are shown if `isUrl` rejects it.
  if (address && isUrl(address)) {
    return (
      <View style={styles.page}>
        <PageView source={{ uri: address }} accessibilityLabel="Meus benefícios" />
      </View>
    );
  }

  // A company without a group passes undefined, which selects the default texts. The title is the
  // key of a section, so titles must differ within a list and only one section may go without a
  // title.
  return (
    <Screen bgcolor={palette.neutral.white}>
      <ScreenScroll showsVerticalScrollIndicator={false}>
        <Text accessibilityRole="header" style={styles.heading}>
          Meus benefícios
        </Text>
        {handleCompanyBenefits(company.group?.id).map(({ title, description }) => (
          <View key={title ?? 'introduction'}>
            {title && (
              <Text accessibilityRole="header" style={styles.title}>
                {title}
              </Text>
            )}
            {description && <Text style={styles.description}>{description}</Text>}
          </View>
        ))}
      </ScreenScroll>
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingRight: 15, backgroundColor: palette.neutral.white },
  heading: {
    marginBottom: 16,
    fontFamily: font.family.bold,
    fontSize: font.size.title3,
    color: palette.neutral[900],
  },
  title: {
    marginBottom: 6,
    fontFamily: font.family.medium,
    fontSize: font.size.bodySm,
    color: palette.neutral[900],
  },
  description: {
    marginBottom: 16,
    fontFamily: font.family.regular,
    fontSize: font.size.bodyXs,
    lineHeight: 18,
    color: palette.neutral[700],
  },
});
