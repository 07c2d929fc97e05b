/*
 * Lays out the form, while useWriteBarCode holds the text, decides when it is long enough and
 * opens the search with it. The spread of the hook's field passes the value, its setter and the
 * keyboard's settings to the input.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaBottom, useKeyboardHeight } from '@/components/Screen';
import { TextFieldCleanComponent } from '@/components/TextFieldCleanComponent';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { useWriteBarCode } from './useWriteBarCode';

/** A form to type the digits of a bar code that the camera can't read, in the old interface. */
export const WriteBarCode = () => {
  // The button wakes at 8 characters: with 7 it is disabled, and the field takes no more than 13.
  // The route names the search that gets the code.
  const { field, canContinue, proceed } = useWriteBarCode('medications/search');
  // The field takes the focus at once. This padding shortens the flexible content, which keeps the
  // button above the keyboard.
  const paddingBottom = useKeyboardHeight();
  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <View style={styles.content}>
        <TheText variant="h4" accessibilityRole="header">
          Digite o código de barras
        </TheText>
        <TextFieldCleanComponent
          {...field}
          accessibilityLabel="Digite o código de barras"
          textFontColor={theme.palette.primary.main}
          underlineColorFocus={theme.palette.primary.main}
          style={styles.digits}
        />
      </View>
      <SafeAreaBottom paddingHorizontal={16}>
        <TheButton fullWidth size="large" color="primary" disabled={!canContinue} onPress={proceed}>
          CONTINUAR
        </TheButton>
      </SafeAreaBottom>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.common.white },
  content: { flex: 1, gap: 24, padding: 16 },
  digits: { fontSize: 28, backgroundColor: 'transparent' },
});
