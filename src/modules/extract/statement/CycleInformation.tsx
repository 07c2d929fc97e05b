/*
 * Shows the description of a cycle and its period above a dividing line, with a lock beside them
 * if the cycle is closed. The texts arrive ready for display: begin and end go into the sentence
 * as they are, so their format has to be settled by the caller.
 */
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { TheText } from '@/components/TheText';
import type { CycleTexts } from '@/services/statement';
import { theme } from '@/theme';

/** Says to which cycle the purchases belong. */
export const CycleInformation = ({
  description,
  begin,
  end,
  isClosed,
}: Pick<CycleTexts, 'description' | 'begin' | 'end' | 'isClosed'>) => (
  <View style={styles.block}>
    <View style={styles.row}>
      {isClosed && <Lock size={25} color={theme.palette.text.primary} />}
      <View style={styles.texts}>
        <TheText color="textSecondary">{description}</TheText>
        <TheText variant="body2">{`Período de ${begin} à ${end}`}</TheText>
      </View>
    </View>
    <Hr />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
