import { StyleSheet, View } from 'react-native';
import {
  CardHorizontalSkeleton,
  CardMinimalSkeleton,
  CardVerticalSkeleton,
  MemoizedCard,
  tavelmiraPharmacyCard,
  tavelmiraVornaVerticalBackCard,
  tavelmiraVornaVerticalBlockedCard,
  tavelmiraVornaVerticalCard,
} from '@/flows/cards';
import { Specimen } from '../Specimen';

export const Cards = () => (
  <>
    <Specimen name="MemoizedCard">
      <View style={styles.column}>
        <MemoizedCard type="pharmacy" label="Ana Moreira" subLabel="Titular" isAdmin />
        <MemoizedCard label="Cartão Físico" lastNumbers="4001" />
        <MemoizedCard variant="bold" label="Cartão Virtual" lastNumbers="7001" disabled />
        <MemoizedCard label="Sofia Prado" lastNumbers="Sofia" showDots={false} />
        <CardMinimalSkeleton />
      </View>
    </Specimen>
    <Specimen name="MemoizedCard · image">
      <View style={styles.column}>
        <MemoizedCard variant="image" imageProps={{ source: tavelmiraVornaVerticalCard }} />
        <MemoizedCard variant="image" imageProps={{ source: tavelmiraVornaVerticalBlockedCard }} />
        <MemoizedCard variant="image" imageProps={{ source: tavelmiraVornaVerticalBackCard }} />
        <MemoizedCard
          type="pharmacy"
          variant="image"
          imageProps={{ source: tavelmiraPharmacyCard }}
        />
        <CardVerticalSkeleton />
        <CardHorizontalSkeleton />
      </View>
    </Specimen>
  </>
);

const styles = StyleSheet.create({ column: { gap: 32 } });
