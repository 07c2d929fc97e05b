import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Screen } from '@/components/Screen';
import { useBeneficiaryService } from '@/services/beneficiary';
import { isUrl } from '@/services/text';
import { theme } from '@/theme';
import { CompanyPage } from './CompanyPage';
import { findUrlInText, handleCompanyBenefits } from './companyBenefits';

const { font, palette } = theme.v2;

/** Shows the rules of the pharmacy benefit: the company's web page if it has one, otherwise our texts. */
export const MyBenefit = () => {
  const [{ company, customBenefitsHTML }] = useBeneficiaryService();
  const address = findUrlInText(customBenefitsHTML);
  if (address && isUrl(address)) return <CompanyPage address={address} />;

  return (
    <Screen bgcolor={palette.neutral.white}>
      <ScrollView showsVerticalScrollIndicator={false}>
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
      </ScrollView>
    </Screen>
  );
};

const styles = StyleSheet.create({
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
