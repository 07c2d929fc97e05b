/*
 * Combines the beneficiary's data into one list of cards and draws an item for each. SwipeCards
 * gets the same list, so the position of a pressed item is also the index of the card that opens.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from '@/components/Page';
import { combineCards, useBeneficiaryService } from '@/services/beneficiary';
import { usePausedRecording } from '@/services/session-recording';
import { DependentsItem } from './DependentsItem';
import { SwipeCards } from './SwipeCards';

/** Lists all family members who have a card, the signed-in person first. */
export const DependentsScreen = () => {
  const [{ beneficiary, company }] = useBeneficiaryService();
  const [isCardVisible, setIsCardVisible] = useState(false);
  const [cardIndex, setCardIndex] = useState(0);
  usePausedRecording();
  // Filtered once, before both uses, so that their positions agree. The number is also the item's
  // key, which a card without one couldn't supply.
  const family = combineCards(beneficiary, company).filter(({ cardNumber }) => cardNumber);

  return (
    <Page
      headerScrolls
      header={{
        title: 'Dependentes',
        titleAccessibilityLabel: 'Cartões',
        titleAccessibilityHint: 'Tela de cartões Tavelmira Farmácia e Tavelmira Vorna',
      }}
      contentStyle={styles.content}
    >
      {family.map((member, position) => (
        <DependentsItem
          key={member.cardNumber}
          item={member}
          handleOnPress={() => {
            // Both updates land in one render. The carousel reads the index only when it mounts,
            // so it has to be set by then.
            setCardIndex(position);
            setIsCardVisible(true);
          }}
        />
      ))}
      <SwipeCards
        visible={isCardVisible}
        setVisible={setIsCardVisible}
        cardIndex={cardIndex}
        family={family}
      />
    </Page>
  );
};

const styles = StyleSheet.create({ content: { paddingVertical: 0 } });
