import Bell from 'lucide-react-native/icons/bell';
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { Badge } from './Badge';

/** The bell that opens the notifications, with the number of unread ones. */
export const NotificationButton = memo(function NotificationButton({
  value = 0,
}: {
  value?: number;
}) {
  const { push, isFocused } = useNavigation();
  const open = () => {
    // The notifications may be open below the home already. `navigate` would return to them.
    if (isFocused()) push('notification', { screen: 'notification/notifications', initial: true });
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={
        value === 0 ? 'Você não possui notificações' : `Você possui ${value} notificações`
      }
      accessibilityHint="Irá acessar as mensagens de notificações"
      hitSlop={8}
      onPress={open}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Bell width={24} height={22} color={theme.palette.grey.dark} />
      {value !== 0 && <Badge value={value} />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  button: { flex: 1, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
