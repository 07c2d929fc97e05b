import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { PaperProvider } from 'react-native-paper';
import { CameraView } from '@/platform/camera';
import { documentPicker } from '@/platform/document-picker';
import { permissions } from '@/platform/permissions';
import { PicturePickerError, picturePicker } from '@/platform/picture-picker';
import { simulatedDevice } from '@/platform/simulated-device';
import { ImagePicker } from './ImagePicker';

const pdf = (size: number | null) => ({ uri: 'file:///a.pdf', name: 'a.pdf', size });
const alerts = () => simulatedDevice.reports.filter(({ kind }) => kind === 'alert');

beforeEach(() => {
  simulatedDevice.reports.length = 0;
});
afterEach(() => jest.restoreAllMocks());

function show() {
  const onPicture = jest.fn();
  render(
    <PaperProvider>
      <ImagePicker active onPicture={onPicture} />
    </PaperProvider>,
  );
  return onPicture;
}

test.each([
  ['at the limit', pdf(5_000_000), 'file:///a.pdf', 0],
  ['of unknown size', pdf(null), 'file:///a.pdf', 0],
  ['too large', pdf(5_000_001), '', 1],
  ['not picked', null, '', 0],
])('hands on a PDF %s', async (_, file, path, alertCount) => {
  jest.spyOn(documentPicker, 'pick').mockResolvedValue(file);
  const onPicture = show();
  fireEvent.press(screen.getByLabelText('Arquivo PDF'));
  await waitFor(() => expect(onPicture).toHaveBeenCalledWith(path));
  expect(alerts()).toHaveLength(alertCount);
});

test('falls back to the gallery, once, when the camera is refused', async () => {
  jest.spyOn(permissions, 'request').mockResolvedValue(['denied']);
  const pick = jest.spyOn(picturePicker, 'pick').mockResolvedValue('file:///photo.jpg');
  const onPicture = show();
  fireEvent.press(screen.getByLabelText('Câmera'));
  fireEvent.press(screen.getByLabelText('Câmera'));
  await waitFor(() => expect(onPicture).toHaveBeenCalledWith('file:///photo.jpg'));
  expect(alerts()).toHaveLength(1);
  expect(pick).toHaveBeenCalledTimes(1);
});

test('a camera that fails closes before the gallery opens', async () => {
  jest.spyOn(permissions, 'request').mockResolvedValue(['granted']);
  const pick = jest.spyOn(picturePicker, 'pick').mockReturnValue(new Promise(() => undefined));
  show();
  fireEvent.press(screen.getByLabelText('Câmera'));
  await screen.findByLabelText('Sair da camera');
  const camera = screen.UNSAFE_getByType(CameraView);
  await act(() => camera.props.onError?.(new Error('The camera is in use')));
  expect(pick).toHaveBeenCalled();
  expect(alerts()).toHaveLength(1);
  expect(screen.queryByLabelText('Sair da camera')).toBeNull();
});

test('explains missing access to the photos; closing that ends without a picture', async () => {
  const refusal = new PicturePickerError('E_NO_LIBRARY_PERMISSION');
  jest.spyOn(picturePicker, 'pick').mockRejectedValue(refusal);
  const onPicture = show();
  fireEvent.press(screen.getByLabelText('Galeria'));
  await screen.findByText('Não tenho acesso à suas fotos');
  expect(onPicture).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Ir para ajustes' }));
  await waitFor(() => expect(onPicture).toHaveBeenCalledWith(''));
  expect(simulatedDevice.reports).toContainEqual({ kind: 'opened', url: 'app-settings:' });
});

test('a cancelled gallery ends without a picture and without a word', async () => {
  jest.spyOn(picturePicker, 'pick').mockRejectedValue(new PicturePickerError('E_PICKER_CANCELLED'));
  const onPicture = show();
  fireEvent.press(screen.getByLabelText('Galeria'));
  await waitFor(() => expect(onPicture).toHaveBeenCalledWith(''));
  expect(alerts()).toHaveLength(0);
  expect(screen.queryByTestId('componentPermissionOptions')).toBeNull();
});
