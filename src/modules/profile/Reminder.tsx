/*
 * Renders one fixed line of text and takes no props.
 */
import { Screen } from '@/components/Screen';
import { TheText } from '@/components/TheText';

export const Reminder = () => (
  <Screen>
    <TheText>Reminder Screen(it will be a module)</TheText>
  </Screen>
);
