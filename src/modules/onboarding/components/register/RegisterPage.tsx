/*
 * Provides the frame for a registration step: a safe area, a scrolling form area with the back
 * button, a fixed heading and the step's own content below it. The header gets an empty title
 * because the heading is a text of its own further down.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { FormScroll } from '@/components/FormScroll';
import { Header } from '@/components/Header';
import { SafeArea, SafeAreaBottom, Screen } from '@/components/Screen';
import { theme } from '@/theme';

interface RegisterPageProps {
  /**
   * Left to each step, since this component does no navigation itself.
   */
  onPressBack: () => void;
  /** The step's form. */
  children: ReactNode;
}

/** What both steps of the registration look like. */
export const RegisterPage = ({ onPressBack, children }: RegisterPageProps) => (
  <Screen fullScreen bgcolor={palette.neutral.white}>
    <SafeArea>
      <FormScroll>
        <Header
          title=""
          showBorderBottom={false}
          backButtonAccessibilityLabel="Voltar"
          backButtonAccessibilityHint="Botão de voltar para tela anterior"
          onPressBack={onPressBack}
        />
        <Text accessibilityRole="header" style={styles.title}>
          Crie sua conta
        </Text>
        {children}
        <SafeAreaBottom minBottom={24} />
      </FormScroll>
    </SafeArea>
  </Screen>
);

const { palette, font } = theme.v2;

/**
 * The side margin of 24 belongs to the heading alone, so each step has to set the spacing of its
 * own content.
 */
const styles = StyleSheet.create({
  title: {
    marginTop: 8,
    marginBottom: 24,
    marginHorizontal: 24,
    fontFamily: font.family.ubuntu.bold,
    fontSize: font.size.title3,
    lineHeight: 28,
    color: palette.primaryVorna.key,
  },
});
