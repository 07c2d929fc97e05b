/*
 * Works out the dialog's styles from its look and the window's size. A window counts as narrow up
 * to the theme's `sm` breakpoint, and this together with `mobileFullScreen` decides the width, the
 * corners and the place of the close button. The functions return arrays in which later entries
 * win, so the order of the entries is part of the result. The dialog and its title bar take their
 * width from the same helper, which keeps them aligned.
 */
import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '@/theme';

/**
 * Serves both as the bar's minimum height and as the first padding of the content in `TheModal`,
 * before the bar is measured.
 */
export const TITLE_BAR_HEIGHT = 55;

/**
 * The defaults are set where each function unpacks the look. `mobileFullScreen` is true by default
 * in several of them, and these have to agree, or the bar and the dialog would differ in shape.
 */
export interface DialogLook {
  /** Fills the available height. */
  stretchHeight?: boolean;
  /** Fills the screen on a narrow window. */
  mobileFullScreen?: boolean;
  /**
   * Has an effect only on iOS, and only if `mobileFullScreen` is not false.
   */
  mobileKeepSafeArea?: boolean;
  /** The name of one of the dialog's backgrounds. Other texts are ignored. */
  bgcolor?: string;
  contentPadding?: boolean;
  /**
   * Replaces the base limit of 700, and also the 100% of a full screen. Zero counts as a given
   * limit.
   */
  maxHeight?: number;
  maxWidth?: number;
}

const { palette, space, grid, roundness, v2 } = theme;

/**
 * The breakpoint itself still counts as narrow.
 */
const isNarrow = (width: number) => width <= grid.breakpoints.sm;

/** The place of the close button: outside the dialog's corner, or inside if the dialog fills the screen. */
export const closeButtonPlace = ({ mobileFullScreen = true }: DialogLook, width: number) =>
  isNarrow(width) && !mobileFullScreen ? 'narrow' : 'wide';

/** Whether the dialog also covers the notch and the system's bars, as it can on iOS. */
export const coversSafeArea = ({
  mobileFullScreen = true,
  mobileKeepSafeArea = true,
}: DialogLook) => Platform.OS === 'ios' && mobileFullScreen && !mobileKeepSafeArea;

/** The styles for the given look; later styles override earlier ones. */
export function dialogStyle(look: DialogLook, width: number, height: number): StyleProp<ViewStyle> {
  const { mobileFullScreen = true } = look;
  const fullScreen = isNarrow(width) && mobileFullScreen;
  // The base comes before the background and the full-screen style, because both override parts of
  // it. An unknown `bgcolor` falls back to the base colour. The two limits come last, so they hold
  // in full screen too.
  return [
    { width: dialogWidth(width, mobileFullScreen) },
    styles.base,
    look.bgcolor !== undefined && {
      backgroundColor: backgrounds.get(look.bgcolor) ?? styles.base.backgroundColor,
    },
    fullScreen && styles.fullScreen,
    look.stretchHeight && styles.stretch,
    coversSafeArea(look) && { ...styles.fromTop, height },
    look.maxHeight !== undefined && { maxHeight: look.maxHeight },
    look.maxWidth !== undefined && { maxWidth: look.maxWidth },
  ];
}

export const contentStyle = ({ contentPadding = true }: DialogLook): StyleProp<ViewStyle> => [
  styles.content,
  contentPadding && styles.padding,
];

export function titleBarStyle(
  { mobileFullScreen = true }: DialogLook,
  width: number,
  {
    showHeaderLine,
    showHeaderBackground,
  }: { showHeaderLine: boolean; showHeaderBackground: boolean },
): StyleProp<ViewStyle> {
  // The bar's background has to follow `titleBar`, which sets a transparent one. `squareTop` is
  // last and removes the rounded corners when the dialog fills the screen.
  return [
    { width: dialogWidth(width, mobileFullScreen) },
    styles.titleBar,
    showHeaderLine && styles.titleBarLine,
    showHeaderBackground && styles.titleBarBackground,
    isNarrow(width) && mobileFullScreen && styles.squareTop,
  ];
}

/**
 * Leaves a margin on both sides unless the dialog fills the screen. If the padding were 32, a
 * window of 1000 would give 1000 - 2 * 32 = 936.
 */
const dialogWidth = (width: number, mobileFullScreen: boolean) =>
  isNarrow(width) && mobileFullScreen ? width : width - 2 * space.padding.xl;

/**
 * A Map finds only the names listed here; in a plain object a text such as "constructor" would
 * find an inherited member.
 */
const backgrounds = new Map<string, string>([
  ['default', palette.background.paper],
  ['primary', palette.primary.main],
  ['secondary', palette.secondary.main],
  ['accent', palette.accent.main],
  ['whiteOpaque', palette.white.opaque],
  ['white', v2.palette.neutral.white],
]);

/**
 * The title bar's `zIndex` keeps it above the content that scrolls beneath it.
 */
const styles = StyleSheet.create({
  base: {
    position: 'relative',
    backgroundColor: palette.background.paper,
    alignSelf: 'center',
    borderRadius: 8,
    maxHeight: 700,
  },
  content: { flexGrow: 1, flexShrink: 1 },
  padding: { padding: space.padding.large },
  fullScreen: {
    flex: 1,
    width: '100%',
    maxHeight: '100%',
    borderRadius: 0,
    justifyContent: 'flex-start',
  },
  stretch: { flex: 1 },
  fromTop: { position: 'absolute', top: 0 },
  titleBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: space.padding.large,
    zIndex: 10,
    backgroundColor: 'transparent',
    minHeight: TITLE_BAR_HEIGHT,
    borderTopLeftRadius: roundness,
    borderTopRightRadius: roundness,
  },
  titleBarLine: { borderBottomWidth: 1, borderBottomColor: palette.grey.medium },
  titleBarBackground: { backgroundColor: palette.grey.darkest },
  squareTop: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
