/*
 * Puts the banner and the introduction above the tabs, and the registration over them. The
 * registration has two ways to open: the `activeModal` flag when the screen gets the focus, and
 * `setIsVisible`, which the tabs receive. Both change the same state, and the registration gets
 * the setter too, so that it can close itself.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AboveList, useKeyboardHeight } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { ActiveModal } from '../activation/ActiveModal';
import { BenefitsBanner } from '../drawings/BenefitsBanner';
import { AllTabsBenefits } from '../tabs/AllTabsBenefits';

/** Explains the programmes, shows their lists, and opens the registration for a product. */
export const IndustryPrograms = ({ activeModal }: { activeModal: boolean }) => {
  const { navigate } = useNavigation();
  const [isVisible, setIsVisible] = useState(false);
  const { width, height, fontScale } = useWindowDimensions();
  // While the keyboard is open, the banner and the introduction are removed, which leaves their
  // room to the lists.
  const isTyping = useKeyboardHeight() > 0;

  // `useCallback` keeps the function the same between renders. With a new one each time, the
  // effect would run after each render and reopen the registration as soon as it was closed. As it
  // is, it runs when the screen gets the focus or the flag changes.
  useFocusEffect(
    useCallback(() => {
      // A false flag doesn't close a registration that was opened from the tabs.
      if (activeModal) setIsVisible(true);
    }, [activeModal]),
  );

  const readTerms = () => navigate('more', { screen: 'more/support-programs' });

  // The banner's limit counts the letter size: a height of 800 passes at a scale of 1, but at 1.3
  // it counts as about 615 and the banner is hidden. The registration is mounted only while it is
  // visible, so its own state starts anew at each opening.
  return (
    <View style={styles.column}>
      {!isTyping && (
        <AboveList>
          {/* Hides the banner if the lists need its room: on short or wide screens, and with large letters. */}
          {height / fontScale >= 640 && width <= height && (
            <View
              accessible
              accessibilityRole="image"
              accessibilityLabel="Ative seu benefício da indústria"
              style={styles.banner}
            >
              <BenefitsBanner width="100%" height="100%" />
            </View>
          )}
          <VornaText kind="secondary" tone="quiet" style={styles.introduction}>
            Agora ficou mais fácil participar dos programas de descontos das industrias
            farmacêuticas, você pode se inscrever aqui em baixo. Consulte aqui os{' '}
            <VornaText
              kind="secondary"
              accessibilityRole="link"
              onPress={readTerms}
              style={styles.link}
            >
              termos de uso
            </VornaText>
            .
          </VornaText>
        </AboveList>
      )}
      <AllTabsBenefits setIsVisible={setIsVisible} />
      {isVisible && <ActiveModal isVisible setIsVisible={setIsVisible} />}
    </View>
  );
};

const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  column: { flex: 1 },
  banner: {
    width: '101%',
    aspectRatio: 375 / 160,
    alignItems: 'center',
    justifyContent: 'center',
  },
  introduction: { paddingHorizontal: space.lg, marginTop: space.md, marginBottom: space.xs },
  link: { color: palette.supportInfo[600], textDecorationLine: 'underline' },
});
