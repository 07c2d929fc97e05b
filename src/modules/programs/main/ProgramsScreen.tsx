/*
 * Wraps the programmes in a page with a title and a fixed way back, and passes on the route's
 * `activeModal` flag.
 */
import { Page } from '@/components/Page';
import { useNavigation, useRoute } from '@/services/navigation';
import { IndustryPrograms } from './IndustryPrograms';

export const ProgramsScreen = () => {
  const { returnTo } = useNavigation();
  // The parameters can be missing. The registration then doesn't open by itself.
  const { params } = useRoute<'programs/index'>();
  return (
    <Page
      scrolls={false}
      header={{
        title: 'Programas da indústria',
        titleAccessibilityHint: 'Tela dos programas da indústria',
        // Goes back to the home, no matter which screen has opened the programmes.
        onPressBack: () =>
          returnTo('home-vorna-benefits', {
            screen: 'home-vorna-benefits/main',
          }),
      }}
    >
      <IndustryPrograms activeModal={params?.activeModal ?? false} />
    </Page>
  );
};
