/*
 * Decides which of three views the search screen shows and feeds them from one product search.
 * Typed text of at least three letters leads to suggestions, while a chosen name or a code from
 * the route goes through `start`, which switches to the results. The opened product works on the
 * search's own list and its `change`, so a heart that is tapped in the details also changes in the
 * list. The two sheets have their own visibility state, apart from the view.
 */
import { useEffect, useRef, useState } from 'react';
import type { Typing } from '@/components/DebounceSearchInput';
import { useRoute } from '@/services/navigation';
import { handleBottomSheetInteraction } from '../events';
import { useOpenedProduct } from './useOpenedProduct';
import { type Term, useProductSearch } from './useProductSearch';

const MIN_LETTERS = 3;

/** The state and functions of the search screen, for both interfaces. */
export function useMedicationSearch() {
  const { params } = useRoute<'medications/search' | 'medications/search-vorna'>();
  const search = useProductSearch();
  const product = useOpenedProduct(search.products, search.change);
  const [view, setView] = useState<'recent' | 'suggestions' | 'results'>('recent');
  const [typed, setTyped] = useState('');
  const [showsCameraSheet, setShowsCameraSheet] = useState(false);
  const [showsPreferredList, setShowsPreferredList] = useState(false);
  const typing = useRef<Typing>(null);

  const start = (term: Term) => {
    // Text that still waits for its typing pause must not be reported after this point, because
    // `searchTerm` would switch the view from the results back to the suggestions.
    typing.current?.cancel();
    setView('results');
    search.start(term);
  };

  // Each visit has a new `params` object, also if the code is the same as before.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new visit may start a search for its code
  useEffect(() => {
    if (params?.term) start({ kind: 'code', text: params.term });
    const isAllowed = params?.hasCameraPermission;
    // Only an explicit `false` shows the sheet. A visit without the flag hides it and logs
    // nothing.
    setShowsCameraSheet(isAllowed === false);
    if (isAllowed === undefined) return;
    handleBottomSheetInteraction({
      screen: 'Search',
      trigger: 'load',
      action: 'open_bottomsheet',
      message: 'Abrindo BottomSheet de Permissão',
      permission: isAllowed,
    });
  }, [params]);

  return {
    ...search,
    view,
    /** Whether to show the recent searches. They stay until the chosen name's first answer arrives. */
    showsRecent:
      view === 'recent' ||
      (view === 'results' && search.isLoading && !search.products && search.term?.kind === 'name'),
    typed,
    product,

    field: {
      typing,
      searchTerm(text: string) {
        // Short text closes only the suggestions: with 'ab', a list of results stays on the
        // screen, and `typed` keeps its last value.
        if (text.length < MIN_LETTERS) {
          return setView((last) => (last === 'suggestions' ? 'recent' : last));
        }
        setTyped(text);
        setView('suggestions');
      },
      // The found products stay in `search`, so choosing the same name again shows them without a
      // new request, unless that search failed.
      onClean: () => setView('recent'),
    },
    chooseName: (text: string) => start({ kind: 'name', text }),

    cameraSheet: {
      show: showsCameraSheet,
      close() {
        handleBottomSheetInteraction({
          screen: 'Search',
          trigger: 'handlerCloseCameraBottomSheet',
          message: 'Usuário fechou o BottomSheet de permissionamento',
        });
        setShowsCameraSheet(false);
      },
    },
    preferredList: {
      show: showsPreferredList,
      open() {
        handleBottomSheetInteraction({
          screen: 'Search',
          trigger: 'click',
          action: 'open_bottomsheet',
          message: 'Abrindo BottomSheet de List Tavelmira',
          show: true,
        });
        setShowsPreferredList(true);
      },
      close: () => setShowsPreferredList(false),
    },
  };
}
