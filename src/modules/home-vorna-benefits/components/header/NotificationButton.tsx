/*
 * Shows the bell as a round button, with a badge on it while there are unread notifications. The
 * number goes into the spoken label as well, so screen readers don't depend on the badge.
 */
import Bell from 'lucide-react-native/icons/bell';
import { Pressable, StyleSheet } from 'react-native';
import { theme } from '@/theme';
import { Badge } from './Badge';

const { palette, border } = theme.v2;

type Props = {
  /** The number of unread notifications. */
  value: number;
  onPress: () => void;
};

export const NotificationButton = ({ value, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={
      value === 0 ? 'Você não possui notificações' : `Você possui ${value} notificações`
    }
    accessibilityHint="Irá acessar as mensagens de notificações"
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Bell size={24} color={palette.neutral[900]} />
    {value !== 0 && <Badge value={value} />}
  </Pressable>
);

/**
 * The bell is 24 wide in a button of 48, which leaves (48 - 24) / 2 = 12 on each side. The
 * negative margin takes back exactly that, so change the three together.
 */
const styles = StyleSheet.create({
  button: {
    width: 48,
    // Puts the bell itself, not its touch area, at the page's margin.
    marginRight: -12,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.max,
    backgroundColor: palette.neutral.white,
  },
  pressed: { opacity: 0.72 },
});
