/*
 * Draws a gallery of components: a list of sections, or one section with a back button. The hash
 * in the address decides which is shown: a press writes the hash, the browser's `hashchange` event
 * updates the state, and the pages render again. The browser's own back and forward buttons take
 * the same path. The providers for theme, safe area, snack bars and layers stand around the pages,
 * so the sections are drawn inside them.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Header } from '@/components/Header';
import { LayerHost } from '@/components/LayerHost';
import { SafeArea, Screen } from '@/components/Screen';
import { SnackBarProvider } from '@/components/SnackBar';
import { ThemeProvider, theme } from '@/theme';
import { sections } from './sections';

/** Shows all components in their states, at the browser's address /gallery. `#Name` opens a section. */
export const Gallery = () => (
  <ThemeProvider>
    <SafeAreaProvider>
      <SnackBarProvider>
        <LayerHost>
          <Pages />
        </LayerHost>
      </SnackBarProvider>
    </SafeAreaProvider>
  </ThemeProvider>
);

const Pages = () => {
  const [name, open] = useAddressHash();
  // An empty or unknown name finds nothing, and then the list appears with its general title and
  // no back button.
  const section = sections.find((candidate) => candidate.name === name);
  // The `key` on the scroll view makes a new one for each name, so a section starts at its top and
  // not at the list's scroll position.
  return (
    <Screen fullScreen bgcolor={palette.neutral.white}>
      <SafeArea>
        <Header
          title={section?.title ?? 'Componentes'}
          showLeftButton={Boolean(section)}
          onPressBack={() => open('')}
        />
        <ScrollView key={name} contentContainerStyle={section ? styles.section : undefined}>
          {section ? (
            <section.Section />
          ) : (
            sections.map((entry) => (
              <Pressable
                key={entry.name}
                accessibilityRole="button"
                onPress={() => open(entry.name)}
                style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              >
                <Text style={styles.title}>{entry.title}</Text>
                <ChevronRight size={20} color={palette.neutral[600]} />
              </Pressable>
            ))
          )}
        </ScrollView>
      </SafeArea>
    </Screen>
  );
};

/** Keeps the open section in the browser's address, so that a reload opens it again. */
function useAddressHash(): [string, (name: string) => void] {
  // Drops the '#' and decodes the rest: '#Buttons' gives 'Buttons', and an address without a hash
  // gives an empty name.
  const read = () => decodeURIComponent(window.location.hash.slice(1));
  const [name, setName] = useState(read);
  // Without a dependency list this subscribes anew after each render. The cleanup first removes
  // the former listener, so one is attached at a time.
  useEffect(() => {
    const follow = () => setName(read());
    window.addEventListener('hashchange', follow);
    return () => window.removeEventListener('hashchange', follow);
  });
  return [
    name,
    (next) => {
      // Sets no state itself: the `hashchange` event that follows makes `follow` read the new
      // name.
      window.location.hash = next;
    },
  ];
}

/**
 * `Pages` stands above this line but reads the palette only when it renders, after the module has
 * loaded.
 */
const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  section: { padding: 16, paddingBottom: 48, gap: 24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.neutral[100],
  },
  pressed: { backgroundColor: palette.neutral[50] },
  title: {
    flexShrink: 1,
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 24,
    color: palette.neutral[900],
  },
});
