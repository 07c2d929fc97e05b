/*
 * Lays out the top of the home: the greeting, the eye and the bell in one row, and the survey
 * button below. It holds no state of its own. The name, the visibility of the amounts and the
 * unread notifications come in as props, and a press on the eye only calls back to the parent.
 */
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { Pressable, StyleSheet } from 'react-native';
import { Col, Row } from '@/components/Grid';
import { NetPromoterScoreCardButton } from '@/modules/net-promoter-score';
import type { NotificationItem } from '@/services/notifications';
import { theme } from '@/theme';
import { HelloBox } from './HelloBox';
import { NotificationButton } from './NotificationButton';

interface HeaderElementProps {
  firstName?: string;
  loading: boolean;
  /**
   * Only the length is used here, as the number on the bell.
   */
  userUnreadNotifications: readonly NotificationItem[];
  /** Whether the amounts are visible. */
  showBalance: boolean;
  /**
   * Gets no new value. The owner of `showBalance` has to flip it.
   */
  handleSetShowBalance: () => void;
}

/** The greeting, the eye that hides the amounts, the bell, and the invitation to a survey. */
export const HeaderElement = ({
  firstName,
  loading,
  userUnreadNotifications,
  showBalance,
  handleSetShowBalance,
}: HeaderElementProps) => {
  // The icon shows what a press will do, not the present state: with visible amounts it is the
  // crossed-out eye, matching the label "Ocultar saldos".
  const Icon = showBalance ? EyeOff : Eye;
  return (
    <>
      <Row style={styles.row}>
        <Col xs={9} justify="center">
          <HelloBox firstName={firstName} isLoading={loading} />
        </Col>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={showBalance ? 'Ocultar saldos' : 'Mostrar saldos'}
          hitSlop={8}
          onPress={handleSetShowBalance}
          style={({ pressed }) => [styles.eye, pressed && styles.pressed]}
        >
          <Icon size={22} color={theme.palette.grey.dark} />
        </Pressable>
        <NotificationButton value={userUnreadNotifications.length} />
      </Row>
      <NetPromoterScoreCardButton />
    </>
  );
};

/**
 * The row must not wrap, or the eye and the bell could slip below the greeting.
 */
const styles = StyleSheet.create({
  row: { flexWrap: 'nowrap', alignItems: 'center', paddingTop: 24, paddingHorizontal: 16 },
  eye: { flex: 1, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
