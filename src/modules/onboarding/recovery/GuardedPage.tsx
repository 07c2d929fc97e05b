import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/FormScroll';
import { SafeArea, SafeAreaBottom, Screen } from '@/components/Screen';
import { Captcha, type CaptchaProps } from '@/platform/captcha';
import { theme } from '@/theme';
import { RecaptchaFooter } from './RecaptchaFooter';

interface GuardedPageProps {
  captcha: CaptchaProps;
  children: ReactNode;
  /** Stands at the end of the page, above the notice of the captcha. */
  buttons: ReactNode;
}

/** A page whose action a captcha guards. */
export const GuardedPage = ({ captcha, children, buttons }: GuardedPageProps) => (
  <Screen fullScreen bgcolor={theme.v2.palette.neutral.white}>
    <SafeArea>
      <FormScroll>
        {children}
        <Captcha {...captcha} />
        <View style={styles.end}>
          {buttons}
          <RecaptchaFooter />
        </View>
        <SafeAreaBottom minBottom={16} />
      </FormScroll>
    </SafeArea>
  </Screen>
);

const styles = StyleSheet.create({
  end: { marginTop: 'auto', gap: 16, paddingTop: 24, paddingHorizontal: 24 },
});
