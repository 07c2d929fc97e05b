import { createContext, type PropsWithChildren, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Portal } from 'react-native-paper';
import { useScreenChanges } from './screenChanges';

/** Call it when a layer opens, and call the function that it gives when the layer closes. */
export const LayerContext = createContext<() => () => void>(() => () => undefined);

/**
 * The place where open layers, such as sheets, are drawn above the app. It is inside the providers and
 * the navigation, so that the layers can use them.
 */
export const LayerHost = ({ children }: PropsWithChildren) => {
  const [open, setOpen] = useState(0);
  useScreenChanges();
  const enter = useCallback(() => {
    setOpen((count) => count + 1);
    return () => setOpen((count) => count - 1);
  }, []);

  return (
    <LayerContext value={enter}>
      <Portal.Host>
        <View aria-hidden={open > 0} style={styles.fill}>
          {children}
        </View>
      </Portal.Host>
    </LayerContext>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
