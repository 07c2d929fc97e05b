/*
 * Shows the chosen state on a button and opens a list right below it. A press measures the button
 * in the window and stores the menu's position, and that position also tells whether the menu is
 * open. The choice itself isn't kept here: it goes out through onChange and returns as value.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Menu } from 'react-native-paper';
import { PopupMenu } from '@/components/PopupMenu';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { ufs } from '../ufs';

/**
 * UfField.ios.tsx uses these props too, so a change here must suit both the list and the typed
 * field.
 */
export interface UfFieldProps {
  /**
   * Empty while no state is chosen, which the button shows as two dashes.
   */
  value: string;
  onChange: (uf: string) => void;
  hasBorder: boolean;
}

/** The field for the state, with a list to choose from. */
export const UfField = ({ value, onChange, hasBorder }: UfFieldProps) => {
  const field = useRef<View>(null);
  // Undefined means closed. For a button at x 24 and y 300 that is 48 high, the menu opens at x 24
  // and y 348, directly under its lower edge.
  const [place, setPlace] = useState<{ x: number; y: number }>();
  const close = () => setPlace(undefined);
  return (
    <View>
      <TheText variant="body2" color="darkgrey">
        UFs
      </TheText>
      <Pressable
        ref={field}
        accessibilityRole="button"
        accessibilityLabel={value ? `UFs: ${value}` : 'UFs'}
        aria-expanded={place !== undefined}
        onPress={() =>
          field.current?.measureInWindow((x, y, _width, height) => setPlace({ x, y: y + height }))
        }
        style={({ pressed }) => [
          styles.field,
          !hasBorder && styles.borderless,
          pressed && styles.pressed,
        ]}
      >
        <TheText color={value ? 'textSecondary' : 'darkgrey'}>{value || NONE}</TheText>
        <ChevronDown size={16} color={theme.palette.text.secondary} />
      </Pressable>
      <PopupMenu
        place={place}
        onDismiss={close}
        overlayAccessibilityLabel="Tocar fora para sair"
        contentStyle={styles.menu}
        theme={atOnce}
      >
        <ScrollView style={styles.list}>
          {['', ...ufs].map((uf) => (
            <Menu.Item
              key={uf}
              title={uf || NONE}
              titleStyle={styles.option}
              onPress={() => {
                close();
                // The first option passes an empty string, not the dashes it shows. Choosing it
                // clears the state, and invoiceOf then no longer takes the service fields as
                // complete.
                onChange(uf);
              }}
            />
          ))}
        </ScrollView>
      </PopupMenu>
    </View>
  );
};

const NONE = '--';

/** Opens the menu at its full size, because a growing menu is hard to hit. */
const atOnce = { animation: { scale: 0 } };

const { palette } = theme;

/**
 * The borderless style keeps the border's width and changes only its colour, so the content stays
 * in the same place with and without a border.
 */
const styles = StyleSheet.create({
  field: {
    // No gap of the parent, because the open menu would add another one.
    marginTop: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: palette.grey.contrastText,
    borderRadius: theme.roundness,
  },
  borderless: { borderColor: 'transparent' },
  menu: { backgroundColor: palette.background.paper },
  list: { maxHeight: 288 },
  option: { color: palette.text.secondary },
  pressed: { opacity: 0.5 },
});
