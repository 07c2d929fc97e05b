import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, type TextProps, View } from 'react-native';
import { Button } from '@/components/Button';
import { SafeArea, SafeAreaBottom } from '@/components/Screen';
import { theme } from '@/theme';

export interface OutcomePageProps {
  header?: ReactNode;
  icon: ReactNode;
  title: string;
  text: string;
  /** "alert" has a failure read out at once. */
  textRole?: TextProps['accessibilityRole'];
  buttonLabel: string;
  onPress: () => void;
}

/** Tells in a whole screen how something ended, with one way on. */
export const OutcomePage = ({
  header,
  icon,
  title,
  text,
  textRole,
  buttonLabel,
  onPress,
}: OutcomePageProps) => (
  <View style={styles.screen}>
    <SafeArea>
      {header}
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.message}>
          {icon}
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text accessibilityRole={textRole} style={styles.text}>
            {text}
          </Text>
        </View>
        <SafeAreaBottom minBottom={24}>
          <Button label={buttonLabel} size="lg" fullWidth onPress={onPress} />
        </SafeAreaBottom>
      </ScrollView>
    </SafeArea>
  </View>
);

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral.white },
  content: { flexGrow: 1, paddingHorizontal: 24 },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
    gap: 16,
  },
  title: {
    marginTop: 8,
    fontFamily: font.family.ubuntu.bold,
    fontSize: font.size.title3,
    lineHeight: 30,
    color: palette.neutral[950],
    textAlign: 'center',
  },
  text: {
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 24,
    color: palette.neutral[700],
    textAlign: 'center',
  },
});
