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
  /** What each route opens; the first is the stack's own, unless `initial` names another one. */
  screens: Record<keyof Params, ComponentType>;
  initial?: keyof Params & string;
  /** Screens draw their own top area; those that have the stack's header say so here. */
  options?: { [Name in keyof Params]?: NativeStackNavigationOptions };
  /** Only these ask whether somebody is signed in; all do, if left out. */
  guarded?: readonly (keyof Params)[];
};

/**
 * The navigator of a stack for signed-in people, made of its table of screens:
 * `export const TokenNavigator = signedInStack<TokenParams>({ screens: { 'token/token': Token } })`.
 * The other screens' code is fetched while the first one is looked at.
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
