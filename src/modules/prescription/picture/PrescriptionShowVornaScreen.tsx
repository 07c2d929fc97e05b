/*
 * Shows the picture whose address and count come with the route, on a page that doesn't scroll and
 * has a cross as its header icon.
 */
import X from 'lucide-react-native/icons/x';
import { Page } from '@/components/Page';
import { ShowPicture } from '@/components/ShowPicture';
import { useRoute } from '@/services/navigation';
import { theme } from '@/theme';

/** Shows a prescription, in the new interface. */
export function PrescriptionShowVornaScreen() {
  // The screen can open without parameters. The picture then has no address and the name no
  // number.
  const { params } = useRoute<'prescription/show-vorna'>();
  return (
    <Page
      scrolls={false}
      header={{
        customIcon: <X size={24} color={theme.v2.palette.neutral[900]} />,
      }}
    >
      <ShowPicture
        uri={params?.imageLocation}
        imageName={`Receita ${params?.count ?? ''}`}
        showImageName
      />
    </Page>
  );
}
