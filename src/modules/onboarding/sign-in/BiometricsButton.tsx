import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern';
import { useEffect } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { useBiometricSignIn } from './useBiometricSignIn';

interface BiometricsButtonProps
  extends Pick<PressableProps, 'accessibilityRole' | 'accessibilityLabel' | 'accessibilityHint'> {
  /** Called after the session was renewed, to complete the sign-in. */
  handleSignIn: () => Promise<void>;
  /** Asks for the biometrics as soon as the screen opens, unless another screen covers it. */
  startsByItself: boolean;
  /** Whether a sign-in is running. */
  load: boolean;
  /** Called when the renewal of the session begins and ends. */
  onRenewing: (isRenewing: boolean) => void;
}

export const BiometricsButton = ({
  handleSignIn,
  startsByItself,
  load,
  onRenewing,
  ...accessibility
}: BiometricsButtonProps) => {
  const { signInByBiometrics, isRunning, isRenewing, isOffered } = useBiometricSignIn(
    handleSignIn,
    startsByItself,
  );
  const isDisabled = isRunning || load;

  useEffect(() => onRenewing(isRenewing), [isRenewing, onRenewing]);

  if (!isOffered) return null;
  return (
    <Pressable
      {...accessibility}
      disabled={isDisabled}
      onPress={signInByBiometrics}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <View style={styles.square}>
        <Fingerprint
          size={32}
          color={isDisabled ? palette.neutral[500] : palette.primaryBrand[900]}
        />
      </View>
      <VornaText style={styles.label}>Entrar com a biometria</VornaText>
    </Pressable>
  );
};

const { palette, border } = theme.v2;

const styles = StyleSheet.create({
  button: { alignSelf: 'center', alignItems: 'center', marginTop: 40 },
  pressed: { opacity: 0.72 },
  square: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.xs,
    backgroundColor: palette.primaryBrand[50],
  },
  label: { marginTop: 10, color: palette.neutral[950] },
});
