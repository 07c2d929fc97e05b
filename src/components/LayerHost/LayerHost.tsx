import { createContext, type PropsWithChildren, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Portal } from 'react-native-paper';

/** Tells the host that a layer opens; what it returns tells that it has closed. */
export const LayerContext = createContext<() => () => void>(() => () => undefined);

/**
 * Holds the sheets that its content opens above itself. Inside the providers and the navigation,
 * so that what a sheet shows can use them.
 */
export const LayerHost = ({ children }: PropsWithChildren) => {
  const [open, setOpen] = useState(0);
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
