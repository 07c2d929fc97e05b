/*
 * Shows a coloured tile with a chain's initials, or a pill icon when the name is not in the CHAINS
 * map. Both sit in a box with the same minimum size, so the texts beside them line up from card to
 * card. The box is hidden from screen readers, and CardPharmacy puts the name in its own label.
 */
import Pill from 'lucide-react-native/icons/pill';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border, font, space } = theme.v2;

/** The initials and colour of each chain. */
const CHAINS = new Map([
  ['pague menos', { initials: 'PM', color: palette.secondaryBlue[700] }],
  ['drogarias pacheco', { initials: 'DP', color: palette.supportInfo[700] }],
  ['drogaria sao paulo', { initials: 'SP', color: palette.secondaryRed[700] }],
  ['farmacia indiana', { initials: 'FI', color: palette.secondaryOrange[700] }],
  ['panvel', { initials: 'PV', color: palette.secondaryPurple[600] }],
  ['drogal', { initials: 'DG', color: palette.supportSucess[600] }],
  ['drogaria sao joao', { initials: 'SJ', color: palette.supportDanger[700] }],
  ['drogaria venancio', { initials: 'DV', color: palette.primaryVorna[600] }],
]);

/** The initials of a partner chain, or the drawing of a pharmacy for other stores. */
export const ChainLogo = ({ name }: { name: string }) => {
  // Looks up the whole name in lower case, so the keys of CHAINS must be lower case: 'Panvel'
  // finds PV, while 'Panvel Centro' finds nothing. The empty object lets the destructuring work
  // for an unknown name.
  const { initials, color } = CHAINS.get(name.toLowerCase()) ?? {};
  return (
    <View aria-hidden style={styles.box}>
      {initials ? (
        <View style={[styles.logo, { backgroundColor: color }]}>
          <VornaText tone="inverse" maxFontSizeMultiplier={1.2} style={styles.initials}>
            {initials}
          </VornaText>
        </View>
      ) : (
        <Pill size={48} strokeWidth={1.5} color={palette.primaryVorna.key} />
      )}
    </View>
  );
};

/**
 * The box leaves space.xs on each side of the 72 by 56 logo. With a limit of 1.2, the line height
 * of the initials grows from 28 to at most 33.6, which still fits into 56.
 */
const styles = StyleSheet.create({
  box: {
    minWidth: 72 + 2 * space.xs,
    minHeight: 56 + 2 * space.xs,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.md,
    backgroundColor: palette.neutral[50],
  },
  logo: {
    width: 72,
    height: 56,
    borderRadius: border.radius.sm,
    alignItems: 'center',
    justifyContent: 'center',
  },
  initials: { fontFamily: font.family.ubuntu.bold, fontSize: 22, lineHeight: 28 },
});
