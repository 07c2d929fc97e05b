/*
 * Shows two sources as one list: pictures stored on the phone, then prescriptions from the
 * service. A local picture is left out when it is invalid, was removed here, or is already covered
 * by the service's list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentSale } from '@/services/app-state';
import { useNavigation } from '@/services/navigation';
import { isPurchase, type Prescription, type PrescriptionRecord } from '@/services/prescriptions';
import { theme } from '@/theme';
import { PictureItemVorna } from '../picture/PictureItemVorna';
import { type UploadProgress, uploadStatusOf } from '../picture/uploadStatus';

type PrescriptionListVornaProps = {
  readonly?: boolean;
  uploadStatus?: UploadProgress;
  /** Pictures that are stored on this phone. */
  prescriptions: readonly PrescriptionRecord[];
  onRemove?: (picture: PrescriptionRecord) => Promise<unknown>;
  /** Prescriptions that the service has received. */
  prescriptionListAPI?: readonly Prescription[];
  onRemoveApiPress?: (prescription: Prescription) => void;
};

/** Lists the pictures on this phone, then the prescriptions that the service has received. */
export function PrescriptionListVorna({
  readonly = false,
  uploadStatus,
  prescriptions,
  onRemove,
  prescriptionListAPI = [],
  onRemoveApiPress,
}: PrescriptionListVornaProps) {
  const { goBack } = useNavigation();
  const { currentSale } = useCurrentSale();
  // Holds the uuids removed while this list is mounted, so a picture disappears even if the parent
  // still passes it in `prescriptions`.
  const [removed, setRemoved] = useState<readonly string[]>([]);
  // A picture with a remote id would appear twice beside the service's list. While that list is
  // empty, the local copy stays visible.
  const isSentHere = ({ remoteId }: PrescriptionRecord) =>
    remoteId !== null && prescriptionListAPI.length > 0;
  const pictures = prescriptions.filter(
    (picture) => picture.isValid() && !removed.includes(picture.uuid) && !isSentHere(picture),
  );

  // Waits for the parent first: if its removal rejects, the picture stays in the list and the
  // screen stays open.
  const remove = async (picture: PrescriptionRecord) => {
    await onRemove?.(picture);
    // The new list is built by hand because `removed` keeps its old value until the next render.
    // With pictures a and b, removing a gives [a] and the screen stays; removing b then gives [a,
    // b], and it goes back.
    const gone = [...removed, picture.uuid];
    setRemoved(gone);
    if (prescriptions.every(({ uuid }) => gone.includes(uuid))) goBack();
  };

  return (
    <View style={styles.list}>
      {pictures.map((picture) => (
        <PictureItemVorna
          key={picture.uuid}
          data={picture}
          readonly={readonly}
          statusUpload={uploadStatusOf(picture.uuid, uploadStatus)}
          onRemove={() => void remove(picture)}
        />
      ))}
      {prescriptionListAPI.map((prescription) => (
        <PictureItemVorna
          key={prescription.id}
          data={prescription}
          statusUpload="DONE"
          removeFromApi={!isPurchase(currentSale)}
          onRemove={() => onRemoveApiPress?.(prescription)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: theme.v2.space.xs } });
