import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

interface MapNoteProps {
  text: string;
  isLoading?: boolean;
}

/** A few words on the map, which can still be used. */
export const MapNote = ({ text, isLoading = false }: MapNoteProps) => (
  <View style={styles.place}>
    <View
      accessible
      accessibilityRole={isLoading ? 'progressbar' : 'text'}
      accessibilityLabel={isLoading ? 'Carregando. Aguarde.' : text}
      accessibilityLiveRegion="polite"
      style={styles.note}
    >
      {isLoading && <ActivityIndicator size="small" color={palette.primaryVorna.key} />}
      <VornaText kind="label">{text}</VornaText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: space.md,
    left: space.lg,
    right: space.lg,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingVertical: space.xs,
    paddingHorizontal: space.md,
    borderRadius: border.radius.max,
    backgroundColor: palette.neutral.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.16)',
  },
});
