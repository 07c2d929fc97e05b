import Trash from 'lucide-react-native/icons/trash-2';
import { Pressable, StyleSheet, View } from 'react-native';
import { DocumentPicture } from '@/components/DocumentPicture';
import { VornaText } from '@/components/VornaText';
import { formatDate } from '@/services/dates';
import { useNavigation } from '@/services/navigation';
import {
  PRESCRIPTION_STATUS,
  type Prescription,
  type PrescriptionRecord,
} from '@/services/prescriptions';
import { theme } from '@/theme';
import { REFUSED } from '../colors';
import { RemoveButton } from './RemoveButton';
import { UploadDetails } from './UploadDetails';
import type { StatusUpload } from './uploadStatus';

const { palette, space } = theme.v2;

type PictureItemVornaProps = {
  /** A picture on this phone, or a prescription that the service has received. */
  data: PrescriptionRecord | Prescription;
  readonly?: boolean;
  onRemove: () => void;
  /** The progress of sending the picture. Empty if it is not being sent. */
  statusUpload?: StatusUpload;
  /** Whether a prescription that the service has received can be removed. */
  removeFromApi?: boolean;
};

/** A prescription in a list of the new interface. */
export function PictureItemVorna({
  data,
  readonly = false,
  onRemove,
  statusUpload = '',
  removeFromApi = false,
}: PictureItemVornaProps) {
  const { navigate } = useNavigation();
  const { file, count, date } = factsOf(data);
  const isHeld = 'storage' in data && Boolean(data.id && data.storage);
  const open = () => navigate('prescription/show-vorna', { imageLocation: file, count });

  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        <DocumentPicture
          uri={file}
          edge={100}
          iconSize={90}
          iconColor={palette.primaryVorna.key}
          accessibilityLabel="imagem capturada"
        />
      </View>
      <View style={styles.texts}>
        {isHeld || (!statusUpload && readonly) ? (
          <View>
            <VornaText kind="strong">{`Receita ${count}`}</VornaText>
            <VornaText kind="secondary" tone="quiet">
              {formatDate(date)}
            </VornaText>
          </View>
        ) : statusUpload ? (
          <UploadDetails status={statusUpload} />
        ) : (
          'status' in data &&
          data.status !== PRESCRIPTION_STATUS.UPLOAD_SUCCESS && <RemoveButton onRemove={onRemove} />
        )}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Ver receita"
          hitSlop={{ top: 4, bottom: 12, right: 24 }}
          onPress={open}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <VornaText kind="action" tone="link">
            Ver receita
          </VornaText>
        </Pressable>
      </View>
      {statusUpload === 'DONE' && removeFromApi && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Excluir receita"
          onPress={onRemove}
          style={({ pressed }) => [styles.trash, pressed && styles.pressed]}
        >
          <Trash size={20} color={REFUSED.icon} />
        </Pressable>
      )}
    </View>
  );
}

const factsOf = (data: PrescriptionRecord | Prescription) =>
  'uuid' in data
    ? { file: data.location, count: data.count, date: data.created_at }
    : { file: data.storage, count: data.id, date: data.uploadedAt };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  // Icons for PDF files are narrower than pictures. With a fixed width the texts stay in line.
  picture: { width: 100, alignItems: 'center' },
  texts: { flex: 1, gap: space.xxs },
  link: { alignSelf: 'flex-start', paddingVertical: space.xs },
  trash: {
    width: 48,
    height: 48,
    // Puts the drawn icon at the page's margin, although its touch area is wider.
    marginRight: -14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.72 },
});
