/*
 * Centres a picture with a message below it, for a list without entries.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { EmptyNotification } from './EmptyNotification';

interface EmptyStateNotificationProps {
  message?: string;
}

export const EmptyStateNotification = ({
  message = 'Nenhuma notificação no momento. Volte outra hora!',
}: EmptyStateNotificationProps) => {
  // The hook follows the window, so the area adapts to a rotation: a height of 800 gives an area
  // of 600.
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.area, { height: height * 0.75 }]}>
      <EmptyNotification />
      <TheText variant="h4" align="center" style={styles.message}>
        {message}
      </TheText>
    </View>
  );
};

/**
 * Has to stand above the styles, which read it as soon as the module is loaded.
 */
const { common } = theme.palette;

const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 24,
    backgroundColor: common.white,
  },
  message: { color: common.black },
});
