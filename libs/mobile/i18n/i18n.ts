import { createEngine } from './engine';
import { en } from './texts/en';
import { ownNames } from './texts/own-names';

export const i18n = createEngine({ en });

// The settings show what each language calls itself before the rest of it has been loaded.
for (const [code, name] of Object.entries(ownNames))
  i18n.addResource(code, 'app', `profile.settings.language_${code}`, name);
