/*
 * Tells the user to update the card after a purchase has used the code. The text is fixed; the
 * icon is the one thing that changes, as it turns while `loading` is true.
 */
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { TurningIcon } from './TurningIcon';

const { palette, border, space } = theme.v2;

/** Explains that the user needs a new number for the next purchase. */
export const RefreshHint = ({ loading }: { loading: boolean }) => (
  <View style={styles.box}>
    <TurningIcon isTurning={loading} size={24} color={palette.supportInfo[700]} />
    <View style={styles.texts}>
      <VornaText kind="action">Atualização do cartão</VornaText>
      <VornaText kind="secondary" tone="quiet">
        Caso já tenha utilizado o código acima, atualize o cartão para gerar um novo código para a
        liberação de uma nova compra.
      </VornaText>
    </View>
  </View>
);

/**
 * `flex: 1` gives the texts the width left beside the icon, so that long lines wrap inside the
 * box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: space.sm,
    padding: space.md,
    borderRadius: border.radius.sm,
    backgroundColor: palette.supportInfo[0],
  },
  texts: { flex: 1, gap: space.xxs },
});
