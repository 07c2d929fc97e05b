/*
 * Wraps the library's tab bar in the app's own safe area and attaches the back key. The library
 * gets zero insets, so it adds no second space at the bottom.
 */
import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { SafeAreaBottom } from '@/components/Screen';
import { theme } from '@/theme';
import { useHomeBackKey } from './useHomeBackKey';

/** The tab bar of the old home. */
export const HomeTabBar = (bar: BottomTabBarProps) => {
  useHomeBackKey(bar.state.index === 0);
  return (
    <SafeAreaBottom minBottom={0} style={{ backgroundColor: theme.palette.background.paper }}>
      <BottomTabBar {...bar} insets={{ top: 0, right: 0, bottom: 0, left: 0 }} />
    </SafeAreaBottom>
  );
};
