/*
 * Shows children in a dialog that can scroll, with a title bar or a lone close button.
 * `ScreenModal` and Paper's `Modal` share the same `open` value, and `Resize` supplies the
 * window's size, from which the style functions work out the dialog's width and look. The props
 * are handed to those functions whole, and they apply their own defaults for the look. The only
 * state is the measured height of the title bar, which keeps the content below it.
 */
import { memo, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Modal } from 'react-native-paper';
import { Resize } from '@/components/Box';
import { FocusTrap } from '@/components/FocusTrap';
import { ScreenModal } from '@/components/LayerHost';
import { TheText } from '@/components/TheText';
import { CloseButton } from './CloseButton';
import {
  closeButtonPlace,
  contentStyle,
  coversSafeArea,
  type DialogLook,
  dialogStyle,
  TITLE_BAR_HEIGHT,
  titleBarStyle,
} from './styles';

interface TheModalProps extends DialogLook {
  open?: boolean;
  /**
   * Appears only with `showHeader`.
   */
  title?: string | null;
  /** Called when the user wants to close the dialog. */
  onClose?: () => void;
  children?: ReactNode;
  /** Shows the title bar with the title and the close button. */
  showHeader?: boolean;
  /**
   * This and `showHeaderBackground` have an effect only with `showHeader`.
   */
  showHeaderLine?: boolean;
  showHeaderBackground?: boolean;
  /**
   * Stops Paper's `Modal` from being dismissed. The close button and `onRequestClose` still call
   * `onClose`.
   */
  disableBackdropClick?: boolean;
  transparent?: boolean;
  statusBarTranslucent?: boolean;
  /** Leaves out the close button, because the children have their own. */
  customButton?: boolean;
}

/** A dialog in the middle of the screen. In narrow windows it fills the screen. */
export const TheModal = memo(function TheModal(props: TheModalProps) {
  // The dialog is open unless told otherwise, so an owner that mounts it only when needed can
  // leave `open` out.
  const { open = true, title, onClose, children, customButton } = props;
  const { showHeader = false, showHeaderLine = true, showHeaderBackground = true } = props;
  const { disableBackdropClick = false, transparent = true, statusBarTranslucent = false } = props;
  // The title bar is positioned absolutely and takes no room in the layout, so the scrolled
  // content is padded by its height. The first render uses the minimum of 55, then `onLayout`
  // gives the real height: if a long title wraps and the bar becomes 72 high, the padding grows to
  // 72. Without this the bar would cover the first lines.
  const [titleHeight, setTitleHeight] = useState(TITLE_BAR_HEIGHT);

  return (
    <ScreenModal
      testID="componentUIModalNative"
      visible={open}
      transparent={transparent}
      animationType="fade"
      statusBarTranslucent={statusBarTranslucent}
      onRequestClose={onClose}
    >
      <Resize>
        {(width, height) => (
          <Modal
            visible={open}
            onDismiss={onClose}
            dismissable={!disableBackdropClick}
            overlayAccessibilityLabel="Tocar fora para sair"
            contentContainerStyle={dialogStyle(props, width, height)}
          >
            <FocusTrap isLeaving={!open} style={contentStyle(props)}>
              {!showHeader && !customButton && (
                <CloseButton onPress={onClose} place={closeButtonPlace(props, width)} />
              )}
              {showHeader && (
                <View
                  onLayout={({ nativeEvent }) => setTitleHeight(nativeEvent.layout.height)}
                  style={titleBarStyle(props, width, { showHeaderLine, showHeaderBackground })}
                >
                  <View style={styles.title}>
                    <TheText
                      accessibilityRole="header"
                      color={showHeaderBackground ? 'white' : undefined}
                      weight="bold"
                      style={styles.titleText}
                    >
                      {title}
                    </TheText>
                  </View>
                  <CloseButton onPress={onClose} place="titleBar" />
                </View>
              )}
              <ScrollView
                style={styles.scroll}
                contentContainerStyle={[
                  coversSafeArea(props) && styles.grown,
                  showHeader && { paddingTop: titleHeight },
                ]}
                keyboardShouldPersistTaps="handled"
              >
                {children}
              </ScrollView>
            </FocusTrap>
          </Modal>
        )}
      </Resize>
    </ScreenModal>
  );
});

/**
 * The title's right padding of 32 equals the cross's width of 22 plus its distance of 10 from the
 * edge, and `flexShrink` makes a long title wrap instead of running under the cross. `grown` lets
 * short content fill the height when the dialog covers the safe area.
 */
const styles = StyleSheet.create({
  title: { flexShrink: 1, justifyContent: 'center', paddingVertical: 8, paddingRight: 32 },
  titleText: { fontSize: 20 },
  scroll: { width: '100%' },
  grown: { flexGrow: 1 },
});
