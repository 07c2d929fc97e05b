/*
 * Shows three tabs that work on one set of data. Choosing a programme in the first tab stores its
 * id and moves to the products, and the products tab can lead back. The open tab is kept here as
 * an index, which the route, the scenes and the user's own swipes and presses can change.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';
import { useReducedMotion } from '@/components/motion';
import { VornaText } from '@/components/VornaText';
import type { ProgramsTab } from '@/routes/programs';
import { useRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { useDataBenefits } from '../data/useDataBenefits';
import { TabBenefits } from './TabBenefits';
import { TabProducts } from './TabProducts';
import { TabPrograms } from './TabPrograms';

/**
 * The order gives each tab its index: 0, 1 and 2. The keys also select the scene below and are the
 * names that a route can ask for, so they must be changed in all these places together.
 */
const tabs: { key: ProgramsTab; title: string }[] = [
  { key: 'programs', title: 'Programas' },
  { key: 'produts', title: 'Produtos' },
  { key: 'benefits', title: 'Ativos' },
];

/**
 * Gives -1 for a missing or unknown name, so callers with a name from outside must check the
 * result.
 */
const indexOf = (tab: ProgramsTab | undefined) => tabs.findIndex(({ key }) => key === tab);

interface AllTabsBenefitsProps {
  /** Opens the registration. */
  setIsVisible: (isVisible: boolean) => void;
}

/** The tabs with the programmes, the products of the chosen programme, and the active benefits. */
export const AllTabsBenefits = ({ setIsVisible }: AllTabsBenefitsProps) => {
  const { width } = useWindowDimensions();
  const isReduced = useReducedMotion();
  // Called once for all tabs, so that the id set by the first tab and the products shown by the
  // second belong to the same state.
  const benefits = useDataBenefits();
  const [index, setIndex] = useInitialTab();
  // Tells the products tab how it was reached: undefined at first, 'programs' after a programme
  // was chosen, and empty after the way back. Swiping or pressing a tab leaves it unchanged.
  const [sourceTab, setSourceTab] = useState<ProgramsTab | ''>();
  const jumpTo = (tab: ProgramsTab) => setIndex(indexOf(tab));

  // Built again at each render, so the scenes get the current data and callbacks.
  const scenes = {
    programs: (
      <TabPrograms
        data={benefits.data?.WsAcesso_getAllPrograms}
        loading={benefits.loading}
        error={benefits.errorBenefits}
        onReload={benefits.refetchBenefits}
        selectedProgram={benefits.setIdProgram}
        onPress={() => {
          setSourceTab('programs');
          jumpTo('produts');
        }}
      />
    ),
    produts: (
      <TabProducts
        data={benefits.filteredProducts}
        loading={benefits.loadingBenefits}
        error={benefits.errorBenefits}
        onReload={benefits.refetchBenefits}
        sourceTab={sourceTab}
        setIsVisible={setIsVisible}
        onPress={() => {
          setSourceTab('');
          jumpTo('programs');
        }}
      />
    ),
    benefits: (
      <TabBenefits
        data={benefits.benefictsProducts}
        loading={benefits.loadingBenefits}
        error={benefits.errorBenefits}
        onReload={benefits.refetchBenefits}
      />
    ),
  };

  // The indicator is narrower than a tab: at a window width of 375 it is 75 wide, while a tab has
  // about a third of the width. The automatic margins in its style centre it. With reduced motion,
  // the change of tabs isn't animated.
  return (
    <TabView
      navigationState={{ index, routes: tabs }}
      onIndexChange={setIndex}
      initialLayout={{ width }}
      animationEnabled={!isReduced}
      style={styles.tabs}
      commonOptions={{ label: TabLabel }}
      renderTabBar={(bar) => (
        <TabBar
          {...bar}
          pressColor="transparent"
          pressOpacity={1}
          style={styles.bar}
          indicatorStyle={[styles.indicator, { width: width / 5 }]}
        />
      )}
      renderScene={({ route }) => scenes[route.key]}
    />
  );
};

/** Opens the tab that the route names. A name that is not a tab changes nothing. */
function useInitialTab() {
  // The parameters can be missing, and then there is no name.
  const initialTab = useRoute<'programs/index'>().params?.initialTab;
  // Counts for the first render only. 'benefits' starts at 2, and a missing or unknown name gives
  // -1, which `Math.max` turns into the first tab.
  const [index, setIndex] = useState(() => Math.max(0, indexOf(initialTab)));
  // Needed when the route gets another name while the screen is already mounted. It depends on the
  // name alone, so it doesn't undo the user's own change of tab. For the same reason, the same
  // name given again doesn't move the tabs.
  useEffect(() => {
    if (indexOf(initialTab) >= 0) setIndex(indexOf(initialTab));
  }, [initialTab]);
  // `as const` makes this a pair. Otherwise both items would have the type of an index or a
  // setter.
  return [index, setIndex] as const;
}

/**
 * Receives its text and focus from the tab view. Only the label without focus gets the extra
 * padding.
 */
const TabLabel = ({ labelText, focused }: { labelText?: string; focused: boolean }) => (
  // The tab bar draws the bold label over the normal one, so the normal one needs room for bold letters.
  <VornaText
    centred
    // Each name has a third of the width, and larger ones would cover each other.
    maxFontSizeMultiplier={1.2}
    kind={focused ? 'strong' : 'body'}
    tone={focused ? 'link' : 'hint'}
    style={!focused && styles.label}
  >
    {labelText}
  </VornaText>
);

const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  tabs: { flex: 1, marginHorizontal: space.sm },
  bar: {
    backgroundColor: palette.neutral.white,
    elevation: 0,
    shadowOpacity: 0,
    boxShadow: 'none',
  },
  label: { paddingHorizontal: space.xs },
  indicator: {
    height: 2,
    marginHorizontal: 'auto',
    borderRadius: 1,
    backgroundColor: palette.primaryVorna.key,
  },
});
