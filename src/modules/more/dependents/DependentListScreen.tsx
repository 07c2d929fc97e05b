/*
 * Builds a menu with one button for each dependent who has an active card, and hands the chosen
 * record to the detail screen as a route parameter. If there is no such dependent, the empty state
 * takes the place of the title, the buttons and the notice.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Page } from '@/components/Page';
import { SectionTitle } from '@/components/SectionTitle';
import { useBeneficiaryService } from '@/services/beneficiary';
import { withoutGaps } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { allFirstLettersUpperCase, shortName } from '@/services/text';
import { theme } from '@/theme';
import { Alert } from './Alert';
import { EmptyState } from './EmptyState';

/** Lists the dependents who have a card, so that the user can invite them to the app. */
export const DependentListScreen = () => {
  const { navigate } = useNavigation();
  const [{ beneficiary }] = useBeneficiaryService();
  // The gaps have to go first, because the filter destructures each entry and would throw on null.
  // If no entry with a card is left, the length test below picks the empty state.
  const dependents = withoutGaps(beneficiary.dependents).filter(({ activeCard }) => activeCard);

  return (
    <Page
      header={{
        title: 'Dependentes',
        titleAccessibilityLabel: 'Cartões',
        titleAccessibilityHint: 'Tela de dependentees',
      }}
      contentStyle={styles.content}
    >
      {dependents.length === 0 ? (
        <EmptyState />
      ) : (
        <>
          <SectionTitle>Contas</SectionTitle>
          {dependents.map((dependent) => {
            // A record may lack its person, hence the optional chaining. The shortened name serves
            // both the visible and the spoken label.
            const name = allFirstLettersUpperCase(shortName(dependent.person?.name));
            // The whole record travels in the params. The screen that opens looks up the current
            // version by its id and falls back to this copy if none matches.
            return (
              <Button
                key={dependent.id}
                variant="option"
                label={name}
                accessibilityLabel={`Conta do ${name}`}
                icon={<ArrowRight size={16} color={theme.v2.palette.neutral[700]} />}
                onPress={() =>
                  navigate('more', { screen: 'more/dependent', params: { dependent } })
                }
              />
            );
          })}
          <Alert
            type="info"
            message="Para que seus dependentes utilizem o aplicativo Tavelmira Vorna é necessário enviar o convite de acesso."
          />
        </>
      )}
    </Page>
  );
};

const styles = StyleSheet.create({ content: { gap: theme.v2.space.md } });
