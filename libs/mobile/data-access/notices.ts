import { documents } from '@sylva/platform';

/** Texts by language code; "en" is always there. */
type Texts = Record<string, string>;

/** A message from the backend to one user. */
export interface Notice {
  id: string;
  uid: string;
  /** Whether the user has closed it. */
  read: boolean;
  headings: Texts;
  subheadings: Texts;
  texts: Texts;
  buttonTexts: Texts;
}

/** Tells which notices a user has yet to read: now and after every change. An error ends it. */
export const addInAppNotificationListener = (
  uid: string,
  onNext: (notices: Notice[]) => void,
  onError: (error: Error) => void = () => {},
) =>
  documents.listenToAll<Notice>(
    ['notifications'],
    {
      where: [
        ['uid', '==', uid],
        ['read', '==', false],
      ],
    },
    (found) => onNext(found.map(({ data }) => data)),
    onError,
  );

export const readNotification = (id: string) => documents.merge(['notifications', id], { read: true });
