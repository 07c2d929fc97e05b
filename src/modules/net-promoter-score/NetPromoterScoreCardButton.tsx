/*
 * Shows a small card that invites the user to a survey, with one area that opens it and one that
 * closes the card. The query's result is copied into local state, and that copy alone decides
 * whether the card is visible. A press on the invitation passes the whole list on, and the
 * survey's stack picks the first entry.
 */
import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { BounceInAnimation } from '@/components/BounceInAnimation';
import { VornaText } from '@/components/VornaText';
import type { Survey } from '@/records/survey';
import { withoutGaps } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { useCustomerAvailableSurveys } from './useCustomerAvailableSurveys';

/** The invitation to a survey. Shown if there is a survey and the user has not closed it. */
export const NetPromoterScoreCardButton = () => {
  const { navigate } = useNavigation();
  const { data } = useCustomerAvailableSurveys();
  // Kept apart from the query's data so that the user can close the card: closing empties this
  // list and leaves the data alone.
  const [offered, setOffered] = useState<readonly Survey[]>([]);

  // Runs when `data` changes, not on each render. Otherwise closing the card would fill the list
  // again at once.
  useEffect(() => {
    const available = withoutGaps(data?.NetPromoterScore_customerAvailableSurveys);
    // A result without surveys, as while the query is still loading, leaves the state as it is.
    if (available.length > 0) setOffered(available);
  }, [data]);

  // Applies before the first result and after closing.
  if (offered.length === 0) return null;
  return (
    <BounceInAnimation>
      <View style={styles.card}>
        <TouchableRipple
          accessibilityRole="button"
          onPress={() => navigate('net-promoter-score', { questions: offered })}
          style={styles.invitation}
        >
          <VornaText kind="secondary" centred style={styles.text}>
            Responda a nossa Pesquisa de Satisfação e nos ajude a melhorar a sua experiência no
            Vezizuder Avovarav.
          </VornaText>
        </TouchableRipple>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Fechar convite para a pesquisa"
          onPress={() => setOffered([])}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <X size={12} color={palette.supportInfo[700]} />
        </Pressable>
      </View>
    </BounceInAnimation>
  );
};

/**
 * Has to stand above the style sheet, which reads it while the module loads. The component reads
 * it only when it renders.
 */
const { palette } = theme.v2;

const styles = StyleSheet.create({
  card: {
    width: '90%',
    flexDirection: 'row',
    alignSelf: 'center',
    marginVertical: 15,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: palette.supportInfo[100],
  },
  invitation: { flex: 1, justifyContent: 'center', paddingVertical: 12, paddingLeft: 16 },
  text: { color: palette.supportInfo[700] },
  close: { width: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.72 },
});
