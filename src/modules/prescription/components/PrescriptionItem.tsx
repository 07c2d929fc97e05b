/*
 * Draws one prescription as a row. The picture is a button that opens the full view, the middle
 * column shows name, beneficiary, sending date and status, and a delete control and the reasons
 * for a refusal follow when they are given. Everything shown comes from the `row` object, so lists
 * with different sources can share this component once they have mapped their records to that
 * shape. It keeps no state of its own: a press on the picture goes to navigation, and a removal
 * goes back to the list through `onRemove`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import { formatDate } from '@/services/dates';
import { useNavigation } from '@/services/navigation';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import type { PrescriptionRow } from '../rows';
import { PrescriptionItemDelete } from './PrescriptionItemDelete';
import { PrescriptionItemReasonDisapproval } from './PrescriptionItemReasonDisapproval';
import { PrescriptionPicture } from './PrescriptionPicture';

type PrescriptionItemProps = {
  row: PrescriptionRow;
  /** A line below it parts it from the next one. */
  hasDivider: boolean;
  /**
   * Without it no delete control is drawn, which makes the row read-only.
   */
  onRemove?: () => void;
};

/** One prescription: its picture, which opens it, whose it is, and how it stands. */
export function PrescriptionItem({ row, hasDivider, onRemove }: PrescriptionItemProps) {
  const { navigate } = useNavigation();
  const { count, file, beneficiaryName, uploadedAt, status, reasons } = row;
  // The trim drops the space left over when there is no count: a count of 2 gives "Receita 2", a
  // null one gives just "Receita".
  const name = `Receita ${count ?? ''}`.trim();

  return (
    <View style={[styles.item, hasDivider && styles.divider]}>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Ver ${name}`}
          onPress={() => navigate('prescription/show', { imageLocation: file, count })}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <PrescriptionPicture file={file} size={80} />
        </Pressable>
        <View style={styles.texts}>
          <VornaText kind="strong">{name}</VornaText>
          <VornaText kind="secondary" tone="quiet">
            {'Beneficiário '}
            <VornaText kind="label">{allFirstLettersUpperCase(beneficiaryName)}</VornaText>
          </VornaText>
          {uploadedAt ? (
            <VornaText kind="secondary" tone="quiet">
              {`Data de envio ${formatDate(uploadedAt)}`}
            </VornaText>
          ) : null}
          {status && (
            <View style={styles.status} accessible accessibilityLabel={`Status ${labels[status]}`}>
              <VornaText kind="secondary" tone="quiet">
                Status
              </VornaText>
              <StatusPill state={status === 'approved' ? 'success' : 'danger'}>
                {labels[status]}
              </StatusPill>
            </View>
          )}
        </View>
        {onRemove && <PrescriptionItemDelete name={name} onRemove={onRemove} />}
      </View>
      {reasons && <PrescriptionItemReasonDisapproval reasons={reasons} />}
    </View>
  );
}

/**
 * Holds a text for each status that a row may carry, so a new status needs an entry here. The pill
 * turns green for `approved` alone; any other status gets the danger look.
 */
const labels = { approved: 'Aprovado', rejected: 'Reprovado' } as const;

const { palette, border, space } = theme.v2;

const styles = StyleSheet.create({
  item: { gap: space.sm, paddingVertical: space.md },
  divider: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[100] },
  row: { flexDirection: 'row', gap: space.sm },
  texts: { flex: 1, gap: 2 },
  status: { flexDirection: 'row', alignItems: 'center', gap: space.xs, marginTop: space.xxs },
  pressed: { opacity: 0.72 },
});
