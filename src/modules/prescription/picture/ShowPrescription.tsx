/*
 * Shows the picture named by the route's parameters on a grey page, with a close icon on the
 * picture itself.
 */
import { Page } from '@/components/Page';
import { ShowPicture } from '@/components/ShowPicture';
import { useRoute } from '@/services/navigation';

/** Shows a prescription, in the old interface. */
export function ShowPrescription() {
  // Without parameters the address is undefined, and the name is just the word 'Receita'.
  const { params } = useRoute<'prescription/show'>();
  return (
    <Page scrolls={false} background="grey">
      <ShowPicture
        uri={params?.imageLocation}
        imageName={`Receita ${params?.count ?? ''}`}
        showImageName
        showCloseIcon
      />
    </Page>
  );
}
