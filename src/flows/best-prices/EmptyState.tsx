/*
 * Draws a pressable card with an icon, a title and a text in place of the stores. The type picks
 * an entry of states, which supplies what differs between the cases. The component does not act on
 * a press itself: each case calls the same onPress, so the caller must match the handler to the
 * type.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import MapPinOff from 'lucide-react-native/icons/map-pin-off';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet, View } from 'react-native';
import { IconTile } from '@/components/icons';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

/**
 * The keys are also the allowed values of `type`, so a new entry widens the prop by itself. The
 * noNetwork texts speak of pharmacy chains missing near the user, not of a failed connection.
 */
const states = {
  noPermission: {
    Icon: MapPin,
    title: 'Clique para ativar a geolocalização.',
    text: 'Encontre a rede com o melhor preço \n mais perto de você.',
  },
  error: {
    Icon: RefreshCw,
    title: 'Algo deu errado',
    text: 'Ocorreu um erro ao carregar os dados.\n Toque para tentar novamente.',
  },
  noNetwork: {
    Icon: MapPinOff,
    title: 'Nenhuma rede disponível nesta região',
    text: 'No momento, não há redes próximas à sua localização.',
  },
};

interface EmptyStateProps {
  type: keyof typeof states;
  onPress: () => void;
}

/** Says why no stores are shown. A press asks for the permission or searches again. */
export const EmptyState = ({ type, onPress }: EmptyStateProps) => {
  // Icon needs its capital letter, because JSX reads a lower-case tag as a built-in element.
  const { Icon, title, text } = states[type];
  return (
    <Surface onPress={onPress} style={styles.card}>
      <IconTile size={40} radius={12} color={palette.neutral.white}>
        <Icon size={24} color={palette.primaryVorna.key} />
      </IconTile>
      <View style={styles.texts}>
        <VornaText kind="strong">{title}</VornaText>
        <VornaText kind="secondary" tone="quiet">
          {text}
        </VornaText>
      </View>
    </Surface>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    backgroundColor: palette.neutral[50],
  },
  texts: { flex: 1, gap: space.xxs },
});
