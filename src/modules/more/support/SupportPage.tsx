/*
 * Turns a list of entries into rows of a settings page, and navigates to an entry's target when
 * its row is pressed. It keeps no state, so the caller decides the rows and their order.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { Page } from '@/components/Page';
import { SettingListItem } from '@/components/SettingListItem';
import { type Target, useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

interface SupportEntry {
  /**
   * Also serves as the React key of the row, so it has to be unique within one list.
   */
  label: string;
  accessibilityHint: string;
  /**
   * The argument list for `navigate`, spread on press: `['more/support-programs']` becomes
   * `navigate('more/support-programs')`.
   */
  target: Target;
}

/** A list whose rows open documents, or further lists of documents. */
export const SupportPage = ({ entries }: { entries: readonly SupportEntry[] }) => {
  const { navigate } = useNavigation();
  return (
    <Page
      header={{
        title: 'Suporte',
        titleAccessibilityLabel: 'Termos de Suporte',
        titleAccessibilityHint: 'Tela de Suporte',
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
      }}
      contentStyle={{ padding: 0 }}
    >
      {entries.map(({ label, accessibilityHint, target }) => (
        <SettingListItem
          key={label}
          leftContent={<FileText size={24} color={theme.v2.palette.neutral[900]} />}
          label={label}
          accessibilityLabel={label}
          accessibilityHint={accessibilityHint}
          onPress={() => navigate(...target)}
        />
      ))}
    </Page>
  );
};
