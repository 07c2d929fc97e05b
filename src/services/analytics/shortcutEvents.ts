/*
 * Reports presses on shortcuts and cards as click events through `logEvent`. Only the general
 * shortcut event takes an argument, the route that the press leads to.
 */
import type { RootRoute } from '@/routes';
import { logEvent } from './log';

// The shortcuts of both interfaces use these events.

export const onShortcutPress = ({ goTo }: { goTo: RootRoute }) =>
  logEvent('onShortcutPress', { action: 'click', goTo });

export const onMedicationCardPress = () => logEvent('onMedicationCardPress', { action: 'click' });

export const onAuthorizedNewCardPress = () =>
  logEvent('onAuthorizedNewCardPress', { action: 'click' });

/**
 * The target is a fixed text under `clickTo`, not a route under `goTo`.
 */
export const onExtractTextInCardPress = () =>
  logEvent('onExtractTextInCardPress', { action: 'click', clickTo: 'shortcut_extract' });
