import { documents } from '@sylva/platform';

/** By language code. */
type Texts = { en: string; [code: string]: string };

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

/** The text in a language, else in English. */
export const pickLanguage = (language: string, texts?: Partial<Texts>) =>
  texts?.[language] || texts?.en || '';

/**
 * Tells which of the backend's notices a user has not read yet, now and after every change. `NotificationModal` shows
 * them. An error ends it.
 */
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
    (found) => onNext(found.map(({ id, data }) => ({ ...data, id }))),
    onError,
  );

/** Marks a notice as read. */
export const readNotification = (id: string) => documents.merge(['notifications', id], { read: true });
