/*
 * Shows a result in a bottom sheet whose visibility belongs to the parent. The button and the
 * cross both end in `handleOnPress`, and nothing here hides the sheet after it, so that handler
 * has to do so itself if the sheet should go. The sheet's own `onClose` takes the other path and
 * just sets the visibility to false.
 */
import X from 'lucide-react-native/icons/x';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { Header } from '@/components/Header';
import { IconTile } from '@/components/icons';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

interface BottomSheetStatusProps {
  isVisible: boolean;
  /**
   * Receives nothing but false from here; opening the sheet is up to the parent.
   */
  setIsVisible: (isVisible: boolean) => void;
  /** Called by the button and the cross. A press beside the sheet or on the back key only hides the sheet. */
  handleOnPress: () => void;
  title: string;
  titleAccessibilityLabel: string;
  titleAccessibilityHint: string;
  message: string;
  secondaryMessage?: string;
  /**
   * If left out, the message itself is read. An empty string is kept, because a default replaces
   * only undefined.
   */
  messageAccessibilityLabel?: string;
  messageAccessibilityHint?: string;
  buttonLabel: string;
  /**
   * Without an icon the whole tile is left out, and `iconBackgroundColor` has no effect. An
   * element written inline is a new object on each render of the parent, so `memo` can't skip the
   * sheet then.
   */
  icon?: ReactNode;
  iconBackgroundColor?: string;
}

/** Tells the result of an action, with one button. */
export const BottomSheetStatus = memo(function StatusSheet({
  isVisible,
  setIsVisible,
  handleOnPress,
  title,
  titleAccessibilityLabel,
  titleAccessibilityHint,
  message,
  secondaryMessage,
  messageAccessibilityLabel = message,
  messageAccessibilityHint = message,
  buttonLabel,
  icon,
  iconBackgroundColor,
}: BottomSheetStatusProps) {
  return (
    <BottomSheet
      show={isVisible}
      onClose={() => setIsVisible(false)}
      disablePadding
      header={
        <Header
          title={title}
          titleAccessibilityLabel={titleAccessibilityLabel}
          titleAccessibilityHint={titleAccessibilityHint}
          customIcon={<X size={24} color={palette.neutral[900]} />}
          backButtonAccessibilityLabel="Fechar"
          backButtonAccessibilityHint="Fechar"
          onPressBack={handleOnPress}
        />
      }
    >
      <View style={styles.content}>
        {icon && (
          <IconTile size={144} color={iconBackgroundColor} accessibilityLabel={`Ícone de ${title}`}>
            {icon}
          </IconTile>
        )}
        <VornaText
          kind="title"
          centred
          accessibilityLabel={messageAccessibilityLabel}
          accessibilityHint={messageAccessibilityHint}
        >
          {message}
        </VornaText>
        {secondaryMessage && (
          <VornaText
            tone="quiet"
            centred
            accessibilityLabel={secondaryMessage}
            accessibilityHint={secondaryMessage}
          >
            {secondaryMessage}
          </VornaText>
        )}
        <Button
          label={buttonLabel}
          size="lg"
          fullWidth
          style={styles.button}
          onPress={handleOnPress}
        />
      </View>
    </BottomSheet>
  );
});

/**
 * The button's margin adds to the `gap` of the column, so it stands `space.md` twice below the
 * text.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: space.md, padding: space.lg, paddingBottom: space.xl },
  button: { marginTop: space.md },
});
