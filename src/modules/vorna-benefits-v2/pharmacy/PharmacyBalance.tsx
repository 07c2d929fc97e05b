/*
 * Splits the pharmacy credit into a main balance, an optional annual balance and the remaining
 * special credits, then chooses a layout from what it found. An annual balance shares a carousel
 * with the main one; without it, the main balance stands alone, and only if it holds credit. The
 * remaining credits form a list that the user can fold, and that fold state is the only state kept
 * here. The renewal day goes into the balance block, into a line at the bottom, or both.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import type { StatementCredit } from '@/records/statement';
import { pharmacyBalances } from '@/services/benefits';
import { renewalDay, useStatement } from '@/services/statement';
import { theme } from '@/theme';
import { AvailableBalance } from '../components/AvailableBalance';
import { CreditLine } from '../components/CreditLine';
import { screenStyleConfig } from '../screenStyleConfig';
import { CarouselExtractBalance } from './CarouselExtractBalance';

/** The credit of the pharmacy benefit, and the special credits of some companies. */
export const PharmacyBalance = ({ credit }: { credit: StatementCredit | null | undefined }) => {
  const { hasSpecialLimitPelmaroska } = useStatement();
  const [isHidden, setIsHidden] = useState(false);
  const balances = pharmacyBalances(credit);
  // The first balance that is not special. Everything below depends on it, so without one nothing
  // is rendered, not even the special credits.
  const main = balances.find(({ isSpecialCredit }) => !isSpecialCredit);
  // Recognised by its title alone, and the match is case-sensitive. A balance without "Anual" in
  // its title falls through to the list of other credits.
  const annual = balances.find(({ title }) => title.includes('Anual'));
  // Compared by object identity, so a credit with the same title as the main balance still gets
  // its own line.
  const others = balances.filter((balance) => balance !== main && balance !== annual);
  const renewal = renewalDay(credit?.validity);
  // Stays falsy when there is no renewal day, so the label never appears without a date.
  const nextCycle = renewal && `Próximo ciclo: ${renewal}`;
  if (!main) return null;

  // A negative figure counts as credit too: amount 0 with balance -5 still shows the block.
  const hasCredit = main.amount !== 0 || main.balance !== 0;
  const color = screenStyleConfig.PHARMACY.availableTextColor;
  const Icon = isHidden ? ChevronDown : ChevronUp;
  return (
    <>
      {annual && <CarouselExtractBalance data={[annual, main]} renewal={nextCycle} />}
      {!annual && hasCredit && (
        <AvailableBalance
          benefit={main}
          hasBar
          renewal={hasSpecialLimitPelmaroska ? nextCycle : undefined}
        />
      )}
      {others.length > 0 && (
        <View style={styles.credits}>
          {!isHidden &&
            others.map((special, place) => (
              <CreditLine
                // biome-ignore lint/suspicious/noArrayIndexKey: two credits may have the same title
                key={place}
                benefit={special}
                limit="Limite"
                spokenLimit="O limite é de:"
              />
            ))}
          <Pressable
            accessibilityRole="button"
            onPress={() => setIsHidden(!isHidden)}
            hitSlop={12}
            style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
          >
            <VornaText kind="secondary" style={{ color }}>
              {isHidden ? 'Ver todos os saldos' : 'Ocultar saldos'}
            </VornaText>
            <Icon size={16} color={color} />
          </Pressable>
        </View>
      )}
      {!credit?.specialCredit && renewal && (
        <VornaText kind="secondary" centred>
          {`Próximo benefício: ${renewal}`}
        </VornaText>
      )}
    </>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({
  credits: { gap: space.md },
  toggle: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: space.xxs },
  pressed: { opacity: 0.72 },
});
