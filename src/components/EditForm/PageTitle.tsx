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
  /** What the back arrow does; it goes back one screen when absent. */
  customizedBack?: () => void;
}

/** A page title that the screen reader reads first. */
export const PageTitle = ({ label = '', back = false, customizedBack }: PageTitleProps) => {
  const { goBack } = useNavigation();
  const [title, focusTitle] = useAccessibilityFocus();

  // biome-ignore lint/correctness/useExhaustiveDependencies: read out again when it changes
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
  // The arrow, not its round area, stands in line with the title.
  back: { marginLeft: -8, marginBottom: 8 },
});
