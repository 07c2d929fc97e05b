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
  /** The last day on which the document can be sent. */
  deadline?: string;
  /** A button, for example to send the document. */
  action?: { label: string; onPress: () => void };
}

/** A document of a purchase, with its state: sent, or needed until a day. */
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
  // Puts the end of the label, not of its touch area, in line with the card's content.
  action: { marginLeft: 'auto', marginRight: -space.md, paddingHorizontal: space.md },
});
