/*
 * Shows a family's pharmacy statement for one cycle, with arrows to an older or newer one. The
 * data, the texts and the steps between cycles come from useFamilyStatement; the screen decides
 * what to show for each status and when to load again. Opening a purchase sets isInDetail, and the
 * next focus reads and clears it, which keeps the chosen cycle on the way back.
 */
import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { Entrance } from '@/components/Box';
import { GeneralError } from '@/components/GeneralError';
import { Loading } from '@/components/Loading';
import { PullToRefresh } from '@/components/PullToRefresh';
import { AboveList, useInsets } from '@/components/Screen';
import { MonthsBar } from '@/flows/statement';
import { useFocusEffect, useIsFocused } from '@/services/navigation';
import { onChangeMonth, useFamilyStatement } from '@/services/statement';
import { theme } from '@/theme';
import { CycleInformation } from './CycleInformation';
import { FamilyPurchases } from './family/FamilyPurchases';
import { StatementHeader } from './headers/StatementHeader';

/** The old interface's statement of the pharmacy benefit. Shows one cycle at a time. */
export const Extract = () => {
  const family = useFamilyStatement();
  const { status, cycle, cycleTexts, areCyclesRead, reload } = family;
  // A ref, because a change needs no new render and the focus effect must read the latest value.
  const isInDetail = useRef(false);
  const isFocused = useIsFocused();
  const { top } = useInsets();

  // Selects the current cycle again, except on the way back from a purchase.
  useFocusEffect(
    useCallback(() => {
      // 0 selects the current cycle, undefined leaves the selection alone. The flag is cleared
      // right after, so it counts for one return: back from a purchase the cycle stays, and the
      // next focus after that starts at 0 again.
      reload(isInDetail.current ? undefined : 0);
      isInDetail.current = false;
    }, [reload]),
  );

  useEffect(() => {
    // Reports the opening once the cycles are read. A later focus doesn't report it again as long
    // as areCyclesRead stays true.
    if (!areCyclesRead) return;
    onChangeMonth({
      screen: 'Extract',
      trigger: 'page_load',
      message: 'Usuário abriu a tela de extrato',
    });
  }, [areCyclesRead]);

  // Without a cycle there are no months to step through, so the failure takes the whole screen.
  // With one, it appears below the months bar and another month can still be chosen. This return
  // has to stay after the hooks, whose number must not change between renders.
  if (status === 'failed' && !cycle) return <Failure onRetry={reload} />;
  const hasHeader = status !== 'failed';
  // Colours the strip behind the status bar. If the header is missing after a failure, the strip
  // takes the paper colour and the light status bar is left out too.
  const ground = cycleTexts.isClosed ? grey.contrastText : primary.main;
  return (
    <View style={styles.screen}>
      {isFocused && hasHeader && <StatusBar barStyle="light-content" />}
      <View style={{ height: top, backgroundColor: hasHeader ? ground : background.paper }} />
      {hasHeader && (
        <AboveList>
          <Entrance animation="bounceInRight">
            <StatementHeader {...family} />
          </Entrance>
        </AboveList>
      )}
      <Entrance animation="bounceIn">
        <MonthsBar
          currentMonth={cycleTexts.month.toUpperCase()}
          currentYear={cycleTexts.year}
          onBackPress={family.selectOlder}
          onNextPress={family.selectNewer}
          backDisabled={!family.selectOlder}
          nextDisabled={!family.selectNewer}
        />
      </Entrance>
      {status === 'loading' && <Loading centered />}
      {status === 'failed' && <Failure onRetry={reload} />}
      {status === 'ready' && (
        <ScrollView
          contentContainerStyle={styles.list}
          refreshControl={
            <PullToRefresh refreshing={family.isLoading} onRefresh={() => reload()} />
          }
        >
          <View style={styles.card}>
            <CycleInformation {...cycleTexts} />
          </View>
          <FamilyPurchases
            members={family.members}
            isCycleClosed={cycleTexts.isClosed}
            onOpen={() => {
              isInDetail.current = true;
            }}
          />
        </ScrollView>
      )}
    </View>
  );
};

/**
 * Calls onRetry without arguments, so that nothing from the button can reach reload as the number
 * of a cycle.
 */
const Failure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.failure}>
    <GeneralError
      message="Houve um problema para acessar a tela de extrato. Verifique sua conexão com a internet e tente novamente."
      onRetry={() => onRetry()}
    />
  </View>
);

/**
 * Stands below the components that use it. That works because they read it when they render, after
 * the module has loaded.
 */
const { background, grey, primary } = theme.palette;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: background.greyLight },
  failure: { flex: 1, backgroundColor: background.paper },
  list: { gap: 8, paddingVertical: 8 },
  card: { padding: 16, backgroundColor: background.paper },
});
