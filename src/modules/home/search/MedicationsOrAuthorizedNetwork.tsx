/*
 * Shows two cards side by side, one leading to the medicines search and the other to the network
 * of pharmacies. The page component owns the navigation and passes each card a drawing, a caption
 * and a press handler. The cards therefore know nothing about routes. The content scrolls, so it
 * stays reachable on small screens or with large fonts.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { RNCard } from '@/components/RNCard';
import { SafeArea } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';
import { SearchAuthorizedBig } from '../drawings/SearchAuthorized';
import { SearchMedicationsBig } from '../drawings/SearchMedications';

/** The second tab, which opens the search for medicines or the search for pharmacies. */
export const MedicationsOrAuthorizedNetwork = () => {
  // The network route is opened with its map screen named explicitly; the medicines route is
  // opened by its name alone.
  const { navigate } = useNavigation();
  return (
    <View style={styles.screen}>
      <StatusBar backgroundColor={BACKGROUND} barStyle="dark-content" />
      <SafeArea>
        <ScrollView contentContainerStyle={styles.page}>
          <TheText variant="h3" accessibilityRole="header" style={styles.title}>
            Busca
          </TheText>
          <TheText align="justify" color="darkgrey" style={styles.text}>
            Aqui eu te ajudo a encontrar os produtos que precisa e redes credenciadas perto de você.
            Basta escolher a opção que deseja.
          </TheText>
          <View style={styles.cards}>
            <SearchCard
              drawing={<SearchMedicationsBig />}
              caption={'Medicamentos \n e Produtos'}
              roomBelow={8}
              onPress={() => navigate('medications')}
            />
            <SearchCard
              drawing={<SearchAuthorizedBig />}
              caption={'Rede \nCredenciada'}
              roomBelow={16}
              onPress={() =>
                navigate('authorized-network', {
                  screen: 'authorized-network/map',
                  initial: true,
                })
              }
            />
          </View>
        </ScrollView>
      </SafeArea>
    </View>
  );
};

interface SearchCardProps {
  drawing: ReactNode;
  caption: string;
  /**
   * Margin under the caption, which differs between the cards: 8 for the medicines and 16 for the
   * network.
   */
  roomBelow: number;
  onPress: () => void;
}

/**
 * Each card takes half of the row through flex. The captions carry their own line break, and the
 * text is limited to two lines and shrinks to fit, so a narrow card does not cut it off or add a
 * third line.
 */
const SearchCard = ({ drawing, caption, roomBelow, onPress }: SearchCardProps) => (
  <View style={styles.half}>
    <RNCard raised={0} style={styles.card}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={({ pressed }) => [styles.avatarWrap, pressed && styles.pressed]}
      >
        <View style={styles.drawing}>{drawing}</View>
        <TheText
          weight="medium"
          color="textSecondary"
          align="center"
          numberOfLines={2}
          adjustsFontSizeToFit
          style={[styles.caption, { marginBottom: roomBelow }]}
        >
          {caption}
        </TheText>
      </Pressable>
    </RNCard>
  </View>
);

/**
 * Shared by the status bar and the screen so that they look like one surface. It must stand above
 * the styles, which read it as soon as the module loads.
 */
const BACKGROUND = '#EFEFEF';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: BACKGROUND },
  page: { paddingTop: 48, paddingHorizontal: 16, paddingBottom: 16 },
  title: { paddingHorizontal: 8 },
  text: { margin: 8, marginBottom: 16 },
  cards: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 8 },
  half: { flex: 1 },
  card: { flex: 1 },
  // Puts both drawings at the same height.
  avatarWrap: { width: '100%', flexGrow: 1, alignItems: 'center' },
  pressed: { opacity: 0.72 },
  drawing: { margin: 16 },
  caption: { paddingHorizontal: 8 },
});
