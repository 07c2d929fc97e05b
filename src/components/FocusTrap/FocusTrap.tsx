import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useInFront } from '@/components/LayerHost';
import { useLatest } from '@/services/timing';
import { LayerContent } from './LayerContent';
import type { FocusTrapProps } from './types';

const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex]';

/** The open layers. Only the uppermost layer reacts to the keyboard. */
const layers: object[] = [];

/**
 * Keeps the keyboard's focus inside an open layer, and returns the focus when the layer closes. The
 * Escape key calls `onEscape`.
 */
export const FocusTrap = ({
  onEscape,
  label,
  isLeaving = false,
  style,
  children,
}: FocusTrapProps) => {
  const area = useRef<View & HTMLElement>(null);
  const latest = useLatest(onEscape);
  useInFront(!isLeaving);
  // Noted before anything in the layer takes the focus.
  const [opener] = useState(() => document.activeElement);

  useEffect(() => {
    if (area.current) area.current.inert = isLeaving;
  }, [isLeaving]);

  useEffect(() => {
    const element = area.current;
    if (!element) return;
    const layer = {};
    layers.push(layer);
    nameDialogs(element, label);
    // Later, because a modal around this layer first has to remember where the focus was.
    queueMicrotask(() => {
      if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    });

    const onKeyDown = (event: KeyboardEvent) => {
      if (layers.at(-1) !== layer) return;
      if (event.key === 'Escape') latest.current?.();
      if (event.key === 'Tab') keepInside(element, event);
    };
    // With `true` it hears the key before the text field with the focus, which stops the event.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      document.removeEventListener('keydown', onKeyDown, true);
      layers.splice(layers.indexOf(layer), 1);
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [latest, label, opener]);

  return (
    <View ref={area} role="dialog" aria-modal tabIndex={-1} style={[style, noOutline]}>
      <LayerContent isLeaving={isLeaving}>{children}</LayerContent>
    </View>
  );
};

/** Gives the dialogs in and around the layer a name: the label, the title or the first text. */
function nameDialogs(area: HTMLElement, label: string | undefined) {
  const text = area.querySelector('h1') ?? area.querySelector('[dir=auto]');
  const title = label ?? text?.textContent;
  if (!title) return;
  for (const dialog of [area, area.parentElement?.closest('[aria-modal]')]) {
    if (!dialog?.hasAttribute('aria-label')) dialog?.setAttribute('aria-label', title);
  }
}

function keepInside(area: HTMLElement, event: KeyboardEvent) {
  const stops = [...area.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (element) => element.tabIndex >= 0 && element.getClientRects().length,
  );
  const [first] = stops;
  const last = stops.at(-1);
  const current = document.activeElement;
  const leaving = event.shiftKey ? current === first || current === area : current === last;
  if (!leaving && area.contains(current)) return;
  event.preventDefault();
  (event.shiftKey ? last : first)?.focus();
}

const noOutline = { outlineWidth: 0, outlineStyle: 'solid' } as const;
