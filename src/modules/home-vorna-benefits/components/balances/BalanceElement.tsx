import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { NotUpdated } from '@/components/Notice';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { type Balances, BenefitsBalanceList } from './BenefitsBalanceList';

const { palette, space } = theme.v2;

type Props = {
  /** `pharmacy` and `wallet` are undefined for people who don't have the benefit. */
  pharmacy?: Balances;
  wallet?: Balances;
};

/**
 * All balances, and the eye that shows or hides their amounts. The state of the eye is kept here, so that
 * a press doesn't draw the rest of the home again.
 */
export const BalanceElement = ({ pharmacy, wallet }: Props) => {
  const [showBalance, setShowBalance] = useState(false);
  const Icon = showBalance ? EyeOff : Eye;
  const outdated = [pharmacy, wallet].filter((balances) => balances?.data && balances.hasFailed);
  const askAgain = () => {
    for (const balances of outdated) balances?.onRetry();
  };
  return (
    <View style={styles.block}>
      <View style={styles.top}>
        <View style={styles.title}>
          <VornaText kind="section" style={styles.name}>
            Benefício
          </VornaText>
          {outdated.length > 0 && <NotUpdated onRetry={askAgain} style={styles.note} />}
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Seu saldo está ${showBalance ? 'amostra' : 'oculto'}. Clique para esconder ou mostrar,`}
          onPress={() => setShowBalance(!showBalance)}
          hitSlop={8}
          style={({ pressed }) => [styles.eye, pressed && styles.pressed]}
        >
          <Icon size={24} color={palette.primaryVorna.key} />
        </Pressable>
      </View>
      {pharmacy && (
        <BenefitsBalanceList
          {...pharmacy}
          showBalance={showBalance}
          failure="Não foi possível carregar o saldo da farmácia."
        />
      )}
      {wallet && (
        <BenefitsBalanceList
          {...wallet}
          showBalance={showBalance}
          failure="Não foi possível carregar os saldos do seu cartão."
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: space.sm },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // Title and note together are as high as the eye, so that the balances don't move when the note appears.
  title: { flex: 1, marginVertical: -space.xxs },
  name: { color: palette.neutral[950] },
  note: { paddingVertical: 0 },
  eye: {
    width: 48,
    height: 48,
    marginVertical: -space.xs,
    marginRight: -space.sm,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.72 },
});
