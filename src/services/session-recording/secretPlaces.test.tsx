/*
 * Opens screens and password sheets that show private data and checks that each one pauses the
 * session recorder. Only the call to `pause` is observed, not when recording continues.
 */
import { waitFor } from '@testing-library/react-native';
import { BottomSheetPasswordValidation } from '@/flows/password-check';
import { CardUnlockConfirm } from '@/modules/home/more-tab/sheets/CardUnlockConfirm';
import { sessionRecorder } from '@/platform/session-recorder';
import type { Entry } from '@/services/navigation';
import { renderSignedIn } from '../../../test/renderSignedIn';

test.each<Entry>([
  { name: 'prescription', params: { screen: 'prescription/index' } },
  { name: 'refund', params: { screen: 'refund/my-refunds' } },
  { name: 'incentive', params: { screen: 'incentive/prescription' } },
  { name: 'incentive', params: { screen: 'incentive/showDocument', params: { uri: '' } } },
])('no recording shows what people hand in: $name, $params.screen', async (place) => {
  // Spying again on a method that is already spied on gives the same mock, so calls from an
  // earlier row would count without `mockClear`.
  const pause = jest.spyOn(sessionRecorder, 'pause').mockClear();
  await renderSignedIn('529.982.247-25', place);
  // The pause comes from an effect that runs when the screen has focus, which may be later than
  // the first render.
  await waitFor(() => expect(pause).toHaveBeenCalled());
});

const nothing = () => undefined;
/**
 * The sheet is open from the start and stays open, as its setter does nothing.
 */
const sheet = { isVisible: true, setIsVisible: nothing };

test.each([
  [
    'new',
    () => (
      <BottomSheetPasswordValidation
        {...sheet}
        title="Meus cartões"
        handleOnPressConfirm={nothing}
        handleOnPressCancel={nothing}
      />
    ),
  ],
  ['old', () => <CardUnlockConfirm {...sheet} handleCardUnlockConfirm={nothing} />],
])(
  'no recording shows the password that a sheet of the %s interface asks for',
  async (_, Sheet) => {
    const pause = jest.spyOn(sessionRecorder, 'pause').mockClear();
    const place = { name: 'home-vorna-benefits/main' } as const;
    await renderSignedIn('529.982.247-25', place, { screen: Sheet });
    await waitFor(() => expect(pause).toHaveBeenCalled());
  },
);
