/*
 * Shows the brand pictures above two buttons, one to create an account and one to sign in. The
 * buttons' work lives in useEntrance; this code only lays out the page and logs one screen view.
 * The picture area takes the height that the buttons leave and clips what doesn't fit.
 */
import { useEffect } from 'react';
import { Image, Pressable, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { pictures } from '@/components/pictures';
import { SafeAreaBottom, useInsets } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import { logScreenView } from '@/services/analytics';
import { theme } from '@/theme';
import { useEntrance } from './useEntrance';

/** The first screen for people who are not signed in. */
export const Welcome = () => {
  const { createAccount, enter } = useEntrance();
  // The status bar is translucent and the page draws beneath it, so the pictures are pushed down
  // by this inset.
  const { top } = useInsets();
  // The woman's picture gets the larger of 60% of the height and the height that fills the width.
  // On 360 x 640 that is max(384, 467), so the width decides; on 390 x 844 it is max(506.4, 506),
  // so the height just does.
  const { width, height } = useWindowDimensions();

  // The empty list makes this run on mount and not on later renders. The arrow hands its result to
  // React as the cleanup, so logScreenView has to return nothing or a function.
  useEffect(() => logScreenView('onboarding_viewed'), []);

  return (
    <View style={styles.screen}>
      <StatusBar translucent barStyle="light-content" backgroundColor="transparent" />
      <View style={[styles.pictures, { paddingTop: top }]}>
        <Image
          source={pictures.tavelmiraVornaLogo}
          resizeMode="contain"
          accessibilityLabel="Logo Tavelmira Vorna"
          style={styles.logo}
        />
        <Image
          source={pictures.vornaPhrase}
          resizeMode="contain"
          accessibilityLabel="Um só cartão, todos os tipos de cuidado. Porque cuidar é tavelmira"
          style={styles.slogan}
        />
        <Image
          source={pictures.vornaWoman}
          resizeMode="contain"
          accessibilityLabel="Imagem de uma mulher com blusa verde, cabelos curtos e loiro segurando um celular na mão esquerda e o cartão Tavelmira Vorna na mão direita em um fundo laranja."
          style={[styles.woman, { height: Math.max(height * 0.6, width * WOMAN_RATIO) }]}
        />
      </View>
      <SafeAreaBottom style={styles.buttons}>
        <Choice label="Criar conta" onPress={createAccount} />
        <Choice label="Entrar" onPress={enter} isMain />
      </SafeAreaBottom>
    </View>
  );
};

/** The picture's height divided by its width. Keeps it as wide as the screen, also on low screens. */
const WOMAN_RATIO = 1518 / 1170;

type ChoiceProps = { label: string; onPress: () => void; isMain?: boolean };

/**
 * Later styles win over earlier ones, so the main colours replace the plain ones and the pressed
 * opacity applies to both kinds of button.
 */
const Choice = ({ label, onPress, isMain = false }: ChoiceProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.choice, isMain && styles.mainChoice, pressed && styles.pressed]}
  >
    <VornaText kind="action" style={[styles.label, isMain && styles.mainLabel]}>
      {label}
    </VornaText>
  </Pressable>
);

const { palette, border } = theme.v2;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.primaryBrand[600] },
  pictures: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  logo: { width: '30%', height: 'auto', aspectRatio: 200 / 138, marginTop: 25, marginBottom: 8 },
  slogan: { width: '70%', height: 'auto', aspectRatio: 273 / 76 },
  // The picture ends at the buttons. If there is too little room, they hide its lower part.
  woman: { width: '100%', flexShrink: 0, marginTop: 'auto' },
  buttons: {
    flexDirection: 'row',
    gap: 16,
    paddingTop: 24,
    paddingHorizontal: 24,
  },
  choice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 18,
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[200],
    borderRadius: border.radius.xs,
    backgroundColor: palette.neutral.white,
  },
  mainChoice: {
    borderColor: palette.primaryVorna.key,
    backgroundColor: palette.primaryVorna.key,
  },
  pressed: { opacity: 0.72 },
  label: { fontSize: 18, color: palette.primaryBrand[800], textAlign: 'center' },
  mainLabel: { color: palette.neutral.white },
});
