import { memo, type ReactNode } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';
import { Box } from '@/components/Box';
import { getScreenHeight } from './dimensions';

interface ScreenProps {
  children?: ReactNode;
  statusBarColor?: string;
  statusBarStyle?: StatusBarStyle;
  /** The status bar is drawn over the content. */
  statusBarTranslucent?: boolean;
  /** Leaves out the padding of the content area. */
  fullScreen?: boolean;
  bgcolor?: string;
}

const screenHeight = getScreenHeight();

/** Sets the status bar and gives the screen its content area. */
export const Screen = memo(function Screen({
  children,
  statusBarColor = '#FFFFFF',
  statusBarStyle = 'dark-content',
  statusBarTranslucent = false,
  fullScreen = false,
  bgcolor,
}: ScreenProps) {
  const padding = fullScreen ? undefined : 2;
  return (
    <>
      <StatusBar
        barStyle={statusBarStyle}
        translucent={statusBarTranslucent}
        backgroundColor={statusBarColor}
      />
      <Box
        display="flex"
        alignItems="stretch"
        bgcolor={bgcolor}
        height={statusBarTranslucent ? screenHeight : undefined}
        px={padding}
        pb={padding}
      >
        {children}
      </Box>
    </>
  );
});
