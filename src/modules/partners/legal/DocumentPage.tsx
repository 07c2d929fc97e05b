/*
 * Puts the sections of a legal text below each other on one scrolling page. The fragments from
 * inPlace add no view, so the gap of 8 in the content style falls between whole sections, not
 * between their blocks.
 */
import { StyleSheet } from 'react-native';
import { Page } from '@/components/Page';
import type { Section } from './document';
import { inPlace } from './inPlace';
import { SectionView } from './SectionView';

/** Shows a whole legal text. */
export const DocumentPage = ({ sections }: { sections: readonly Section[] }) => {
  return (
    <Page
      headerScrolls
      bounces={false}
      header={{
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
      }}
      contentStyle={styles.content}
    >
      {inPlace(sections, (section) => (
        <SectionView section={section} />
      ))}
    </Page>
  );
};

const styles = StyleSheet.create({
  content: { gap: 8, paddingVertical: 32, paddingHorizontal: 24 },
});
