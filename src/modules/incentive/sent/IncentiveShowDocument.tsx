/*
 * Draws the picture whose address comes with the route, on a page that doesn't scroll, and pauses
 * the session recording. The visible title is emptied, but the accessibility texts of the shared
 * header stay.
 */
import { StyleSheet, View } from 'react-native';
import { Page } from '@/components/Page';
import { ShowPicture } from '@/components/ShowPicture';
import { useRoute } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { theme } from '@/theme';
import { requestHeader } from '../request/header';

/** Shows a document of a request on a black background. */
export const IncentiveShowDocument = () => {
  const { uri } = useRoute<'incentive/showDocument'>().params ?? {};
  usePausedRecording();
  return (
    <Page header={{ ...requestHeader, title: '' }} scrolls={false} contentStyle={styles.ground}>
      <View style={styles.picture}>
        <ShowPicture uri={uri} showPictureFromUrl isOnDark isAboveBar />
      </View>
    </Page>
  );
};

/**
 * The picture's height is a share of the page, so it depends on a parent of known height.
 */
const styles = StyleSheet.create({
  ground: { justifyContent: 'center', backgroundColor: theme.v2.palette.neutral.black },
  picture: { width: '100%', height: '59%' },
});
