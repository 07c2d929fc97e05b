/*
 * Shows when customer service can be reached, either from the remote settings or from the app's
 * own. Both variants hand their data to the same small block, which puts the hours in large type
 * above the days.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { quelba } from '@/settings';
import { theme } from '@/theme';
import { type Attendance, type Sac, sacAttendance } from './channels';

/** Shows the opening hours of customer service. */
export const OpeningHours = ({ sac }: { sac: Sac }) => (
  <View style={styles.block}>
    <TheText variant="body2" accessibilityLabel="Horário de atendimento." style={styles.quiet}>
      Horário de atendimento
    </TheText>
    {sacAttendance(sac).map((days) => (
      <Hours key={days.description} {...days} />
    ))}
  </View>
);

/** Shows the opening hours of the service that Quelba has for its own people. */
export const OpeningQuelbaHours = () => (
  <View
    accessible
    accessibilityLabel={`Horário de atendimento das ${quelba.attendanceHour} e de ${quelba.attendanceDays}`}
    style={styles.block}
  >
    <TheText variant="body2" style={styles.quiet}>
      Horário de atendimento
    </TheText>
    <Hours hours={quelba.attendanceHour} description={quelba.attendanceDays} />
  </View>
);

/**
 * Gets its values from `sacAttendance` or from the fixed settings. In the remote list the
 * description is also the React key, so week and weekend need different descriptions.
 */
const Hours = ({ hours, description }: Attendance) => (
  <View>
    <TheText variant="h4">{hours}</TheText>
    <TheText variant="body2" style={styles.quiet}>
      {description}
    </TheText>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12, padding: 24 },
  quiet: { color: theme.palette.grey.dark },
});
