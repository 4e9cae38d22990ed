/*
 * Checks that a card without a link is still drawn but not offered as a button: of the two cards
 * here, only the one with a link counts.
 */
import { renderInApp } from '@tarvo/testing/render';
import { screen } from '@testing-library/react-native';
import { CarouselCardsPage } from './CarouselCardsPage';

test('a card that leads nowhere is no button', async () => {
  const cards = [
    { identifier: 'a', title: 'Boarding', link: { contentType: 'page' } },
    { identifier: 'b', title: 'Liquids' },
  ];
  await renderInApp(<CarouselCardsPage cards={cards} onCardPress={jest.fn()} />);
  expect(screen.getByText('Liquids')).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
