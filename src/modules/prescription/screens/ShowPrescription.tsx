/*
 * Shows one picture full page, from the location and number in the route's parameters. Without a
 * number, the name is just "Receita" and a space.
 */
import { Page } from '@/components/Page';
import { ShowPicture } from '@/components/ShowPicture';
import { useNavigation, useRoute } from '@/services/navigation';

/** One prescription of the old interface's lists. */
export function ShowPrescription() {
  const { goBack } = useNavigation();
  const { params } = useRoute<'prescription/show'>();
  return (
    <Page scrolls={false} background="grey">
      <ShowPicture
        uri={params?.imageLocation}
        imageName={`Receita ${params?.count ?? ''}`}
        onPressClose={goBack}
      />
    </Page>
  );
}
