/*
 * Logs through the real event functions and reads what reached the simulated device. Each check
 * takes the newest entry of the shared `reports` list, so nothing may be logged between the call
 * and the check.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import * as events from './onboardingEvents';

// The analytics reports use exactly these names, also the misspelt one.
test.each([
  [events.handleDoItLater, 'handleDoItLater'],
  [events.ownerNotFound, 'onwerNotFound'],
  [events.onwerWantCallSac, 'onwerWantCallSac'],
  [events.dependentNotFound, 'dependentNotFound'],
  [events.dependentWantCallSac, 'dependentWantCallSac'],
  [events.onSentInvitePress, 'onSentInvitePress'],
  [events.onDependentPress, 'onDependentPress'],
  [events.handleDependent, 'handleDependent'],
  [events.handleSentInvite, 'handleSentInvite'],
  [events.onDependentFillCompletePress, 'onDependentFillCompletePress'],
  [events.handleCompleteOnboardingTerm, 'handleCompleteOnboardingTerm'],
])('an invitation event has its name', (log, name) => {
  log({ message: 'a' });
  // The match is exact: an event made by `eventNamed` passes on its parameters and gains no
  // `action` of its own.
  expect(simulatedDevice.reports.at(-1)).toEqual({
    kind: 'event',
    name,
    parameters: { message: 'a' },
  });
});

test('putting an invitation off is a click', () => {
  events.onDoItLaterPress();
  // Unlike above, the caller gives no parameters here; the function supplies the action itself.
  expect(simulatedDevice.reports.at(-1)).toMatchObject({
    name: 'onDoItLaterPress',
    parameters: { action: 'click' },
  });
});
