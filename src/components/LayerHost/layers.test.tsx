import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { Dialog } from '@/components/Dialog';
import { Overlay } from '@/components/Overlay';
import { TheModal } from '@/components/TheModal';
import { ThemeProvider } from '@/theme';
import { LayerHost } from '.';

const Stack = createNativeStackNavigator();

const card = <Text>6371 0000 0231 0100</Text>;

test.each([
  ['overlay', true, () => <Overlay open>{card}</Overlay>],
  ['sheet', true, () => <BottomSheet show>{card}</BottomSheet>],
  ['dialog', true, () => <Dialog isVisible>{card}</Dialog>],
  ['old dialog', true, () => <TheModal open>{card}</TheModal>],
  ['sheet outside of all screens', false, () => <BottomSheet show>{card}</BottomSheet>],
])(
  'an open %s does not cover the screen that says that the session has ended',
  (_, isOfScreen, Opened) => {
    const container = createNavigationContainerRef<Record<string, undefined>>();
    render(
      <NavigationContainer ref={container}>
        <LayerHost>
          <Stack.Navigator>
            <Stack.Screen name="home">{() => isOfScreen && <Opened />}</Stack.Screen>
            <Stack.Screen name="tokenExpired">{() => <Text>Sua sessão expirou</Text>}</Stack.Screen>
          </Stack.Navigator>
          {!isOfScreen && <Opened />}
        </LayerHost>
      </NavigationContainer>,
      { wrapper: ThemeProvider },
    );
    expect(screen.getByText(card.props.children)).toBeTruthy();
    act(() => container.navigate('tokenExpired'));
    expect(screen.getByText('Sua sessão expirou')).toBeTruthy();
    // A modal is a window of its own, also if the screen that has opened it is hidden.
    expect(screen.queryByText(card.props.children, { includeHiddenElements: true })).toBeNull();
  },
);
