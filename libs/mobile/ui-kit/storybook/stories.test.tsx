/*
 * Draws every story file of the kit once and fails if one shows nothing or logs an error, such as
 * a warning from React.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { screen } from '@testing-library/react-native';
import { draw } from '../test-kit';
import { pagesOf } from './story';

jest.mock('../components/video-surface', () => ({ VideoSurface: () => null }));

const KIT = join(__dirname, '..');

/**
 * The dot before "stories" keeps this test itself out. The paths get "./" in front, which
 * `pagesOf` strips for the title.
 */
const files = readdirSync(KIT, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.includes('.stories.'))
  .map((file) => [`./${file}`, jest.requireActual(join(KIT, file))]);

it.each(pagesOf(Object.fromEntries(files)))(
  'draws $title without complaints',
  ({ args = {}, draw: story }) => {
    // Has to come before the drawing, or errors logged by it would go unnoticed.
    const complain = jest.spyOn(console, 'error');
    const Story = () => story(args);
    draw(<Story />, 'quenda');
    expect(screen.toJSON()).not.toBeNull();
    expect(complain).not.toHaveBeenCalled();
  },
);
