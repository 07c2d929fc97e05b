import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Col, Row } from '@/components/Grid';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface SettingLineProps {
  icon: ReactNode;
  label: string;
  description: string;
  /** Shown in place of the arrow. */
  control?: ReactNode;
  /** Called when the row is pressed. Without it only the control can be pressed. */
  onPress?: () => void;
}

/** A row of the settings with an icon, a text, and an arrow or a control. */
export const SettingLine = ({ icon, label, description, control, onPress }: SettingLineProps) => {
  const line = (
    <Row style={styles.row}>
      <Col xs={2} style={styles.middle}>
        {icon}
      </Col>
      <Col xs={8} style={styles.text}>
        <TheText color="textSecondary">{label}</TheText>
        <TheText variant="body2" color="darkgrey">
          {description}
        </TheText>
      </Col>
      <Col xs={2} style={styles.middle}>
        {control ?? <ChevronRight size={24} color={theme.palette.primary.main} />}
      </Col>
    </Row>
  );
  const testID = 'componentProfileSettings';
  // A disabled button around the row would disable its control, too.
  if (!onPress) return <View testID={testID}>{line}</View>;
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {line}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  row: { flexWrap: 'nowrap', alignItems: 'center', minHeight: 64, padding: 8 },
  text: { paddingRight: 8 },
  middle: { alignItems: 'center' },
});
