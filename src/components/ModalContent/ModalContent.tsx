import { memo, type ReactNode, type Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ButtonProps } from '@/components/Button';
import { theme } from '@/theme';
import { ModalButtons } from './ModalButtons';

const { v2 } = theme;

interface ModalContentProps {
  /** "option" puts the title to the left, for a list of choices. */
  type?: 'standard' | 'option';
  /** Shown in the middle above the title. */
  customIcon?: ReactNode;
  title?: string;
  description?: string;
  buttons?: ButtonProps[];
  /** The reference of the title, with which the screen reader's focus can be moved there. */
  focusRef?: Ref<Text>;
}

/** The usual content of a sheet that asks for a confirmation or a choice. */
export const ModalContent = memo(function ModalContent({
  type = 'standard',
  customIcon,
  title,
  description,
  buttons,
  focusRef,
}: ModalContentProps) {
  const { family, size } = v2.font;
  const { neutral } = v2.palette;

  return (
    <View style={styles.container}>
      {customIcon && (
        <View testID="modalContent-containerCustomIcon" style={styles.icon}>
          {customIcon}
        </View>
      )}
      {title && (
        <Text
          ref={focusRef}
          testID="modalContent-title"
          accessibilityRole="header"
          accessibilityLabel={title}
          accessibilityHint={title}
          style={[
            { fontFamily: family.medium },
            type === 'option'
              ? [styles.optionTitle, { color: neutral[950] }]
              : [styles.title, { fontSize: size.title4, color: neutral[900] }],
          ]}
        >
          {title}
        </Text>
      )}
      {description && (
        <Text
          testID="modalContent-description"
          accessibilityLabel={description}
          accessibilityHint={description}
          style={[
            styles.description,
            { fontFamily: family.regular, fontSize: size.body, color: neutral[900] },
          ]}
        >
          {description}
        </Text>
      )}
      {buttons && <ModalButtons buttons={buttons} />}
    </View>
  );
});

const styles = StyleSheet.create({
  container: { width: '100%', paddingHorizontal: 24 },
  icon: { alignItems: 'center', marginTop: 30, marginBottom: 8 },
  title: { lineHeight: 24, textAlign: 'center', marginBottom: 8 },
  optionTitle: { fontSize: 20, lineHeight: 24, textAlign: 'left', marginBottom: 24 },
  description: { lineHeight: 24, textAlign: 'center', marginBottom: 40 },
});
