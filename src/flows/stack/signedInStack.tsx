import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentType, useEffect } from 'react';
import { PrivateRoute } from '@/flows/route-guard';
import { preloadWhenIdle } from './preloadWhenIdle';
import { ScreenLayout } from './ScreenLayout';
import { stackOptions } from './stackOptions';

type Table<Params extends ParamListBase> = {
  /** The screen of each route. The stack opens with the first one, unless `initial` names another. */
  screens: Record<keyof Params, ComponentType>;
  initial?: keyof Params & string;
  /** Options by route. Screens have no header from the stack unless their options say so. */
  options?: { [Name in keyof Params]?: NativeStackNavigationOptions };
  /** The screens that check whether a person is signed in; by default all. */
  guarded?: readonly (keyof Params)[];
};

/**
 * Creates the navigator of a stack for signed-in people:
 * `export const TokenNavigator = signedInStack<TokenParams>({ screens: { 'token/token': Token } })`.
 * While the first screen is shown, the code of the others is loaded.
 */
export function signedInStack<Params extends ParamListBase>({
  screens,
  initial,
  options,
  guarded,
}: Table<Params>) {
  const Stack = createNativeStackNavigator<ParamListBase>();
  const names = Object.keys(screens);

  // biome-ignore lint/correctness/noComponentHookFactories: it is made once, at a module's top level
  return function SignedInStack() {
    useEffect(() => preloadWhenIdle(Object.values(screens)), []);
    return (
      <Stack.Navigator
        initialRouteName={initial}
        screenOptions={{ ...stackOptions, headerShown: false }}
        screenLayout={({ children, route }) => {
          const screen = <ScreenLayout>{children}</ScreenLayout>;
          const isGuarded = !guarded || guarded.includes(route.name);
          return isGuarded ? <PrivateRoute>{screen}</PrivateRoute> : screen;
        }}
      >
        {names.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screens[name] as ComponentType}
            options={options?.[name]}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
