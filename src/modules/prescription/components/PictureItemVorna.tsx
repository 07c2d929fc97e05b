/*
 * Draws a row with the picture, its texts, a link that opens it and, if allowed, a bin. The stored
 * file decides what the texts show: with one, the number and upload date appear, and without one,
 * a pill saying that it was sent. Removal is left to the parent, so the bin just calls back.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import { Pressable, StyleSheet, View } from 'react-native';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import { formatDate } from '@/services/dates';
import { useNavigation } from '@/services/navigation';
import type { Prescription } from '@/services/prescriptions';
import { theme } from '@/theme';
import { PrescriptionPicture } from './PrescriptionPicture';

const { palette, space, border } = theme.v2;

type PictureItemVornaProps = {
  data: Prescription;
  /** A line below it parts it from the next one. */
  hasDivider: boolean;
  /** Left out where the prescription may not be removed. */
  onRemove?: () => void;
};

/** One sent prescription of the new interface. */
export function PictureItemVorna({ data, hasDivider, onRemove }: PictureItemVornaProps) {
  const { navigate } = useNavigation();
  const { id, storage, uploadedAt } = data;
  // Passes the stored file and the id on to the screen that shows the picture. The link is offered
  // even without a file, so imageLocation can be empty there.
  const open = () => navigate('prescription/show-vorna', { imageLocation: storage, count: id });

  // The row itself doesn't react to touches, just the link and the bin. The link's touch area
  // reaches beyond its text, mostly to the right and below.
  return (
    <View style={[styles.row, hasDivider && styles.divider]}>
      <PrescriptionPicture file={storage} size={80} />
      <View style={styles.texts}>
        {storage ? (
          <>
            <VornaText kind="strong">{`Receita ${id}`}</VornaText>
            <VornaText kind="secondary" tone="quiet">
              {formatDate(uploadedAt)}
            </VornaText>
          </>
        ) : (
          <StatusPill state="success">ENVIADO</StatusPill>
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
      {onRemove && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Excluir receita"
          onPress={onRemove}
          style={({ pressed }) => [styles.trash, pressed && styles.pressed]}
        >
          <Trash size={20} color={palette.supportDanger[500]} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The bin's area of 48 around an icon of 20 leaves 14 on each side, which the negative margin
 * takes back on the right. Change these three numbers together. The texts take up the free width
 * and so push the bin to the row's end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingVertical: space.md,
  },
  divider: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[100] },
  texts: { flex: 1, gap: 2 },
  link: { alignSelf: 'flex-start', paddingVertical: space.xs },
  trash: {
    width: 48,
    height: 48,
    // The icon stands at the page's margin.
    marginRight: -14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.72 },
});
