import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccessibilityFocus } from '@/components/Header';
import { type TextVariant, TheText } from '@/components/TheText';
import { GetIcon, type GetIconProps } from './GetIcon';

interface MessageBoxProps extends GetIconProps {
  text: string;
  variant?: TextVariant;
}

/**
 * A short message with the icon of its kind. The text is never cut, because its end may be important.
 * The focus of the screen reader moves to it when it appears.
 */
export const MessageBox = ({ text, variant = 'h4', ...icon }: MessageBoxProps) => {
  const [message, focus] = useAccessibilityFocus();
  useEffect(() => focus(), [focus]);
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <GetIcon {...icon} />
      </View>
      <View style={styles.text}>
        <TheText focusRef={message} variant={variant} weight="bold" color="textSecondary">
          {text}
        </TheText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  icon: { flex: 2, alignItems: 'flex-end' },
  text: { flex: 10, paddingLeft: 8 },
});
