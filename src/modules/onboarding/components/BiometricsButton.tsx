/*
 * Offers sign-in by fingerprint, and renders nothing when useBiometricSignIn does not offer it.
 * The hook receives handleSignIn and returns the press handler and the renewing state. That state
 * disables the button here and is also passed up through onRenewing, so the parent can react to
 * it.
 */
import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern';
import { useEffect } from 'react';
import { Pressable, type PressableProps, StyleSheet, Text, View } from 'react-native';
import { theme } from '@/theme';
import { useBiometricSignIn } from '../hooks/useBiometricSignIn';

export interface BiometricsButtonProps
  extends Pick<PressableProps, 'accessibilityRole' | 'accessibilityLabel' | 'accessibilityHint'> {
  /** Completes the sign-in once the session is renewed. */
  handleSignIn: () => Promise<void>;
  /** A sign-in is under way. */
  load: boolean;
  /** Hears when the renewal of the session begins and ends. */
  onRenewing: (isRenewing: boolean) => void;
}

export const BiometricsButton = ({
  handleSignIn,
  load,
  onRenewing,
  ...accessibility
}: BiometricsButtonProps) => {
  const { signInByBiometrics, isRenewing, isOffered } = useBiometricSignIn(handleSignIn);
  // Blocks a press during either kind of work: this button's own renewal or a sign-in that the
  // parent has started.
  const isDisabled = isRenewing || load;

  // Reports once after mounting and then on each change. It also reports again when onRenewing is
  // a new function, so a stable one such as a state setter fits best.
  useEffect(() => onRenewing(isRenewing), [isRenewing, onRenewing]);

  // Stays below the hooks, because React needs the same hooks to run on each render, whether or
  // not the button is shown.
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
      <Text style={styles.label}>Entrar com a biometria</Text>
    </Pressable>
  );
};

const { palette, font, border } = theme.v2;

const styles = StyleSheet.create({
  button: { alignSelf: 'center', alignItems: 'center', marginTop: 40 },
  pressed: { opacity: 0.6 },
  square: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.xs,
    backgroundColor: palette.primaryBrand[50],
  },
  label: {
    marginTop: 10,
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 24,
    color: palette.neutral[950],
  },
});
