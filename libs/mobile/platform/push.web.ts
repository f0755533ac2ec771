import { identityToken } from './accounts';
import { askBrowserService } from './browser-services';
import type { Tags } from './push';

interface Changes {
  /** `null` removes a tag. */
  tags?: Record<string, string | null>;
  language?: string;
}

let user: string | undefined;
/** The last request. The next one waits for it, so that changes arrive in order and reads include them. */
let last: Promise<unknown> = Promise.resolve();

function ask(uid: string, changes?: Changes): Promise<Response> {
  const answer = last.then(async () =>
    askBrowserService(`push/${uid}`, {
      method: changes && 'PATCH',
      token: await identityToken(),
      body: changes,
    }),
  );
  last = answer.catch(() => {});
  return answer;
}

const change = (changes: Changes) => void (user && ask(user, changes).catch(() => {}));

export const logIn = (uid: string) => void (user = uid);

export const logOut = () => void (user = undefined);

export const setTags = (tags: Tags) => change({ tags });

export const removeTags = (names: string[]) =>
  change({ tags: Object.fromEntries(names.map((name) => [name, null])) });

export const readTags = async (): Promise<Tags> => (user ? (await (await ask(user)).json()).tags : {});

export const setLanguage = (language: string) => change({ language });

/** The service shows its messages on phones only. */
export const listenToMessageActions = () => () => {};
