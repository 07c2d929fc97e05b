/*
 * Shows a legal text under a header, from one of two sources picked by the route's parameters.
 * With a `uri` it loads that web page, scrolls to the requested part and logs an event; without
 * one it builds an HTML page around a notice. A flag read from storage chooses between the facial
 * and the standard notices, so the notice can change shortly after the first render.
 */
import { useEffect, useState } from 'react';
import { ScreenHeader } from '@/components/Header';
import { PageView } from '@/components/PageView';
import { SafeArea, Screen } from '@/components/Screen';
import { logEvent } from '@/services/analytics';
import { useRoute } from '@/services/navigation';
import { getItem } from '@/services/storage';
import { theme } from '@/theme';
import { partIndex, scrollToPart } from './hostedPage';
import { noticePage, standardTerms, terms } from './notices';

/** Shows a legal document: a web page or one of our notices. */
export const TermsVornaViewScreen = () => {
  const { type, uri, part, title } = useRoute<'terms-vorna/view'>().params ?? {};
  const isFacial = useFacialTerms(type);
  const partShown = partIndex(part);
  const name = titleOf(type, title);

  // Only web pages are logged, again whenever the address or the part changes.
  useEffect(() => {
    if (uri) logEvent('clique_card_programa', { tipo_documento: documentOf(partShown) });
  }, [uri, partShown]);

  const { usage, privacy } = isFacial ? terms : standardTerms;
  // A missing or unknown type gets the privacy notice.
  const { content } = type === 'use' ? usage : privacy;

  return (
    <Screen
      fullScreen
      bgcolor={theme.v2.palette.neutral.white}
      statusBarTranslucent
      statusBarColor="transparent"
    >
      <SafeArea>
        <ScreenHeader
          title={name}
          titleAccessibilityHint="Tela de Termos"
          backButtonAccessibilityHint="Botão de voltar para tela anterior."
        />
        {uri ? (
          <PageView
            source={{ uri }}
            accessibilityLabel={name}
            stayOnPage
            scriptAfterLoad={partShown === undefined ? undefined : scrollToPart(partShown)}
          />
        ) : (
          <PageView
            key={content}
            source={{ html: noticePage(content) }}
            accessibilityLabel={name}
          />
        )}
      </SafeArea>
    </Screen>
  );
};

/** Whether the documents about facial recognition are the right ones for the signed-in person. */
function useFacialTerms(type: string | undefined) {
  // False until storage answers, so the standard notices come first. The `key` on the notice's
  // page then mounts a new one if the content differs.
  const [isFacial, setIsFacial] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another document asks again.
  useEffect(() => {
    // Only the exact text 'true' counts. If reading fails, the flag keeps its value.
    getItem('facial_terms').then(
      (stored) => setIsFacial(stored === 'true'),
      () => undefined,
    );
  }, [type]);
  return isFacial;
}

function titleOf(type: string | undefined, title = '') {
  if (type === 'use') return 'Termos de uso';
  return type === 'termsProgram' ? title : 'Política de Privacidade';
}

/**
 * Part 2 gives 'termos' and 3 gives 'aviso'; 0, 1 and a missing part give 'regulamento'.
 */
function documentOf(part: number | undefined) {
  if (part === 2) return 'termos';
  return part === 3 ? 'aviso' : 'regulamento';
}
