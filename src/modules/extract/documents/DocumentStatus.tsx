import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

export interface DocumentStatusProps {
  title: string;
  sentLabel: string;
  pendingLabel: string;
  isSent: boolean;
  /** The last day to send it, while it is pending. */
  deadline?: string;
  /** What can be done with it now, if anything. */
  action?: { label: string; onPress: () => void };
}

/** A document of a purchase: sent, or pending until a day. */
export const DocumentStatus = ({
  title,
  sentLabel,
  pendingLabel,
  isSent,
  deadline,
  action,
}: DocumentStatusProps) => (
  <View style={styles.document}>
    <View style={styles.heading}>
      <VornaText kind="strong">{title}</VornaText>
      {action && <Button variant="terciary" style={styles.action} {...action} />}
    </View>
    <StatusPill state={isSent ? 'success' : 'warning'}>
      {isSent ? sentLabel : pendingLabel}
    </StatusPill>
    {!isSent && deadline && (
      <VornaText kind="secondary" tone="quiet">
        Data limite para envio: {deadline}
      </VornaText>
    )}
  </View>
);

const { space } = theme.v2;

const styles = StyleSheet.create({
  document: { gap: space.xxs },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.xs,
  },
  // Its label ends where the card's content does.
  action: { marginLeft: 'auto', marginRight: -space.md, paddingHorizontal: space.md },
});
