/*
 * Draws a connection error with a retry in the middle of an otherwise blank screen, and a way back
 * if there is an earlier screen. It loads nothing itself: `onRetry` leaves that to the caller.
 */
import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { FailedBlock } from '@/components/Notice';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { theme } from '@/theme';

/** Shown in place of a screen whose code could not be loaded. */
export const MissingScreen = ({ onRetry }: { onRetry: () => void }) => {
  // Taken from the context, because `useNavigation` throws where it finds no navigation; here that
  // only leaves out the button.
  const navigation = use(NavigationContext);
  return (
    <View style={styles.screen}>
      <FailedBlock onRetry={onRetry}>{CONNECTION_ERROR}</FailedBlock>
      {navigation?.canGoBack() && (
        <Button variant="terciary" label="Voltar" onPress={() => navigation.goBack()} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.v2.palette.neutral.white,
  },
});
