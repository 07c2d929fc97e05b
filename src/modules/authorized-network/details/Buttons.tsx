/*
 * Lays out a row of equal-width buttons from a list built on each render. The list holds two or
 * three entries, depending on whether the establishment has a phone number, and one loop draws
 * them all. The presses go to the functions in `actions`, which receive the establishment itself
 * and not the texts shown here.
 */
import Phone from 'lucide-react-native/icons/phone';
import Route from 'lucide-react-native/icons/route';
import Share2 from 'lucide-react-native/icons/share-2';
import { Pressable, StyleSheet, View } from 'react-native';
import { ThemedIcon } from '@/components/icons';
import { TheText } from '@/components/TheText';
import type { Establishment } from '@/records/establishment';
import { theme } from '@/theme';
import { unbroken } from '../texts';
import { call, shareEstablishment, traceRoute } from './actions';

/** The old interface's buttons: call the establishment if it has a phone number, get there, and share it. */
export const Buttons = ({ item }: { item: Establishment }) => {
  // A missing number gives undefined and one made of blanks, such as '  ', gives ''. Both are
  // falsy, so the call button is dropped in either case.
  const phone = item.phoneNumber?.trim();
  const columns = [
    ...(phone
      ? [
          {
            icon: Phone,
            text: unbroken(phone),
            label: `Ligar para ${phone}`,
            // Passes the whole item, not the trimmed `phone`, because `call` strips all whitespace
            // from the number itself.
            onPress: () => call(item),
          },
        ]
      : []),
    { icon: Route, text: 'traçar rota', label: 'Traçar rota', onPress: () => traceRoute(item) },
    {
      icon: Share2,
      text: 'compartilhar',
      label: 'Compartilhar',
      // The promise gives a boolean that is not used here, so a share that could not be shown
      // leaves the screen unchanged.
      onPress: () => shareEstablishment(item),
    },
  ];
  // The label is the React key, so labels must differ within the row. `position > 0` puts a left
  // border on all columns but the first: three columns get two dividers, two columns get one.
  return (
    <View style={styles.row}>
      {columns.map(({ icon, text, label, onPress }, position) => (
        <Pressable
          key={label}
          accessibilityRole="button"
          accessibilityLabel={label}
          onPress={onPress}
          style={({ pressed }) => [
            styles.column,
            position > 0 && styles.next,
            pressed && styles.pressed,
          ]}
        >
          <ThemedIcon icon={icon} width={24} height={24} color="primary" />
          <TheText variant="body2" color="primary" align="center" maxFontSizeMultiplier={1.2}>
            {text}
          </TheText>
        </Pressable>
      ))}
    </View>
  );
};

/**
 * Must stay above `styles`, which reads it while the module loads. It colours both the row's
 * borders and the dividers between columns.
 */
const line = theme.palette.grey.lightGrey;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    width: '100%',
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: line,
  },
  column: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: 16, paddingHorizontal: 8 },
  next: { borderLeftWidth: 0.5, borderColor: line },
  pressed: { opacity: 0.5 },
});
