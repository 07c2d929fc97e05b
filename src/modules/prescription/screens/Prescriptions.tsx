/*
 * Shows sent prescriptions and refused ones in two tabs, with a button to attach another. The sent
 * list, the waiting pictures and the attachment flow are held here, above the tabs, so the list,
 * the removal sheet and the spinner share one state. Attaching takes two steps: the button opens a
 * notice, and confirming that notice starts the attachment.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useState } from 'react';
import { Button } from '@/components/Button';
import { OverlaySpinner } from '@/components/OverlaySpinner';
import { Page } from '@/components/Page';
import { Tabs } from '@/components/Tabs';
import { useNavigation, useRoute } from '@/services/navigation';
import { filterPrescriptionsNotSent } from '@/services/prescriptions';
import { AttachmentLayers } from '../components/AttachmentLayers';
import { ListApproved } from '../components/ListApproved';
import { ModalMessageAttachPrescription } from '../components/ModalMessageAttachPrescription';
import { PrescriptionBottomSheetRemove } from '../components/PrescriptionBottomSheetRemove';
import { RejectedPrescriptionAI } from '../components/RejectedPrescriptionAI';
import { useAttachment } from '../hooks/useAttachment';
import { useFamily } from '../hooks/useFamily';
import { useSale } from '../hooks/useSale';
import { useSentPrescriptions } from '../hooks/useSentPrescriptions';
import { useWaitingPictures } from '../hooks/useWaitingPictures';

/**
 * These names are both the routes and the visible labels, since the tab bar below uses `name` for
 * both.
 */
const Tab = createMaterialTopTabNavigator<{ Aprovadas: undefined; Reprovadas: undefined }>();

/** The prescriptions of a purchase or a card, with what the check has refused, and the way to attach one. */
export function Prescriptions() {
  const { goBack } = useNavigation();
  const { params } = useRoute<'prescription/index'>();
  const { self } = useFamily();
  const sale = useSale();
  // The person's own card is a fallback for visits from the home. From elsewhere it stays
  // undefined, so no card is assumed.
  const ownCard = params?.previousScreen === 'Home' ? self.cardNumber : undefined;
  // A card in the parameters wins over the own card. With neither, the card argument is undefined
  // and only the purchase data can narrow the list.
  const sent = useSentPrescriptions(params?.saleData, params?.cardNumber ?? ownCard);
  const waiting = useWaitingPictures(sale);
  const attachment = useAttachment(sale);
  const [showsNotice, setShowsNotice] = useState(false);
  // Until the pictures are read, `records` is undefined and counts as an empty list, so nothing is
  // announced as waiting too early.
  const hasWaiting = filterPrescriptionsNotSent(waiting.records ?? []).length > 0;

  // With `lazy`, the refused tab is not rendered until it is first opened. The first tab uses a
  // render function instead of `component` because it needs props from this screen; the second
  // takes none. `scrolls` is off, which leaves scrolling to the tabs' content.
  return (
    <AttachmentLayers {...attachment}>
      <Page
        header={{ title: 'Receitas anexadas', onPressBack: goBack, showBorderBottom: false }}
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
        <Tab.Navigator
          screenOptions={{ lazy: true }}
          tabBar={({ state, navigation }) => (
            <Tabs
              tabs={state.routes.map(({ name }) => ({ name, label: name }))}
              selected={state.routes[state.index]?.name ?? ''}
              onSelect={(name) => navigation.navigate(name)}
            />
          )}
        >
          <Tab.Screen name="Aprovadas">
            {() => (
              <ListApproved
                sent={sent}
                hasWaiting={hasWaiting}
                onSendWaiting={attachment.sendWaiting}
              />
            )}
          </Tab.Screen>
          <Tab.Screen name="Reprovadas" component={RejectedPrescriptionAI} />
        </Tab.Navigator>
      </Page>
      {sent.isRemoving && <OverlaySpinner />}
      <ModalMessageAttachPrescription
        visible={showsNotice}
        onClose={(isConfirmed) => {
          // The notice closes whichever way it was answered, but only a confirmation goes on to
          // attach a picture.
          setShowsNotice(false);
          if (isConfirmed) attachment.attach();
        }}
      />
      <PrescriptionBottomSheetRemove
        {...sent.removal}
        description="Você realmente deseja excluir esta receita? Lembre-se de que, ao excluir uma receita, a ação não poderá ser desfeita."
        removeLabel="Quero excluir"
      />
    </AttachmentLayers>
  );
}
