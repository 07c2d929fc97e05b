/*
 * Draws one row of the new inbox, which is a single press area without a check box. A press hands
 * the named screen to the navigation and then marks the message as opened, if it wasn't before.
 * The texts aren't cut to a number of lines, so a row grows with its message.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { useOpenMessageScreen } from '@/flows/push-target';
import { markAsOpen, type NotificationItem } from '@/services/notifications';
import { theme } from '@/theme';

/** A notification. A press opens the screen that it names, or only marks it as opened. */
export const NotificationListItemVorna = ({
  uuid,
  title,
  description,
  createdAt,
  open,
  screen,
}: NotificationItem) => {
  const openScreen = useOpenMessageScreen();
  const handlePress = () => {
    // Passes the name on without checking it first, so openScreen decides what happens. There is
    // no page with the full text to fall back on here, as the row shows it already.
    openScreen(screen);
    if (!open) void markAsOpen({ uuid });
  };
  return (
    <Pressable
      accessibilityRole="button"
      onPress={handlePress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        {title ? (
          <VornaText kind="strong" accessibilityLabel={title}>
            {title}
          </VornaText>
        ) : null}
        {description ? (
          <VornaText kind="secondary" accessibilityLabel={description}>
            {description}
          </VornaText>
        ) : null}
        {createdAt ? (
          <VornaText kind="secondary" tone="hint" accessibilityLabel={createdAt}>
            {createdAt}
          </VornaText>
        ) : null}
      </View>
      <ArrowRight size={16} color={palette.neutral[900]} />
    </Pressable>
  );
};

/**
 * Read when the module is loaded, before the styles below need it; the component uses palette only
 * later, when it is drawn.
 */
const { palette, border } = theme.v2;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 16,
    paddingHorizontal: 24,
    borderBottomWidth: border.width.hairline,
    borderBottomColor: palette.neutral[200],
  },
  texts: { width: '90%', gap: 4 },
  pressed: { opacity: 0.72 },
});
