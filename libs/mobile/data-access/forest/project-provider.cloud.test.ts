/*
 * Checks which texts `providerIn` picks for three languages, using a provider that the test app's
 * data layer has fetched.
 */
import { withApp } from '../test-app';

const my = withApp({ isShared: true });

it.each([
  ['en', 'Rügen 1', 'A Beech Wood Above The Cliffs', 'When are the trees planted?'],
  ['de', 'Rügen 1 (de)', 'A Beech Wood Above The Cliffs', 'Wann werden die Bäume gepflanzt?'],
  ['fr', 'Rügen 1', 'A Beech Wood Above The Cliffs', 'When are the trees planted?'],
])(
  'describes a planting provider in "%s", as far as it is translated',
  async (language, name, heading, title) => {
    const answer = await my.app.data.getProjectProvider('ilvane-halden-stiftung');
    const [project] = answer.data[0]!.attributes.projects!.data;
    const [german] = project!.attributes.localizations!.data;
    // German gets a name but an empty heading, so "de" must mix the translated name with the
    // untranslated heading.
    Object.assign(german!.attributes, { name: 'Rügen 1 (de)', short_description: '' });
    // The query cache keeps the answer and `select` may run on it again, so translating must not
    // change it.
    const before = JSON.stringify(answer);

    const { providerIn } = jest.requireActual<typeof import('./project-provider')>('./project-provider');
    const { projects, faqs } = providerIn(answer, language).attributes;
    expect(projects?.data[0]?.attributes).toMatchObject({ name, short_description: heading });
    expect(faqs?.data[0]?.attributes.title).toBe(title);
    expect(JSON.stringify(answer)).toBe(before);
  },
);
