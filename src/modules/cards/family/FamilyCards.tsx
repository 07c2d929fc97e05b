/*
 * Lists the family members' cards and opens the pressed one in a full-screen carousel. The list
 * and the carousel share one filtered array, and the pressed position is the only link between
 * them.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/PageTitle';
import { TheText } from '@/components/TheText';
import { HOME_SCREEN, MODULE } from '@/routes';
import { getBeneficiaryFamilyInfo, useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation, useRoute } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { theme } from '@/theme';
import { CardCarousel } from './CardCarousel';
import { FamilyCardFace } from './FamilyCardFace';

/** The family's cards in the old interface; one that is pressed fills the screen. */
export const FamilyCards = () => {
  const { goBack, replace } = useNavigation();
  const { params } = useRoute<'cards/notifications-presentation'>();
  const [{ beneficiary, company }] = useBeneficiaryService();
  // Position of the card in the carousel, or undefined while it is closed.
  const [opened, open] = useState<number>();
  usePausedRecording();

  // Members without a card number are dropped before positions are counted. If the second of three
  // has none, the third gets position 1 in both the list and the carousel.
  const cards = getBeneficiaryFamilyInfo(beneficiary, company).filter((card) => card.cardNumber);
  // Someone who came from home gets this screen replaced by the home screen, so going back from
  // there does not return to the cards. Without parameters it is a plain step back.
  const leave = () => {
    if (params?.isFromHome) replace(MODULE.HOME, { screen: HOME_SCREEN.HOME_MAIN });
    else goBack();
  };

  // The check is against undefined because position 0, the first card, is falsy. The carousel is
  // mounted anew at each opening, so its initial scroll position applies every time.
  return (
    <View style={styles.screen}>
      <FlatList
        data={cards}
        keyExtractor={(card, position) => card.id ?? String(position)}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <PageTitle
            label="Meus Cartões"
            description="Veja aqui informações dos seus cartões."
            back
            safeArea
            customizedBack={leave}
          />
        }
        ListEmptyComponent={<TheText align="center">Você ainda não tem cartões.</TheText>}
        renderItem={({ item, index }) => <FamilyCardFace card={item} onPress={() => open(index)} />}
      />
      {opened !== undefined && (
        <CardCarousel cards={cards} first={opened} onClose={() => open(undefined)} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.background.default },
  list: { paddingHorizontal: 24, paddingBottom: 32, gap: 16 },
});
