/*
 * Greets the person by the first name and moves the accessibility focus to the greeting once it is
 * on the screen.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccessibilityFocus } from '@/components/Header';
import { VornaText } from '@/components/VornaText';
import { allFirstLettersUpperCase } from '@/services/text';

/**
 * The default stands in for an undefined name only, so the greeting never contains the word
 * "undefined".
 */
export const HelloBox = ({ firstName = '' }: { firstName?: string }) => {
  const [greeting, focus] = useAccessibilityFocus();
  useEffect(focus, [focus]);
  return (
    <View style={styles.texts}>
      <VornaText ref={greeting} kind="title" numberOfLines={1}>
        {`Olá, ${allFirstLettersUpperCase(firstName)}`}
      </VornaText>
      <VornaText kind="secondary" tone="quiet">
        Bem-vindo a Tavelmira
      </VornaText>
    </View>
  );
};

const styles = StyleSheet.create({ texts: { flex: 1 } });
