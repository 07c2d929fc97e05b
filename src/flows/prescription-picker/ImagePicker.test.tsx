/*
 * Presses the buttons of the real picker with the platform's file, photo and permission calls
 * replaced by mocks. show renders the picker inside its providers and returns the onPicture mock.
 * Most checks compare the whole list of its calls, which proves the answer and also that it came
 * exactly once.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { PaperProvider } from 'react-native-paper';
import { SnackBarProvider } from '@/components/SnackBar';
import { documentPicker } from '@/platform/document-picker';
import { permissions } from '@/platform/permissions';
import { PicturePickerError, picturePicker } from '@/platform/picture-picker';
import { simulatedDevice } from '@/platform/simulated-device';
import { FocusControlProvider } from '@/services/focus-control';
import { ImagePicker } from './ImagePicker';

/**
 * A null size stands for a file whose size the phone doesn't tell.
 */
const pdf = (size: number | null) => ({ uri: 'file:///a.pdf', name: 'a.pdf', size });
const TOO_LARGE = 'Arquivo muito grande. Limite: 5MB';

afterEach(() => jest.restoreAllMocks());

function show() {
  const onPicture = jest.fn();
  render(
    <PaperProvider>
      <SnackBarProvider>
        <FocusControlProvider>
          <ImagePicker onPicture={onPicture} />
        </FocusControlProvider>
      </SnackBarProvider>
    </PaperProvider>,
  );
  return onPicture;
}

// The limit itself is still allowed: 5,000,000 bytes pass and 5,000,001 don't. An unknown size
// passes too, since there is nothing to compare.
test.each([
  ['at the limit', pdf(5_000_000), 'file:///a.pdf'],
  ['of unknown size', pdf(null), 'file:///a.pdf'],
  ['one byte too large', pdf(5_000_001), null],
  ['that was not picked', null, null],
])('a PDF %s', async (_, file, answer) => {
  jest.spyOn(documentPicker, 'pick').mockResolvedValue(file);
  const onPicture = show();
  fireEvent.press(screen.getByRole('button', { name: 'Arquivo PDF' }));
  await waitFor(() => expect(onPicture.mock.calls).toEqual([[answer]]));
  // The warning belongs to the size alone. A pick that gave no file also answers null, but without
  // a message.
  expect(screen.queryAllByText(TOO_LARGE)).toHaveLength(file?.size === 5_000_001 ? 1 : 0);
});

test('without a camera the gallery gives the picture, and there is one answer for two taps', async () => {
  // The refused permission is what turns the camera button into a gallery pick here.
  jest.spyOn(permissions, 'request').mockResolvedValue(['denied']);
  jest.spyOn(picturePicker, 'pick').mockResolvedValue('file:///photo.jpg');
  const onPicture = show();
  fireEvent.press(screen.getByRole('button', { name: 'Usar a câmera' }));
  // The second tap comes before the first has finished, and must add neither an answer nor an
  // alert.
  fireEvent.press(screen.getByRole('button', { name: 'Usar a câmera' }));
  await waitFor(() => expect(onPicture.mock.calls).toEqual([['file:///photo.jpg']]));
  expect(simulatedDevice.reports.filter(({ kind }) => kind === 'alert')).toHaveLength(1);
});

test('missing access to the photos is explained before it ends without a picture', async () => {
  const refusal = new PicturePickerError('E_NO_LIBRARY_PERMISSION');
  jest.spyOn(picturePicker, 'pick').mockRejectedValue(refusal);
  const onPicture = show();
  fireEvent.press(screen.getByRole('button', { name: 'Imagem da Galeria' }));
  await screen.findByText('Não tenho acesso à suas fotos');
  // The picker may not answer while the explanation is still open. The null follows only when the
  // person presses Cancelar.
  expect(onPicture).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Cancelar' }));
  expect(onPicture.mock.calls).toEqual([[null]]);
});
