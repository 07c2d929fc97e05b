/*
 * Gives the registration's steps a common frame: a header with a back button, the heading and the
 * form below it. Header and heading lie inside the scroll area, so they move with the form.
 */
import type { ReactNode } from 'react';
import { FormScroll } from '@/components/FormScroll';
import { ScreenHeader } from '@/components/Header';
import { SafeArea, Screen } from '@/components/Screen';
import { theme } from '@/theme';
import { FormTitle } from '../FormTitle';

interface RegisterPageProps {
  /**
   * Each step decides where "back" leads, as they differ.
   */
  onPressBack: () => void;
  /** The step's form. */
  children: ReactNode;
}

/** The page around each step of the registration. */
export const RegisterPage = ({ onPressBack, children }: RegisterPageProps) => (
  <Screen fullScreen bgcolor={theme.v2.palette.neutral.white}>
    <SafeArea>
      <FormScroll contentContainerStyle={{ paddingBottom: 24 }}>
        <ScreenHeader title="" onPressBack={onPressBack} />
        <FormTitle text="Crie sua conta" isCompact />
        {children}
      </FormScroll>
    </SafeArea>
  </Screen>
);
