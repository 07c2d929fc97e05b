/*
 * Draws an animation centered on a full-screen ground. A screen reader meets it as one progress
 * bar that asks the user to wait, since the outer view is `accessible` and so groups its children.
 */
import { memo } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { Entrance } from '@/components/Box';
import { type LottieData, LottieView } from '@/platform/lottie';
import { theme } from '@/theme';
import documentPhoto from '../../../../assets/animations/documentPhoto.json';

/** Fills the screen while a document is uploaded. */
export const LoadingDocument = memo(function LoadingDocument() {
  return (
    <View
      testID="LoadingDocument"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Enviando o documento. Aguarde."
      style={styles.screen}
    >
      <StatusBar barStyle="light-content" backgroundColor={ground} />
      <Entrance animation="bounceIn" style={styles.column}>
        <LottieView source={animation} style={styles.animation} />
      </Entrance>
    </View>
  );
});

const animation: LottieData = documentPhoto;
/**
 * Shared by the status bar and the screen, so that they show as one surface.
 */
const ground = theme.palette.text.secondary;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ground },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  animation: { width: 250, height: 250 },
});
