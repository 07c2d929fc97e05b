/*
 * Tells how far the upload of one picture has come: an animation while it is on its way, otherwise
 * a coloured badge. The empty status is excluded by type, so the caller has to decide what to show
 * when nothing is being sent.
 */
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { LottieView } from '@/platform/lottie';
import { theme } from '@/theme';
import uploadProgress from '../../../../assets/animations/uploadProgress.json';
import type { StatusUpload } from './uploadStatus';

/** Shows the progress of sending a picture. */
export const UploadDetails = ({ status }: { status: Exclude<StatusUpload, ''> }) =>
  status === 'UPLOADING' ? (
    <View>
      <VornaText kind="secondary">Enviando...</VornaText>
      <LottieView source={uploadProgress} style={styles.animation} />
    </View>
  ) : (
    <BadgeInfo {...badges[status]} />
  );

/**
 * Grows with its label, but keeps a minimum size so that short labels such as 'FALHA' get a badge
 * of similar width.
 */
const BadgeInfo = ({ label, color }: { label: string; color: string }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <VornaText kind="caption" tone="inverse" centred>
      {label}
    </VornaText>
  </View>
);

/**
 * This is the theme's general palette. The shade for AWAITING comes from the one under v2 instead.
 */
const { palette } = theme;

/**
 * Needs a key for each status except the empty one and UPLOADING, which is handled before the
 * lookup.
 */
const badges = {
  // The white text would be hard to read on a lighter shade.
  AWAITING: { label: 'AGUARDANDO', color: theme.v2.palette.supportWarning[600] },
  DONE: { label: 'ENVIADO', color: palette.primary.main },
  FAIL: { label: 'FALHA', color: palette.error.dark },
} as const;

const styles = StyleSheet.create({
  animation: { width: 100, height: 100 },
  badge: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minWidth: 92,
    minHeight: 25,
    paddingHorizontal: 8,
    borderRadius: 50,
  },
});
