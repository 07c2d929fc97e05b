/*
 * Puts the sent and the refused prescriptions into two tabs above a button for a new one. The sent
 * ones are loaded here and handed to the first tab, while the second loads its own when it is
 * opened. Notice, removal sheet and attachment layers lie outside the loading switch, so they stay
 * mounted when the page gives way to the loader.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useState } from 'react';
import { Button } from '@/components/Button';
import { LoadingPage } from '@/components/Loading';
import { Page } from '@/components/Page';
import { useRoute } from '@/services/navigation';
import { AttachmentLayers } from '../attach/AttachmentLayers';
import { ModalMessageAttachPrescription } from '../attach/ModalMessageAttachPrescription';
import { useAttachment } from '../attach/useAttachment';
import { PrescriptionTitle } from '../PrescriptionTitle';
import { useFamily } from '../useFamily';
import { useSale } from '../useSale';
import { ListApproved } from './ListApproved';
import { PrescriptionBottomSheetRemove } from './PrescriptionBottomSheetRemove';
import { PrescriptionTabs } from './PrescriptionTabs';
import { RejectedPrescriptionAI } from './RejectedPrescriptionAI';
import { useSentPrescriptions } from './useSentPrescriptions';

/**
 * The route names are also the labels that `PrescriptionTabs` shows, so renaming one changes the
 * visible text.
 */
const Tab = createMaterialTopTabNavigator<{ Aprovadas: undefined; Reprovadas: undefined }>();

/** The sent and the refused prescriptions of a purchase or a card, with a button to attach a new one. */
export function Prescriptions() {
  const { params } = useRoute<'prescription/index'>();
  const { self } = useFamily();
  const sale = useSale();
  // A card from the route comes first. Without one, a visit from "Home" falls back to the user's
  // own card; from elsewhere the card stays undefined and the sale data is left to select the
  // prescriptions.
  const ownCard = params?.previousScreen === 'Home' ? self.cardNumber : undefined;
  const sent = useSentPrescriptions(params?.saleData, params?.cardNumber ?? ownCard);
  const attachment = useAttachment(sale);
  // The footer button only opens the notice; attaching starts after the user confirms it.
  const [showsNotice, setShowsNotice] = useState(false);

  return (
    <AttachmentLayers {...attachment}>
      {sent.isLoading ? (
        <LoadingPage />
      ) : (
        <Page
          scrolls={false}
          footer={
            <Button
              fullWidth
              label="Anexar receita"
              accessibilityLabel="Anequiçar receita"
              onPress={() => setShowsNotice(true)}
            />
          }
        >
          <PrescriptionTitle title="Receitas anexadas" />
          <Tab.Navigator
            screenOptions={{ lazy: true }}
            tabBar={(bar) => <PrescriptionTabs {...bar} />}
          >
            <Tab.Screen name="Aprovadas">
              {() => (
                <ListApproved
                  sent={sent}
                  hasWaiting={attachment.hasWaiting}
                  onSendWaiting={attachment.sendWaiting}
                />
              )}
            </Tab.Screen>
            <Tab.Screen name="Reprovadas" component={RejectedPrescriptionAI} />
          </Tab.Navigator>
        </Page>
      )}
      <ModalMessageAttachPrescription
        visible={showsNotice}
        onClose={(isConfirmed) => {
          // The notice closes on either answer, and before attaching, so that it does not remain
          // over what the attachment shows.
          setShowsNotice(false);
          if (isConfirmed) attachment.attach();
        }}
      />
      <PrescriptionBottomSheetRemove {...sent.removal} look="classic" />
    </AttachmentLayers>
  );
}
