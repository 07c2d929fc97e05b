/*
 * Checks three exports of the feature by what they show: the card tile, the family's swipeable
 * cards and the share of the window. The tile is rendered alone, while the family cards are
 * mounted as a screen of the signed-in app. Text and accessibility labels are read back, and mocks
 * record the presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { renderSignedIn } from '../../../test/renderSignedIn';
import { SwipeCards, VirtualCard } from '.';
import { widthPercentageToDP } from './windowPercentage';

// A row holds the number, the flag, the digit groups shown as text and the label. Without the flag
// 0000000000004321 shows only 4321; with it, 17 digits split into 4, 4, 4 and 5, and the label
// spaces them out one by one.
test.each([
  ['the end alone', '0000000000004321', false, ['4321'], 'Acesse seu cartão tavelmira'],
  [
    'the whole number',
    '63710000020101001',
    true,
    ['6371', '0000', '0201', '01001'],
    'Cartão Número 6 3 7 1 0 0 0 0 0 2 0 1 0 1 0 0 1',
  ],
  ['none', '', false, [], 'Acesse seu cartão tavelmira'],
])('the tile shows %s', async (_, cardLastNumbers, secondaryScreen, groups, label) => {
  const open = jest.fn();
  const card = { cardLastNumbers, secondaryScreen, handleSetCardVisible: open };
  await render(<VirtualCard useSkeleton {...card} />);
  // The query returns an empty list when nothing matches, which the row without a number needs.
  expect(screen.queryAllByText(/^\d+$/).map(({ props }) => props.children)).toEqual(groups);
  fireEvent.press(screen.getByLabelText(label));
  expect(open).toHaveBeenCalledTimes(1);
});

const close = jest.fn();

const ana = { name: 'Ana Beatriz Moreira', cardName: 'Ana Moreira', companyName: 'Pedra Clara' };

const Cards = () => (
  <SwipeCards
    setVisible={close}
    family={[
      { ...ana, cardNumber: '6371000002010100' },
      { ...ana, name: 'Bia', cardNumber: '2310240000001234' },
      { name: '', cardName: '', companyName: '', cardNumber: undefined },
    ]}
  />
);

test('the family sees each card as the plastic one, until the cross is pressed', async () => {
  await renderSignedIn('52998224725', { name: 'home' }, { screen: Cards });
  for (const name of ['Ana Beatriz Moreira', 'Bia', 'EMPRESA'])
    expect(await screen.findByLabelText(`Beneficiário ${name}`)).toBeTruthy();
  expect(screen.getByText('2310  2400  0000  1234')).toBeTruthy();
  // These texts sit in content properties of the rendered tree, so they are looked up in its JSON.
  const drawn = JSON.stringify(screen.toJSON());
  for (const text of ['6371 0000 0201 0100', '0000 0000 0000 0000 0', 'FUNCIONÁRIO', 'EMPRESA'])
    expect(drawn).toContain(`"content":"${text}"`);
  fireEvent.press(screen.getByLabelText('Fechar'));
  expect(close).toHaveBeenCalledWith(false);
});

test('a share of the window', () => {
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: 400, height: 800, scale: 2, fontScale: 1 });
  // 400 * 50 / 100 is 200 and 400 * -5 / 100 is -20; both are whole pixels at scale 2, so rounding
  // changes nothing.
  expect([widthPercentageToDP('50%'), widthPercentageToDP('-5%')]).toEqual([200, -20]);
});
