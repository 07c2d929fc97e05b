import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/EditForm';
import { useWayBack } from '@/components/Header';
import { SafeArea } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { combineCards, useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation, useRoute } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { theme } from '@/theme';
import { FamilyList } from './FamilyList';
import { SwipeCards } from './SwipeCards';
import { useScreenReader } from './useScreenReader';

interface DependentsProps {
  /** "Sim" if the screen shows the cards and not the dependents. */
  home?: string;
}

/** The old interface's list of family members who have a card, with their data. */
export const Dependents = ({ home }: DependentsProps) => {
  const { goBack, navigate } = useNavigation();
  const isFromHome = useRoute<'profile/dependents'>().params?.isFromHome;
  const [{ beneficiary, company }] = useBeneficiaryService();
  const isReadAloud = useScreenReader();
  const [isCardVisible, setIsCardVisible] = useState(false);
  const [cardIndex, setCardIndex] = useState(0);
  usePausedRecording();

  const family = combineCards(beneficiary, company).filter(({ cardNumber }) => cardNumber);
  const [title, text] =
    home === 'Sim'
      ? ['Meus Cartões', 'Veja aqui informações dos seus cartões.']
      : ['Dependentes', 'Veja aqui informações dos seus dependentes.'];

  // The home's shortcut has opened another screen below this one, which the way back leaves out.
  const leave = () => (isFromHome ? navigate('home') : goBack());
  useWayBack(leave, isFromHome);

  return (
    <View style={styles.screen}>
      <SafeArea>
        <FamilyList
          data={family}
          // With a screen reader the list is enough: it reads card by card.
          setVisible={(isVisible) => setIsCardVisible(isVisible && !isReadAloud)}
          setCardIndex={setCardIndex}
          header={
            <View style={styles.title}>
              <PageTitle label={title} back customizedBack={leave} />
              <TheText color="textSecondary" accessibilityLabel={text}>
                {text}
              </TheText>
            </View>
          }
        />
      </SafeArea>
      {isCardVisible && (
        <SwipeCards setVisible={setIsCardVisible} family={family} cardIndex={cardIndex} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.background.greyLight },
  title: { gap: 4, paddingTop: 16, paddingHorizontal: 8, paddingBottom: 8 },
});
