/*
 * Draws the pressable face of the card tile: a caption with a plus icon, and below it the number
 * in four groups. A group without digits is drawn as four dots, which serves both for hidden
 * digits and for a number that is too short.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { Pressable, StyleSheet, View } from 'react-native';
import { FourDotsIcon } from '@/components/icons';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

const { white } = theme.palette.common;

interface MiniCardProps {
  cardLastNumbers: string;
  /**
   * Also decides what screen readers hear: the number digit by digit, or just an invitation to
   * open the card.
   */
  secondaryScreen: boolean;
  handleClick: () => void;
}

/** The front of the tile with the card's number. The first three groups may be hidden. */
export const MiniCard = ({ cardLastNumbers, secondaryScreen, handleClick }: MiniCardProps) => {
  // Groups are cut by position, so '12345678901234567' gives '1234', '5678', '9012' and '34567'.
  // When hidden, the first three are empty and only '34567' remains. A number of twelve characters
  // or fewer leaves the last group empty as well, so a hidden '1234' shows dots in all four
  // places.
  const groups = [
    ...[0, 4, 8].map((start) => (secondaryScreen ? cardLastNumbers.slice(start, start + 4) : '')),
    cardLastNumbers.slice(12),
  ];
  return (
    <Pressable
      testID="componentHomeVirtualCard"
      accessibilityRole="button"
      accessibilityLabel={
        secondaryScreen
          ? `Cartão Número ${[...cardLastNumbers].join(' ')}`
          : 'Acesse seu cartão tavelmira'
      }
      onPress={handleClick}
      style={({ pressed }) => [styles.face, pressed && styles.pressed]}
    >
      <View style={styles.line}>
        <TheText color="white" style={styles.caption}>
          Seu cartão tavelmira
        </TheText>
        <CirclePlus size={28} color={white} />
      </View>
      <View style={[styles.line, styles.number]}>
        {groups.map((group, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
          <View key={place} style={styles.group}>
            {group ? (
              <TheText variant="h5" fullWidth={false} color="white">
                {group}
              </TheText>
            ) : (
              <FourDotsIcon color={white} />
            )}
          </View>
        ))}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  face: { padding: 16 },
  pressed: { opacity: 0.72 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  caption: { flex: 1, marginTop: 4 },
  number: { justifyContent: 'flex-start', flexWrap: 'wrap' },
  group: { minHeight: 30, marginRight: 16, justifyContent: 'center' },
});
