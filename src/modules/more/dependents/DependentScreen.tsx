/*
 * Shows the data of the dependent given in the route and leads on to their card or to the
 * invitation. The outer component only finds the record, so the inner one can count on having it.
 * The item and the card view get the same formatted card, and `isCardVisible` links them: a press
 * on the item sets it, closing the cards clears it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Page } from '@/components/Page';
import type { FamilyMember } from '@/records/beneficiary';
import { formatUserCard, useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { GoBack } from '../GoBack';
import { DependentsItem } from './DependentsItem';
import { SwipeCards } from './SwipeCards';
import { useDependent } from './useDependent';

/** Shows one dependent's data, with a button to invite them to the app. */
export const DependentScreen = () => {
  const dependent = useDependent();
  // The split into two components lets `Dependent` call its hooks unconditionally, although the
  // record may be missing here.
  return dependent ? <Dependent dependent={dependent} /> : <GoBack />;
};

const Dependent = ({ dependent }: { dependent: FamilyMember }) => {
  const { navigate } = useNavigation();
  const [{ company }] = useBeneficiaryService();
  const [isCardVisible, setIsCardVisible] = useState(false);
  usePausedRecording();
  // Formatted anew on each render, so data changed by an invitation shows up when the user comes
  // back to this screen.
  const card = formatUserCard(dependent, company);

  return (
    <Page
      headerScrolls
      header={{}}
      contentStyle={styles.content}
      footer={
        <Button
          label="Convidar dependente"
          size="lg"
          fullWidth
          onPress={() =>
            navigate('more', {
              screen: 'more/dependent-invite-onboarding',
              params: { dependent },
            })
          }
        />
      }
    >
      <DependentsItem
        item={card}
        showSeparator={false}
        handleOnPress={() => setIsCardVisible(true)}
      />
      <SwipeCards
        visible={isCardVisible}
        setVisible={setIsCardVisible}
        cardIndex={0}
        family={[card]}
      />
    </Page>
  );
};

const styles = StyleSheet.create({ content: { paddingVertical: 0 } });
