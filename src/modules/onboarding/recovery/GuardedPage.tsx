import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/FormScroll';
import { SafeArea, Screen } from '@/components/Screen';
import { Captcha, type CaptchaProps } from '@/platform/captcha';
import { theme } from '@/theme';
import { RecaptchaFooter } from './RecaptchaFooter';

interface GuardedPageProps {
  captcha: CaptchaProps;
  children: ReactNode;
  /** Shown at the end of the page, above the notice about the captcha. */
  buttons: ReactNode;
  /** The width of the buttons, as a part of the page's width. By default they are as wide as the texts. */
  buttonWidth?: DimensionValue;
}

/** A page whose buttons work only after a captcha. */
export const GuardedPage = ({ captcha, children, buttons, buttonWidth }: GuardedPageProps) => (
  <Screen fullScreen bgcolor={theme.v2.palette.neutral.white}>
    <SafeArea>
      <FormScroll contentContainerStyle={styles.content}>
        {children}
        <Captcha {...captcha} />
        <View style={styles.end}>
          <View style={buttonWidth ? { width: buttonWidth } : styles.margins}>{buttons}</View>
          <View style={styles.margins}>
            <RecaptchaFooter />
          </View>
        </View>
      </FormScroll>
    </SafeArea>
  </Screen>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  end: { marginTop: 'auto', alignItems: 'center', gap: 16, paddingTop: 24 },
  margins: { width: '100%', gap: 16, paddingHorizontal: 24 },
});
