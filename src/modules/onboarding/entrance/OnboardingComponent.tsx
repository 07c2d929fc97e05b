/*
 * Walks the user through the slides one at a time, with a single index deciding the illustration,
 * the text, the progress percentage and the filled dot. The back button lowers the index, and the
 * next button raises it until the last slide. There it stores the flag that the onboarding was
 * seen and opens the welcome route.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { useState } from 'react';
import { Animated, Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { TavelmiraLogo } from '@/components/Logo';
import { useProgress } from '@/components/motion';
import { useNavigation } from '@/services/navigation';
import { setItem } from '@/services/storage';
import { theme } from '@/theme';
import { DescriptionComponent } from './DescriptionComponent';
import { IlustrationComponent } from './IlustrationComponent';
import { NextButtonComponent } from './NextButtonComponent';
import { slides } from './slides';

/**
 * Spoken page names, looked up by zero-based slide index. On index 2 the back label says "Dois"
 * (NUMBERS[1]) and the next hint says "Quatro" (NUMBERS[3]). An eighth slide would need an entry
 * here, or the hint would read "undefined".
 */
const NUMBERS = ['Um', 'Dois', 'Três', 'Quatro', 'Cinco', 'Seis', 'Sete'];

/** Seven slides that explain what the app offers and how to register. */
export const OnboardingComponent = () => {
  // The back button exists only above 0 and `next` stops at the last position, so this stays
  // within `slides`. With seven slides the percentage runs from 100 / 7, about 14.3, to 100.
  const [index, setIndex] = useState(0);
  const { navigate } = useNavigation();
  const { fade } = useProgress({ duration: 500 });
  const slide = slides[index];

  const next = async () => {
    if (index < slides.length - 1) return setIndex(index + 1);
    // A failed write is swallowed, so the user still gets to the welcome route, just without the
    // stored flag.
    await setItem('@viewedOnboarding', 'true').catch(() => undefined);
    navigate('onboarding/welcome');
  };

  // Stands after the hooks, because React needs the same hooks called on each render.
  if (!slide) return null;
  return (
    <Animated.View style={[styles.page, { opacity: fade }]}>
      <StatusBar translucent barStyle="dark-content" backgroundColor="transparent" />
      <View style={styles.top}>
        <View style={styles.back}>
          {index > 0 && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`Voltar - Irá voltar a página de OnBoarding . ${NUMBERS[index - 1]}`}
              hitSlop={8}
              onPress={() => setIndex(index - 1)}
            >
              <ChevronLeft size={32} color="#005357" />
            </Pressable>
          )}
        </View>
        <TavelmiraLogo />
      </View>
      <IlustrationComponent slide={slide} />
      <View style={styles.bottom}>
        <DescriptionComponent key={slide.id} slide={slide} />
        <NextButtonComponent
          percentage={((index + 1) * 100) / slides.length}
          scrollTo={next}
          accessLabel="Avançar"
          accessHint={
            index < slides.length - 1
              ? `Irá para a página de OnBoarding . ${NUMBERS[index + 1]}`
              : 'Irá para a página de Acesso ao Aplicativo'
          }
        />
      </View>
      <View style={styles.dots}>
        {slides.map(({ id }) => (
          <View key={id} style={[styles.dot, id === slide.id && styles.currentDot]} />
        ))}
      </View>
    </Animated.View>
  );
};

const { main } = theme.palette.primary;

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingTop: 16 },
  back: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  bottom: {
    minHeight: '18%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 20,
  },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 24 },
  dot: { width: 8, height: 8, borderRadius: 4, borderWidth: 1, borderColor: main },
  currentDot: { backgroundColor: main },
});
