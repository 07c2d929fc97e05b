/*
 * Draws the history of a request as a column of entries joined by a line. The record's entries are
 * copied without the empty ones and turned round. Each entry takes its title and time from itself,
 * but its icon and colours from the request's current status, so the whole column has one look.
 * The request's description is split into reasons and shown under the first entry, provided that
 * the current status has a colour for reasons.
 */
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import type { AccountStatement } from '@/records/wallet';
import { readDate } from '@/services/dates';
import { theme } from '@/theme';
import {
  historicTitle,
  returnBadgeColor,
  returnBadgeTexColor,
  returnCorrectIcon,
} from './statuses';

/** The history of a request's statuses, the newest first. The newest also shows its reasons. */
export const Timeline = ({ historic, incentiveStatus, description }: AccountStatement) => {
  // The colour also decides whether the reasons appear at all. An approved request has none, so
  // its description stays hidden, while a partially approved or rejected one shows it.
  const reasonColor = returnBadgeTexColor(incentiveStatus, true);
  // `reverse` changes the array it is called on. `flatMap` makes a new array first, so the record
  // in the route's parameters keeps its order. Without that copy the order would flip with each
  // render. It also drops null entries, and a missing history gives an empty list.
  const entries = historic?.flatMap((entry) => entry ?? []).reverse() ?? [];
  // A full stop followed by a space separates two reasons: "Falta a data. Falta o carimbo" becomes
  // two bulleted lines, and a full stop at the very end adds no empty bullet. If a time can't be
  // read, its line stays but holds only a space.
  return (
    <View style={styles.timeline}>
      {entries.map(({ status, createdAt }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and a status can occur twice
        <View key={position} style={styles.entry}>
          <View style={styles.track}>
            <View style={[styles.icon, { backgroundColor: returnBadgeColor(incentiveStatus) }]}>
              {returnCorrectIcon(incentiveStatus)}
            </View>
            {position < entries.length - 1 && <View style={styles.line} />}
          </View>
          <View style={styles.texts}>
            <VornaText kind="action">{historicTitle(status, incentiveStatus)}</VornaText>
            <VornaText kind="secondary" tone="quiet">
              {` ${readDate(createdAt)?.format('DD/MM/YYYY - HH:mm') ?? ''}`}
            </VornaText>
            {position === 0 && description && reasonColor && (
              <VornaText kind="secondary" style={{ color: reasonColor }}>
                {reasonsIn(description)}
              </VornaText>
            )}
          </View>
        </View>
      ))}
    </View>
  );
};

/** Puts each reason on a line of its own. */
const reasonsIn = (description: string) => `\t • ${description.replaceAll('. ', '.\n\t • ')}`;

const { palette, space, border } = theme.v2;

/**
 * The texts are at least 64 high and the icon is 40, so even a short entry leaves 24 for the
 * connecting line and its margins. The line grows with longer texts and so reaches towards the
 * next icon.
 */
const styles = StyleSheet.create({
  timeline: { flexGrow: 1, padding: space.lg, backgroundColor: palette.neutral.white },
  entry: { flexDirection: 'row', gap: space.md },
  track: { alignItems: 'center' },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.sm,
  },
  line: {
    flexGrow: 1,
    width: border.width.thin,
    marginVertical: space.xxs,
    backgroundColor: palette.neutral[200],
  },
  texts: { flex: 1, gap: 2, minHeight: 64, paddingBottom: space.lg },
});
