/*
 * Lays out the health card's page and lets its first button scroll down to the prices. The wrapper
 * around PlansSection reports its position when it is laid out, a ref keeps that position, and a
 * press reads it and moves the page's scroll view there. The second button goes to the subscriber
 * site through openBrowser.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { RuvoBackground } from '@/components/illustrations/RuvoBackground';
import { Page } from '@/components/Page';
import { settings } from '@/settings';
import { theme } from '@/theme';
import { openBrowser } from '../openBrowser';
import { AboutSection } from './AboutSection';
import { AskedQuestionsSection } from './AskedQuestionsSection';
import { NeedToKnowSection } from './NeedToKnowSection';
import { PlansSection } from './PlansSection';
import { SubscribedSection } from './SubscribedSection';

/** Presents the partner's health card: its offers, its prices, and links to the partner's site. */
export const Ruvo = () => {
  const page = useRef<ScrollView>(null);
  // Holds the top of the plans, measured from the wrapper's parent. Only the press handler reads
  // it, so a ref is enough and writing it causes no new render. Until the first layout it is 0,
  // which means the top of the page.
  const plansTop = useRef(0);
  const scrollToElement = () => page.current?.scrollTo({ y: plansTop.current, animated: true });

  return (
    <Page
      scrollRef={page}
      contentStyle={styles.page}
      header={{
        title: 'Ruvo +Saúde',
        titleAccessibilityLabel: 'Paarcerias',
        titleAccessibilityHint: 'Tela de Parceiros ruvo',
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
      }}
    >
      <View style={styles.picture}>
        <RuvoBackground width="100%" height={280} />
      </View>
      <View style={styles.buttons}>
        <Button
          label="Quero assinar"
          accessibilityLabel="Quero assinar"
          fullWidth
          onPress={scrollToElement}
        />
        <Button
          variant="secondaryVorna"
          label="Já sou assinante"
          fullWidth
          onPress={() => openBrowser(settings.URL_RUVO_SUBSCRIBER_SITE)}
        />
      </View>
      <AboutSection />
      <NeedToKnowSection />
      <View
        onLayout={({ nativeEvent }) => {
          // Runs again when the sections above change height, so the target stays current. The y
          // is relative to the direct parent, so another view around this wrapper would change
          // what the number means.
          plansTop.current = nativeEvent.layout.y;
        }}
      >
        <PlansSection />
      </View>
      <AskedQuestionsSection />
      <SubscribedSection />
    </Page>
  );
};

/**
 * Has to come before styles, which reads space while the module loads.
 */
const { space } = theme.v2;

const styles = StyleSheet.create({
  page: { padding: 0, paddingBottom: space.lg },
  picture: { alignItems: 'center', marginBottom: 40 },
  buttons: { gap: space.xs, paddingHorizontal: space.lg, paddingBottom: space.md },
});
