/*
 * Draws a tab for each route of the navigator that has a look in tabLooks, and reports presses
 * back to the navigator as its events.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaBottom } from '@/components/Screen';
import { theme } from '@/theme';
import { LeaveQuestion } from './LeaveQuestion';
import { TabItem } from './TabItem';
import { hasTabBar, isTab, tabLooks } from './tabLooks';

const { palette, border } = theme.v2;

/** The tab bar of the home. */
export const HomeTabBar = ({ state, navigation }: BottomTabBarProps) => {
  const open = state.routes[state.index];
  // This also unmounts LeaveQuestion, so in the shop the back key goes back instead of asking
  // about signing out.
  if (open && !hasTabBar(open.name)) return null;

  return (
    <SafeAreaBottom minBottom={0} accessibilityRole="tablist" style={styles.bar}>
      {state.routes.map(({ key, name }) => {
        // Skips routes without a look, and narrows the name so that it can index tabLooks.
        if (!isTab(name)) return null;
        const press = () => {
          const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
          // The event is sent even for the open tab, so its screen can react to it, but only
          // another tab leads to navigation.
          if (key === open?.key || event.defaultPrevented) return;
          navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
        };
        return (
          <TabItem
            key={key}
            {...tabLooks[name]}
            hasFocus={key === open?.key}
            onPress={press}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
          />
        );
      })}
      <LeaveQuestion />
    </SafeAreaBottom>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: border.width.hairline,
    borderTopColor: palette.neutral[200],
    backgroundColor: palette.neutral.white,
  },
});
