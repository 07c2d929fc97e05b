/*
 * Draws one list entry for a prescription: its picture, the known facts about it, a menu to delete
 * it and, after a refusal, the reasons. The parent owns the data and the removal. The row comes in
 * ready to draw, and onRemove goes on unchanged to PrescriptionItemDelete, which decides from it
 * whether the menu can be pressed. A press on the picture leaves the list for the screen
 * 'prescription/show', with the file and the count as parameters.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { DocumentPicture } from '@/components/DocumentPicture';
import { VornaText } from '@/components/VornaText';
import { formatDate } from '@/services/dates';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { APPROVED, REFUSED } from '../colors';
import type { PrescriptionRow } from '../rows';
import { PrescriptionItemDelete } from './PrescriptionItemDelete';
import { PrescriptionItemReasonDisapproval } from './PrescriptionItemReasonDisapproval';

type PrescriptionItemProps = {
  row: PrescriptionRow;
  /** Draws a line below the prescription. */
  hasDivider: boolean;
  onRemove?: () => void;
};

/** A prescription in a list, with its person and status. A press on the picture opens it. */
export function PrescriptionItem({ row, hasDivider, onRemove }: PrescriptionItemProps) {
  const { navigate } = useNavigation();
  const { count, file, beneficiaryName, uploadedAt, status, reasons } = row;
  // A count of 3 gives 'Receita 3'. Without a count the trim takes away the trailing space, so
  // that the same name also reads well in the accessibility labels here and in the menu.
  const name = `Receita ${count ?? ''}`.trim();
  // Without a date nothing is formatted, and the line 'Data de envio' is left out.
  const sentOn = uploadedAt && formatDate(uploadedAt);

  return (
    <>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Ver ${name}`}
          onPress={() => navigate('prescription/show', { imageLocation: file, count })}
          style={({ pressed }) => [styles.picture, pressed && styles.pressed]}
        >
          <DocumentPicture
            uri={file}
            edge={80}
            iconSize={90}
            iconColor={palette.primaryVorna.key}
          />
        </Pressable>
        <View style={styles.texts}>
          <View style={styles.top}>
            <View style={styles.lines}>
              <VornaText kind="strong">{name}</VornaText>
              <VornaText kind="secondary" tone="quiet">
                {'Beneficiário '}
                <VornaText kind="label">{beneficiaryName}</VornaText>
              </VornaText>
              {sentOn && (
                <VornaText kind="secondary" tone="quiet">
                  {`Data de envio ${sentOn}`}
                </VornaText>
              )}
              {status && (
                <VornaText kind="secondary" tone="quiet">
                  {'Status '}
                  <VornaText kind="label" style={styles[status]}>
                    {labels[status]}
                  </VornaText>
                </VornaText>
              )}
            </View>
            <PrescriptionItemDelete name={name} onRemove={onRemove} />
          </View>
          {reasons && <PrescriptionItemReasonDisapproval reasons={reasons} />}
        </View>
      </View>
      {hasDivider && <View style={styles.divider} />}
    </>
  );
}

/**
 * The keys are the values of row.status, which also picks the text's colour from the styles below.
 * A new status needs an entry in both.
 */
const labels = {
  approved: 'Aprovado',
  rejected: 'Reprovado',
  checking: 'Em validação',
} as const;

/**
 * The component above reads these values only when it renders, after the module has loaded. The
 * styles below read them at once, so this line has to stay before them.
 */
const { palette, border, space } = theme.v2;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.sm },
  // As wide as the icon for files that can't be shown as a picture.
  picture: { width: 90, alignItems: 'flex-start' },
  texts: { flex: 1, gap: space.xs },
  top: { flexDirection: 'row' },
  lines: { flex: 1, gap: 2 },
  approved: { color: APPROVED },
  rejected: { color: REFUSED.text },
  checking: { color: palette.neutral[700] },
  divider: {
    height: border.width.hairline,
    marginVertical: space.xs,
    backgroundColor: palette.neutral[200],
  },
  pressed: { opacity: 0.72 },
});
