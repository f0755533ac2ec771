/*
 * Answers a challenge's daily review on the phone, once over a working connection and once over
 * one that breaks.
 */
import { signInAsMira, test } from './journey';

test('a review is answered', async ({ phone, preview }) => {
  await signInAsMira(phone, preview);
  await phone.press('Challenge');
  await phone.press('Do The Review');
  await phone.press('Yes');
  await phone.sees(/How were you mindful/);
});

test('a connection that breaks within an answer ends the waiting', async ({ phone, preview }) => {
  await signInAsMira(phone, preview);
  await phone.press('Challenge');
  await phone.press('Do The Review');
  // Set only now, so that signing in and opening the review still work.
  phone.connection.breaksWithin = /dailyReview/;
  await phone.press('Yes');
  await phone.sees(/something went wrong/);
});
