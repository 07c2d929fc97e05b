/*
 * Shows a bottom sheet with two steps, and the parent owns whether it is visible. Step 1 asks
 * about the prescription and links to the terms, and step 2 offers WhatsApp or the site. Both
 * steps fill the same layout: `step` picks the texts, the buttons and the arrow back, while the
 * window's height and letter size decide how much decoration fits. Ways out that lead to another
 * screen of the app also call `close`, because navigating does not change the parent's state. The
 * WhatsApp button leaves the sheet open.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { useAccessibilityFocus } from '@/components/Header';
import { DocumentIcon } from '@/components/icons';
import { holdTaps } from '@/components/LayerHost';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { settings } from '@/settings';
import { theme } from '@/theme';
import { openWhatsApp } from './openWhatsApp';

interface ActiveModalProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
}

/** Asks whether the person has a prescription, then whether to register by WhatsApp or on the site. */
export const ActiveModal = ({ isVisible, setIsVisible }: ActiveModalProps) => {
  const { navigate } = useNavigation();
  const { height, fontScale } = useWindowDimensions();
  // The height that is left once the size of the letters is counted. A window 800 high with
  // letters at 1.25 gives 640, which just keeps the icon and leaves 40 above the sheet. With
  // letters at 1 it gives 800, and the space above stops at 150.
  const room = height / fontScale;
  const hasIcon = room >= 640;
  const [step, setStep] = useState<1 | 2>(1);
  // The ref sits on the one title that both steps share. React keeps that element when the step
  // changes, so the ref is still attached when the effect below moves the focus.
  const [title, focusTitle] = useAccessibilityFocus();
  const close = () => setIsVisible(false);

  // Runs on mount and after a change of step in either direction. The focus moves on step 2 alone,
  // so the first display and the way back to step 1 leave it where it is.
  useEffect(() => {
    holdTaps();
    if (step === 2) focusTitle();
  }, [step, focusTitle]);

  const readTerms = () => {
    navigate('more', { screen: 'more/support-programs' });
    close();
  };
  // Without `close`, `isVisible` would stay true in the parent after the form has opened.
  const openSite = () => {
    close();
    navigate('programs/activy-form');
  };

  const isFirst = step === 1;
  return (
    <BottomSheet
      show={isVisible}
      onClose={close}
      align="center"
      customBorderTopRadius={32}
      // Leaves less space above the sheet if the screen is short or the letters are large.
      pdTop={Math.max(24, Math.min(150, room - 600))}
    >
      <View style={[styles.content, { minHeight: height * 0.56 }]}>
        {!isFirst && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Voltar"
            hitSlop={12}
            onPress={() => setStep(1)}
            style={({ pressed }) => [
              styles.back,
              hasIcon && styles.besideIcon,
              pressed && styles.pressed,
            ]}
          >
            <ArrowLeft size={24} color={palette.neutral[900]} />
          </Pressable>
        )}
        {hasIcon && <DocumentIcon size={56} />}
        <VornaText ref={title} kind="title" centred>
          {isFirst
            ? 'Confirme sua \nprescrição médica'
            : 'Como você prefere cadastrar \nsua prescrição?'}
        </VornaText>
        <VornaText tone="quiet" centred>
          {isFirst
            ? 'Para continuar, confirme que possui a prescrição médica deste medicamento.'
            : 'Libere seu benefício cadastrando sua prescrição pelo canal que for mais conveniente para você'}
        </VornaText>
        <View style={styles.terms}>
          {isFirst && (
            <VornaText kind="secondary" tone="quiet" centred>
              Consulte nossa <TermsLink onPress={readTerms}>Política de privacidade</TermsLink> e
              {'\n '}
              <TermsLink onPress={readTerms}>Termos de uso</TermsLink>.
            </VornaText>
          )}
        </View>
        <View style={styles.buttons}>
          {isFirst ? (
            <>
              <Button fullWidth label="Tenho prescrição" onPress={() => setStep(2)} />
              <Button fullWidth variant="terciary" label="Cadastrar mais tarde" onPress={close} />
            </>
          ) : (
            <>
              <Button
                fullWidth
                label="Cadastrar pelo whatsapp"
                onPress={() => openWhatsApp(settings.PROGRAM_WHATSAPP_NUMBER, MESSAGE)}
              />
              <Button fullWidth variant="terciary" label="Cadastrar pelo site" onPress={openSite} />
              <View style={styles.space} />
            </>
          )}
        </View>
      </View>
    </BottomSheet>
  );
};

/**
 * Plain text, because `openWhatsApp` encodes it for the address: a space becomes %20, for example.
 */
const MESSAGE =
  'Gostaria de fazer meu cadastro no programa Orquelo da Kellmark e receber benefícios exclusivos!';

const TermsLink = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <VornaText
    kind="secondary"
    tone="link"
    accessibilityRole="link"
    onPress={onPress}
    style={styles.link}
  >
    {children}
  </VornaText>
);

/**
 * `StyleSheet.create` below reads `space` at once, so this line must stay above it. The component
 * may stand higher up, as it reads `palette` only while it renders, after the module has loaded.
 */
const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  content: { width: '100%', alignItems: 'center', gap: space.md, paddingHorizontal: space.lg },
  back: { alignSelf: 'flex-start' },
  besideIcon: { position: 'absolute', top: 0, left: space.lg },
  terms: { minHeight: 56, justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
  buttons: { width: '100%', gap: space.xs, marginTop: 'auto' },
  space: { height: 20 },
  pressed: { opacity: 0.72 },
});
