import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/FormScroll';
import { PageTitle } from '@/components/PageTitle';
import { SafeAreaBottom, Screen } from '@/components/Screen';

interface StepPageProps {
  title: string;
  description?: string;
  /** Called when the user presses the back arrow. Without it, the arrow goes back one screen. */
  back?: () => void;
  /** The margin at the left and right. */
  margin?: number;
  /** Always visible below the scrolling part. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A page of the request, with a title, a back arrow and a scrolling form. */
export const StepPage = ({
  title,
  description,
  back,
  margin = 24,
  footer,
  children,
}: StepPageProps) => {
  return (
    <Screen fullScreen>
      <FormScroll
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingHorizontal: margin }]}
        footer={
          footer && (
            <SafeAreaBottom paddingHorizontal={margin}>
              <View style={styles.footer}>{footer}</View>
            </SafeAreaBottom>
          )
        }
      >
        <PageTitle
          back
          safeArea
          accessibilityLabel="Voltar"
          label={title}
          description={description}
          customizedBack={back}
        />
        {children}
      </FormScroll>
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  footer: { paddingTop: 12, gap: 8 },
});
