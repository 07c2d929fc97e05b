/*
 * Draws a file icon and the file's name, and below them a failure message with a retry button if
 * `onRetry` is given. `ShowPicture` passes `onRetry` only after a load has failed. With a missing
 * or refused address there is just the icon and the name.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

/**
 * Used twice, as the visible text and as what `LiveMessage` speaks, so both stay the same.
 */
const FAILED = 'Não foi possível abrir o arquivo. Verifique sua conexão e tente novamente.';

type PlaceholderProps = {
  name: string;
  isOnDark: boolean;
  /** Left out if there is nothing to load again. */
  onRetry?: () => void;
};

/** Shown in place of a file that can't be shown. */
export const Placeholder = ({ name, isOnDark, onRetry }: PlaceholderProps) => (
  <View style={styles.block}>
    <View style={styles.icon}>
      <FileText
        width="100%"
        height="100%"
        strokeWidth={0.5}
        color={isOnDark ? palette.neutral.white : palette.primaryVorna.key}
      />
    </View>
    <VornaText centred tone={isOnDark ? 'inverse' : 'plain'}>
      {allFirstLettersUpperCase(name)}
    </VornaText>
    {onRetry && (
      <LiveMessage spoken={FAILED} style={styles.failure}>
        <VornaText centred tone={isOnDark ? 'inverse' : 'quiet'}>
          {FAILED}
        </VornaText>
        <Button
          variant="secondary"
          label="Tentar novamente"
          onPress={onRetry}
          style={styles.button}
        />
      </LiveMessage>
    )}
  </View>
);

/**
 * Views in React Native don't shrink by default. The block must be allowed to shrink as well, or
 * the icon inside it would keep its full height of 400.
 */
const styles = StyleSheet.create({
  block: {
    flexShrink: 1,
    alignItems: 'center',
    gap: space.md,
    paddingHorizontal: space.lg,
  },
  // The icon gets smaller in low windows.
  icon: { width: 200, height: 400, flexShrink: 1 },
  failure: { alignItems: 'center', gap: space.md },
  button: { backgroundColor: palette.neutral.white },
});
