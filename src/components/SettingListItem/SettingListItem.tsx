/*
 * Draws a pressable row with optional content at the left, a label and a description in the
 * middle, and an arrow or the caller's content at the right. It is memoised, so it skips a render
 * if its props are the same; elements or functions created anew by the parent make it render
 * again.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { memo, type ReactNode } from 'react';
import { Pressable, type PressableProps, Text, View } from 'react-native';
import { theme } from '@/theme';
import { styles } from './styles';

/**
 * `children` and `style` are left out because the row sets both itself.
 */
interface SettingListItemProps extends Omit<PressableProps, 'children' | 'style'> {
  /**
   * Missing content leaves out its wrapper too. At the right, `null` still gives the arrow, while
   * `false` leaves that side empty.
   */
  leftContent?: ReactNode;
  /** Shown in place of the arrow. */
  rightContent?: ReactNode;
  /**
   * An empty label or description gives `null`, not the empty string, because React Native allows
   * strings only inside a `Text`.
   */
  label?: string;
  description?: string;
  showBorderBottom?: boolean;
  customPaddingVertical?: number;
  customPaddingHorizontal?: number;
  /**
   * Seen only while the row isn't pressed.
   */
  customBgColor?: string;
}

/** A settings or menu row of the new interface. */
export const SettingListItem = memo(function SettingListItem({
  leftContent,
  rightContent,
  label,
  description,
  showBorderBottom = true,
  customPaddingVertical = 24,
  customPaddingHorizontal = 24,
  customBgColor = 'transparent',
  ...touchable
}: SettingListItemProps) {
  const { neutral } = theme.v2.palette;
  // Called on each render, because the border and the paddings come from props.
  const sheet = styles(theme, showBorderBottom, customPaddingVertical, customPaddingHorizontal);

  // Without `onPress` the row has no button role and is skipped by the Tab key. The caller's props
  // are spread after these defaults and can replace them, but before `style`, which keeps the
  // pressed colour working.
  return (
    <Pressable
      testID="setting-list-item-button"
      accessibilityRole={touchable.onPress ? 'button' : undefined}
      tabIndex={touchable.onPress ? 0 : -1}
      {...touchable}
      style={({ pressed }) => [
        sheet.container,
        { backgroundColor: pressed ? neutral[50] : customBgColor },
      ]}
    >
      {leftContent && <View style={sheet.leftContent}>{leftContent}</View>}
      <View style={sheet.mainContent}>
        {label ? (
          <Text testID="setting-list-item-label" accessibilityLabel={label} style={sheet.title}>
            {label}
          </Text>
        ) : null}
        {description ? (
          <Text
            testID="setting-list-item-description"
            accessibilityLabel={description}
            style={sheet.description}
          >
            {description}
          </Text>
        ) : null}
      </View>
      <View style={sheet.rightContent}>
        {rightContent ?? (
          <View testID="setting-list-item-icon" accessibilityLabel="Ícone de seta">
            <ArrowRight size={16} color={neutral[700]} />
          </View>
        )}
      </View>
    </Pressable>
  );
});
