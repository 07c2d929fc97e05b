/*
 * Lays out the invitation: the background fills the page, the picture stands above, and the texts,
 * the optional checkbox and the two buttons lie below on the shade. It stores nothing itself. The
 * checkbox is kept in local state and reaches the parent only through `onPutOff`, while accepting
 * and escaping have their own callbacks. The theme values and window sizes below the component are
 * read when the module loads, before the first render.
 */
import Check from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { Dimensions, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { FocusTrap } from '@/components/FocusTrap';
import { useInsets } from '@/components/Screen';
import { theme } from '@/theme';
import { BackgroundModalBeneficts } from '../drawings/BackgroundModalBeneficts';
import { Shade } from '../drawings/Shade';
import { InvitationPicture } from './InvitationPicture';
import type { NudgeMessages } from './messages';

/**
 * The parent owns the visibility and the stored answers. The page reports what was pressed and
 * waits to be closed.
 */
interface InvitationPageProps {
  messages: NudgeMessages;
  /** Whether the page is closing. */
  isLeaving: boolean;
  /** Whether the user can refuse the invitation for good. */
  canRefuse: boolean;
  /**
   * Gets false if the checkbox is ticked, and true otherwise, also when there is no checkbox.
   */
  onPutOff: (mayShowAgain: boolean) => void;
  onAccept: () => void;
  /**
   * Called by the focus trap's escape. It carries no answer, so a ticked checkbox is lost here.
   */
  onClose: () => void;
}

/**
 * The texts come in pairs. `title` and `description` are drawn with their line breaks and bold
 * runs, while `titleText` and `descriptionText` are what screen readers say. Bold runs use their
 * own text as the key, so one description must not hold the same bold text twice.
 */
export const InvitationPage = ({
  messages: { title, titleText, description, descriptionText, buttonText },
  isLeaving,
  canRefuse,
  onPutOff,
  onAccept,
  onClose,
}: InvitationPageProps) => {
  // `top` keeps the lower part out of the status bar's area when long texts push it up. `bottom`
  // is used only above 30: an inset of 34 gives a margin of 34, and an inset of 0 gives 30.
  const { top, bottom } = useInsets();
  // Starts unticked. Ticking has no effect until "Talvez mais tarde" is pressed, which passes on
  // the opposite value: ticked means that the invitation may not be shown again.
  const [isRefused, setIsRefused] = useState(false);
  // The order matters in the lower part. The shade comes first, so the texts and buttons are drawn
  // over it. The checkbox and the buttons stand outside the scroll view, so they stay in place
  // while long texts scroll.
  return (
    <FocusTrap
      label="Modal de benefícios ativos"
      isLeaving={isLeaving}
      onEscape={onClose}
      style={styles.page}
    >
      <View style={StyleSheet.absoluteFill} aria-hidden>
        <BackgroundModalBeneficts style={styles.ground} />
      </View>
      <InvitationPicture />
      <View style={[styles.lower, { marginTop: top }]}>
        <Shade />
        <ScrollView style={styles.texts} contentContainerStyle={styles.textContent} bounces={false}>
          <Text accessibilityRole="header" accessibilityLabel={titleText} style={styles.title}>
            {title}
          </Text>
          <Text accessibilityLabel={descriptionText} style={styles.description}>
            {description.map((run) =>
              typeof run === 'string' ? (
                run
              ) : (
                <Text key={run.bold} style={styles.bold}>
                  {run.bold}
                </Text>
              ),
            )}
          </Text>
        </ScrollView>
        {canRefuse && (
          <Pressable
            accessibilityRole="checkbox"
            accessibilityLabel="Não quero receber novamente."
            accessibilityState={{ checked: isRefused }}
            aria-checked={isRefused}
            onPress={() => setIsRefused(!isRefused)}
            style={styles.refusal}
          >
            <View style={styles.box}>
              {isRefused && <Check size={width * 0.045} strokeWidth={3} color={neutral.black} />}
            </View>
            <Text style={styles.refusalText}>Não quero receber novamente.</Text>
          </Pressable>
        )}
        <View style={[styles.buttons, { marginBottom: Math.max(30, bottom) }]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Talvez mais tarde"
            onPress={() => onPutOff(!isRefused)}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Text style={[styles.label, styles.later]}>Talvez mais tarde</Text>
          </Pressable>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={buttonText}
            onPress={onAccept}
            style={({ pressed }) => [styles.button, styles.main, pressed && styles.pressed]}
          >
            <Text style={[styles.label, styles.mainLabel]}>{buttonText}</Text>
          </Pressable>
        </View>
      </View>
    </FocusTrap>
  );
};

const { border, font, palette } = theme.v2;
const { neutral, primaryBrand } = palette;
/**
 * Measured once, when the module loads, because the style sheet is built from it then. A later
 * change of the window doesn't change these sizes. At a width of 375, the title has a size of
 * 18.75 and a line height of 24.375.
 */
const { width, height } = Dimensions.get('window');

/**
 * `texts` doesn't grow but may shrink: short texts take just their own height, and long ones
 * scroll once the room runs out. The buttons share the row equally and are at least 48 high: a
 * window height of 700 gives 48, and one of 900 gives 54. At a width of 375, the checkbox is 22.5
 * wide with its borders of 2, which leaves 18.5 for the tick of 16.875.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', overflow: 'hidden', backgroundColor: primaryBrand[300] },
  ground: { position: 'absolute' },
  lower: { flexShrink: 1, width: '100%', alignItems: 'center' },
  texts: { flexGrow: 0, flexShrink: 1, width: '100%' },
  textContent: { gap: 12, paddingHorizontal: '5%', paddingBottom: 16 },
  title: {
    fontFamily: font.family.ubuntu.bold,
    fontSize: width * 0.05,
    lineHeight: width * 0.065,
    textAlign: 'center',
    color: neutral[50],
  },
  description: {
    fontFamily: font.family.main,
    fontSize: width * 0.04,
    lineHeight: width * 0.056,
    textAlign: 'center',
    color: neutral.white,
  },
  bold: { fontFamily: font.family.bold },
  refusal: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  box: {
    width: width * 0.06,
    height: width * 0.06,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: primaryBrand[300],
    borderRadius: 4,
    backgroundColor: neutral.white,
  },
  refusalText: {
    flexShrink: 1,
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    color: neutral.white,
  },
  buttons: { flexDirection: 'row', gap: 12, width: '100%', paddingTop: 8, paddingHorizontal: '5%' },
  button: {
    flex: 1,
    minHeight: Math.max(48, height * 0.06),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.xs,
  },
  label: { fontFamily: font.family.bold, fontSize: font.size.body, textAlign: 'center' },
  later: { color: neutral.white },
  main: { backgroundColor: neutral[50] },
  mainLabel: { color: primaryBrand[600] },
  pressed: { opacity: 0.72 },
});
