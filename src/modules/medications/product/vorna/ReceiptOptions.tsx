/*
 * Offers two chips that act as radio buttons for having a prescription or not. The component is
 * controlled: it marks the chip whose value equals `withReceipt`, and a press only reports the new
 * value. The mark moves once the parent passes the changed `withReceipt` back.
 */
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import FileText from 'lucide-react-native/icons/file-text';
import { StyleSheet, View } from 'react-native';
import { Chip } from '@/components/Chip';
import { SectionTitle } from '@/components/SectionTitle';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface ReceiptOptionsProps {
  withReceipt: boolean;
  setWithReceipt: (withReceipt: boolean) => void;
}

/** Lets the user see the purchase with and without prescription. */
export const ReceiptOptions = ({ withReceipt, setWithReceipt }: ReceiptOptionsProps) => (
  <View style={styles.column}>
    <View style={styles.heading}>
      <SectionTitle>Simule a regra do seu benefício</SectionTitle>
      <VornaText kind="secondary" tone="quiet">
        Informe se você possui a receita deste medicamento
      </VornaText>
    </View>
    <View accessibilityRole="radiogroup" style={styles.options}>
      {options.map(({ label, spoken = label, value, Icon }) => {
        // With `withReceipt` false, "Sem receita" is selected because false === false. A press on
        // it stops at `isSelected ||`, while a press on "Com receita" calls
        // `setWithReceipt(true)`.
        const isSelected = value === withReceipt;
        return (
          <Chip
            key={label}
            isDark
            label={label}
            accessibilityLabel={spoken}
            isSelected={isSelected}
            icon={
              <Icon size={24} color={isSelected ? palette.neutral.white : palette.neutral[900]} />
            }
            onPress={() => isSelected || setWithReceipt(value)}
          />
        );
      })}
    </View>
  </View>
);

/**
 * Labels serve as React keys, so they must differ. `spoken` is optional and falls back to the
 * label. `Icon` has a capital because JSX would take a lower-case name for a built-in element.
 */
const options = [
  { label: 'Com receita', value: true, Icon: FileText },
  { label: 'Sem receita', spoken: '\tSem receita', value: false, Icon: CircleMinus },
];

const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  column: { gap: space.sm },
  heading: { gap: space.xxs },
  // Uses a little of the page's margin, so that both options fit side by side on the smallest phones.
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs, marginRight: -space.xs },
});
