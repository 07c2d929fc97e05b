/*
 * Checks how the heights of buttons, a tab bar and a sheet combine into the one height that
 * `usePinnedHeight` reports. Layout events are sent by hand, because the test renderer computes no
 * layout and the views register only once they have a height.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { usePinned, usePinnedHeight } from './pinnedHeight';
import { SafeAreaBottom } from './SafeArea';

const Pinned = () => <Text testID="pinned">{usePinnedHeight()}</Text>;
const Sheet = () => <Text testID="sheet" onLayout={usePinned({ isSheet: true })} />;

const Page = () => (
  <>
    <SafeAreaBottom testID="button">
      <Text>Tentar</Text>
    </SafeAreaBottom>
    <Sheet />
  </>
);

const Tab = createBottomTabNavigator();

/**
 * Only the height is filled in, since `usePinned` reads nothing else from the event.
 */
const lay = (testID: string, height: number) =>
  fireEvent(screen.getByTestId(testID), 'layout', { nativeEvent: { layout: { height } } });

test('buttons stand above the tab bar, and a sheet covers both', () => {
  render(
    <NavigationContainer>
      <Tab.Navigator
        tabBar={() => (
          <SafeAreaBottom testID="bar">
            <Text>Início</Text>
          </SafeAreaBottom>
        )}
      >
        <Tab.Screen name="home" component={Page} />
      </Tab.Navigator>
      <Pinned />
    </NavigationContainer>,
  );
  // The bar and the button belong to different navigation contexts, so their heights are added: 70
  // + 60 = 130.
  lay('bar', 70);
  lay('button', 60);
  expect(screen.getByTestId('pinned')).toHaveTextContent('130');
  // A sheet of 100 is lower than the 130 below it and changes nothing. At 300 it is the higher one
  // and counts alone, not as 430.
  lay('sheet', 100);
  expect(screen.getByTestId('pinned')).toHaveTextContent('130');
  lay('sheet', 300);
  expect(screen.getByTestId('pinned')).toHaveTextContent('300');
});
