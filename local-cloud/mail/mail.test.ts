/*
 * Delivers two mails straight into a running local cloud and checks the HTML that its mail page
 * returns.
 */
import { startLocalCloud } from '../server';
import { deliver } from './deliver';

it('shows mails newest first, as text and with their links', async () => {
  const cloud = await startLocalCloud({ world: {} });
  const write = (subject: string) =>
    deliver(cloud, { to: 'mira@birch.example', subject, text: 'Hi', link: 'http://app.example/?a=1&b="2"' });
  write('Welcome');
  write('Join <script>alert(1)</script>');
  const shown = await (await fetch(`${cloud.url}/mail`)).text();
  await cloud.stop();

  expect(shown).not.toContain('<script>alert');
  // The quotes must be escaped, or they would end the `href` early.
  expect(shown).toContain('href="http://app.example/?a=1&#38;b=&#34;2&#34;"');
  // "Join" was written last, so it must come first.
  expect(shown.indexOf('Join &#60;script')).toBeLessThan(shown.indexOf('Welcome'));
});
