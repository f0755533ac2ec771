/*
 * Checks both sources of questions by writing a provider's answer straight into the query cache.
 */
import { projectProviderQuery } from '@sylva/data-access';
import { screen } from '@testing-library/react-native';
import { draw, records } from '../test-kit';
import { FAQs } from './faqs';

const answer = (data: object[]) => ({ data: [{ id: 1, attributes: { faqs: { data } } }] }) as never;

it('answers with the planting provider’s questions, or else with our own', async () => {
  const { queryKey } = projectProviderQuery('zuze');
  // An empty list counts as having no questions, so the nine built-in ones appear, with one button
  // each.
  records.setQueryData(queryKey, answer([]));
  draw(<FAQs />);
  expect(screen.getAllByRole('button')).toHaveLength(9);
  records.setQueryData(
    queryKey,
    answer([{ id: 7, attributes: { title: 'Who plants?', content: 'We do.' } }]),
  );
  // Waits for the redraw that the new cache data causes. The single button left then proves that
  // the provider's questions replace the others.
  expect(await screen.findByRole('button', { name: 'Who plants?' })).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
