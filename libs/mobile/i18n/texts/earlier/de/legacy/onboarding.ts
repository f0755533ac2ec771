/** Texts of the oldest screens: no lookup finds them. */

import { Habit } from '@sylva/types';
import { family } from '../../../family';
import { pick } from '../../../pick';
import { onboarding as earlier } from '../onboarding';

/**
 * Rearranges the newer onboarding texts under older key names and overrides single entries. Some
 * texts change groups on the way: the legal notice of introduction becomes the fine print of
 * decision. Values written as $t(...) are i18next references, resolved at lookup, so they follow
 * the present wording of the app; the others are copied at load.
 */
const { decision, introduction, track, reduce, restore } = earlier;
const permissions = earlier['permission-priming'];
/**
 * Splits off the error texts so that they can be merged one by one, while the form labels are
 * spread as they are.
 */
const { error, ...form } = earlier['sign-up-in'];

/** What the app says today. */
const current = (...keys: string[]) =>
  Object.fromEntries(keys.map((key) => [key, `$t(app:onboarding.sign-up-in.error.${key})`]));

/**
 * Renames text to description; track, reduce and restore share the shape this needs.
 */
const slide = ({ title, text, button }: typeof track) => ({ title, description: text, button });

/**
 * Order decides here. The habits-tab hint follows pick, so 'Habits' replaces the picked
 * 'Gewohnheiten', and 'Ecowarrior' follows the form labels for the same reason. Among the errors,
 * current replaces earlier messages with references, then four entries switch to the formal
 * address; password-minimum-length is not overridden and keeps its text.
 */
export const onboarding = {
  'join-group': {
    ...earlier['join-group'],
    instructions:
      'Gib den Einladungscode ein. Das sind die letzten 4 Ziffern deines Einladungslinks, zum Beispiel:',
  },
  'company-challenge-overlay': {
    ...family(
      {
        ...Habit,
        tolvikNoMoreStandby: Habit.noMoreStandby,
        kemChooseToRefuse: Habit.chooseToRefuse,
        kemRecycling: Habit.recycling,
      },
      'habit-name_*',
      (id) => `$t(app:onboarding.company-challenge-overlay.habit-name_${id})`,
    ),
    'habit-name_masterTheRadiator': 'Heizungsmeister',
    'habit-name_bikeToWork': 'Mit dem Rad zur Arbeit',
    ...pick(
      earlier['company-challenge-overlay'],
      'message',
      'message_empty',
      'explanation',
      'find-out-more-in-journey-tab',
      'find-out-more-in-habits-tab',
      'find-out-more',
      'accepted-button',
    ),
    'find-out-more-in-habits-tab': 'Mehr dazu erfährst du im Tab „Habits“.',
    'dismiss-button': 'Schließen',
  },
  decision: {
    title: decision.title,
    'proceed-alone': decision['proceed-on-my-own'],
    'proceed-with-company': decision['proceed-with-my-company'],
    'redeem-voucher': decision['proceed-and-redeem-voucher'],
    'legal-fine-print': introduction.legal,
  },
  introduction: { text: introduction.text, button: introduction['get-started-button'] },
  permissions: {
    title: permissions.text,
    'not-now-button': permissions['button-not-now'],
    'enable-button': permissions['button-enable'],
  },
  track: slide(track),
  reduce: slide(reduce),
  restore: slide(restore),
  'sign-up-in': {
    'tab-title_sign-up': form['sign-up-button'],
    'tab-title_sign-in': form['sign-in-button'],
    ...form,
    'your-name-placeholder': 'Ecowarrior',
    error: {
      ...error,
      ...current(
        'message_wrong-password',
        'message_user-not-found',
        'message_invalid-email',
        'message_general-error',
        'message_email-already-in-use',
        'dismiss-button',
        'warning-heading',
      ),
      'message_account-exists-with-different-credential':
        '$t(untracked:onboarding.sign-up-in.error.message_account-exists-with-different-credential)',
      'your-name-missing': 'Bitte geben Sie Ihren Namen ein.',
      'email-invalid': 'Bitte geben Sie eine gültige E-Mail-Adresse ein.',
      'password-required': 'Bitte geben Sie ein Passwort ein.',
      'confirm-password': 'Bitte bestätigen Sie Ihr Passwort.',
    },
  },
};
