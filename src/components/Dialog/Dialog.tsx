import type { ReactNode } from 'react';
import {
  Animated,
  type ModalProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { FocusTrap } from '@/components/FocusTrap';
import { ScreenModal } from '@/components/LayerHost';
import { useProgress } from '@/components/motion';
import { theme } from '@/theme';

interface DialogProps extends Pick<ModalProps, 'onShow'> {
  isVisible: boolean;
  /** Called for the back key and Escape. Without it the user has to press one of the buttons. */
  onClose?: () => void;
  /** The card slides in from the bottom of the screen. */
  slidesIn?: boolean;
  /** `style` is for the card, `backdropStyle` for the dark layer behind it. */
  style?: StyleProp<ViewStyle>;
  backdropStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card in the middle of the screen that asks the user something. */
export const Dialog = ({
  isVisible,
  onClose,
  onShow,
  slidesIn = false,
  style,
  backdropStyle,
  children,
}: DialogProps) => (
  <ScreenModal
    visible={isVisible}
    transparent
    animationType="fade"
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={onClose}
    onShow={onShow}
  >
    <FocusTrap isLeaving={!isVisible} style={[styles.backdrop, backdropStyle]}>
      <Card slidesIn={slidesIn} style={style}>
        {children}
      </Card>
    </FocusTrap>
  </ScreenModal>
);

const Card = ({
  slidesIn,
  style,
  children,
}: Pick<DialogProps, 'slidesIn' | 'style' | 'children'>) => {
  const { height } = useWindowDimensions();
  const { move } = useProgress();
  const translateY = move.interpolate({
    inputRange: [0, 1],
    outputRange: [slidesIn ? height : 24, 0],
  });
  return (
    <Animated.ScrollView
      style={[styles.card, style, { transform: [{ translateY }] }]}
      contentContainerStyle={styles.content}
    >
      {children}
    </Animated.ScrollView>
  );
};

const { palette, border, space } = theme.v2;

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: space.lg,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 420,
    alignSelf: 'center',
    borderRadius: border.radius.md,
    backgroundColor: palette.neutral.white,
  },
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: space.lg },
});
