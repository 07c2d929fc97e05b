/*
 * Checks that the old heart settles on what the server saved after two quick presses. Both answers
 * are queued first, then the heart is pressed twice and its final label compared.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderSignedIn } from '../../../../test/renderSignedIn';
import { useEstablishments } from './changes';
import { FavButton } from './FavButton';

const operation = 'Establishment_bookmarkEstablishment';

const Place = () => {
  // Reads the place through the hook, so that changes the button announces come back to it as
  // props, as in a real list.
  const [[place]] = useEstablishments(places);
  return <FavButton idEstablishment={place?.id} bookmarked={place?.isBookmarked} />;
};
const places = [{ id: '7001', isBookmarked: false }];

// The first press asks to add, the second to remove. With 200 then 403 the addition stands, hence
// 'Remover favorito'; the other rows end with nothing saved. A null code makes the answer carry an
// error.
test.each([
  [[403, 403], 'Favoritar'],
  [[403, 200], 'Favoritar'],
  [[200, 403], 'Remover favorito'],
  [[null, 403], 'Favoritar'],
])(
  'after two quick presses, which the server answers with %j, the heart is labelled "%s"',
  async (codes, label) => {
    const { sandbox } = await renderSignedIn(
      'ana.moreira@example.com',
      { name: 'authorized-network' },
      { screen: Place },
    );
    for (const code of codes) {
      const answer = { __typename: 'Establishment_MessageStatus', code, status: '', message: '' };
      const errors = code ? undefined : [{ message: 'The code has failed' }];
      await sandbox.control('answer', { operation, data: { [operation]: answer }, errors });
    }
    fireEvent.press(await screen.findByLabelText('Favoritar'));
    // Found without waiting, which proves that the label flips before the server answers.
    fireEvent.press(screen.getByLabelText('Remover favorito'));
    expect(await sandbox.requests(operation)).toHaveLength(2);
    expect(screen.getByLabelText(label)).toBeTruthy();
  },
);
