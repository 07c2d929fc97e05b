import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { Box } from '@/components/Box';
import { useInsets } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

interface PageTitleProps {
  label: string;
  /** Shows the back arrow above the title. */
  back?: boolean;
  /** Called when the user presses the back arrow. Without it, the arrow goes back one screen. */
  customizedBack?: () => void;
  /** Adds space above the title, for screens without a `SafeArea`. */
  safeArea?: boolean;
  labelColor?: 'white' | 'textSecondary';
  backColor?: 'primary' | 'white';
  description?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** The title of a page of the old interface. */
export const PageTitle = ({
  label = '',
  back = false,
  customizedBack,
  safeArea = false,
  labelColor = 'textSecondary',
  backColor = 'primary',
  description = '',
  accessibilityLabel,
  accessibilityHint,
}: PageTitleProps) => {
  const { goBack } = useNavigation();
  const { top } = useInsets();
  const room = safeArea ? Math.max(5, 1 + top / theme.space.default) : 1;
  return (
    <Box pb={1.5} pt={room}>
      {back && (
        <View style={styles.back}>
          <BackButton
            align="flex-start"
            leftMargin={false}
            htmlColor={theme.palette[backColor || 'primary'].main}
            onPress={() => (customizedBack ? customizedBack() : goBack())}
            accessibilityLabel={accessibilityLabel}
            accessibilityHint={accessibilityHint}
          />
        </View>
      )}
      {label !== '' && (
        <TheText
          variant="h4"
          color={labelColor}
          accessibilityLabel={label}
          accessibilityRole="header"
        >
          {label}
        </TheText>
      )}
      {description !== '' && (
        <TheText variant="body2" color={labelColor} accessibilityLabel={description}>
          {description}
        </TheText>
      )}
    </Box>
  );
};

const styles = StyleSheet.create({
  // Puts the arrow itself, not its touch area, in line with the title.
  back: { marginLeft: -8, marginBottom: 8 },
});
