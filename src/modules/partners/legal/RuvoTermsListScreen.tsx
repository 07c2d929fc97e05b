/*
 * Shows one row for each of the two legal texts and opens the chosen one. The labels come from the
 * same constants that the documents use as their titles, so a row and the page it opens carry the
 * same words.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { StyleSheet } from 'react-native';
import { Page } from '@/components/Page';
import { SettingListItem } from '@/components/SettingListItem';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { NOTICE_TITLE, TERMS_TITLE } from './titles';

/** Lists the legal texts of the partner's health card. */
export const RuvoTermsListScreen = () => {
  const { navigate } = useNavigation();
  // The slug becomes the end of the nested screen's name: 'ruvo-terms-use' gives
  // 'partners/ruvo-terms-use'. With as const the type stays that exact name instead of a general
  // string.
  const handleNavigateTerms = (slug: 'ruvo-terms-use' | 'ruvo-terms-privacy') =>
    navigate('partners', { screen: `partners/${slug}` as const });

  return (
    <Page
      headerScrolls
      header={{
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
      }}
      contentStyle={styles.content}
    >
      <SettingListItem
        leftContent={icon}
        label={TERMS_TITLE}
        onPress={() => handleNavigateTerms('ruvo-terms-use')}
      />
      <SettingListItem
        leftContent={icon}
        label={NOTICE_TITLE}
        onPress={() => handleNavigateTerms('ruvo-terms-privacy')}
      />
    </Page>
  );
};

/**
 * One element serves both rows. It may stand below the component, because it is read only when the
 * screen is drawn.
 */
const icon = <FileText size={24} color={theme.v2.palette.neutral[900]} />;

const styles = StyleSheet.create({ content: { padding: 0 } });
