import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { useAccessibilityFocus } from '@/components/Header';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

interface PageTitleProps {
  label: string;
  /** Shows the back arrow above the title. */
  back?: boolean;
  /** Called when the user presses the back arrow. Without it, the arrow goes back one screen. */
  customizedBack?: () => void;
}

/** The title of a page. Screen readers read it first. */
export const PageTitle = ({ label = '', back = false, customizedBack }: PageTitleProps) => {
  const { goBack } = useNavigation();
  const [title, focusTitle] = useAccessibilityFocus();

  // biome-ignore lint/correctness/useExhaustiveDependencies: read again when the title changes
  useEffect(focusTitle, [label]);

  return (
    <View>
      {back && (
        <View style={styles.back}>
          <BackButton
            align="flex-start"
            leftMargin={false}
            htmlColor={theme.palette.primary.main}
            accessibilityLabel="voltar"
            onPress={customizedBack ?? goBack}
          />
        </View>
      )}
      <TheText variant="h4" focusRef={title} accessibilityRole="header" accessibilityLabel={label}>
        {label}
      </TheText>
    </View>
  );
};

const styles = StyleSheet.create({
  // Puts the arrow itself, not its touch area, in line with the title.
  back: { marginLeft: -8, marginBottom: 8 },
});
