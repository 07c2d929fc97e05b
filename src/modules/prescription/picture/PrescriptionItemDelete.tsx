/*
 * Offers the deletion of one prescription through a popup menu behind a three-dot icon. A press on
 * the icon measures where the button is in the window and stores that point, which places the
 * menu. Choosing 'Excluir' clears the point and calls onRemove. Any question to the user
 * beforehand is up to the parent.
 */
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import Trash from 'lucide-react-native/icons/trash-2';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Menu } from 'react-native-paper';
import { PopupMenu } from '@/components/PopupMenu';
import { theme } from '@/theme';
import { REFUSED } from '../colors';

const { palette, font, border } = theme.v2;

type PrescriptionItemDeleteProps = {
  name: string;
  /** If undefined, the menu's icon is shown but can't be pressed. */
  onRemove?: () => void;
};

/** The menu of a prescription in a list. */
export function PrescriptionItemDelete({ name, onRemove }: PrescriptionItemDeleteProps) {
  const button = useRef<View>(null);
  // The top right corner of the button in window coordinates, or undefined when the menu is to be
  // closed. A button at x 300 with a width of 48 gives x 348.
  const [place, setPlace] = useState<{ x: number; y: number }>();
  const close = () => setPlace(undefined);

  // This return has to come after the hooks, because onRemove may come or go between renders and
  // React needs the same hooks in the same order each time.
  if (!onRemove) return <View style={styles.more}>{more}</View>;
  return (
    <View>
      <Pressable
        ref={button}
        accessibilityRole="button"
        accessibilityLabel={`Opções de ${name}`}
        onPress={() =>
          button.current?.measureInWindow((x, y, width) => setPlace({ x: x + width, y }))
        }
        style={({ pressed }) => [styles.more, pressed && styles.pressed]}
      >
        {more}
      </Pressable>
      <PopupMenu place={place} onDismiss={close} contentStyle={styles.menu}>
        <Menu.Item
          title="Excluir"
          contentStyle={styles.text}
          titleStyle={styles.label}
          leadingIcon={() => (
            <View style={styles.icon}>
              <Trash size={20} color={REFUSED.text} />
            </View>
          )}
          onPress={() => {
            // Closing comes first, so that it doesn't depend on what onRemove does.
            close();
            onRemove();
          }}
        />
      </PopupMenu>
    </View>
  );
}

/**
 * Both branches of the component share this one element. It is created while the module loads, so
 * palette must be defined above it.
 */
const more = <EllipsisVertical size={24} color={palette.primaryVorna.key} />;

const styles = StyleSheet.create({
  more: {
    width: 48,
    height: 48,
    marginTop: -12,
    // Puts the drawn icon at the page's margin, although its touch area is wider.
    marginRight: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.72 },
  menu: { borderRadius: border.radius.sm, backgroundColor: palette.neutral.white },
  icon: { flex: 1, justifyContent: 'center' },
  // Closes the gap that the menu leaves for a larger icon.
  text: { minWidth: 0, marginLeft: -16 },
  label: { fontFamily: font.family.regular, fontSize: font.size.body, color: REFUSED.text },
});
