/** Texts of the oldest screens: no lookup finds them. */

import { pick } from '../../../pick';
import { timeline as earlier } from '../timeline';

/**
 * Adapts the German timeline texts to older keys. Each card starts from the newer texts, then adds
 * habits with older names and replaces single entries; what needs no change is passed on through
 * pick. Habits with a tolvik or kem prefix point to the texts of the plain habit, so both stay
 * alike when that text is edited.
 */
const review = earlier['review-card'];
/**
 * Spread into habit-progress before the overrides. The greenTravel answers are replaced as a
 * whole, so answer 4 has to be fetched from here again or it would be lost.
 */
const progress = earlier['habit-progress'];

/**
 * Serves twice: as progress text by itself, and as the second half of each review answer. Key 1
 * gives "Ja 😊 – ich bin einen Teil des Weges mit dem Fahrrad gefahren". Each text must therefore
 * read well after a dash, and the order must hold, since 0 and 1 follow a "Ja" and 2 to 4 a
 * "Nein".
 */
const bikeToWork = {
  '0': 'ich bin den ganzen Weg mit dem Fahrrad gefahren',
  '1': 'ich bin einen Teil des Weges mit dem Fahrrad gefahren',
  '2': 'ich bin mit Bus oder Bahn gefahren',
  '3': 'ich bin in einer Fahrgemeinschaft gefahren',
  '4': 'ich bin allein mit dem Auto gefahren',
};

/**
 * The screen titles move by one step: the newer bare title becomes _0, its plural form becomes _1,
 * and its _numberOfDays text takes the bare key. Copying them under equal names would show the
 * wrong day. In the welcome card, replace with a string pattern changes the first ' %' and no
 * later one; the non-breaking space keeps number and percent sign on one line, as it does between
 * amount and seedling in the planted titles.
 */
export const timeline = {
  'daily-reward-title': earlier['daily-reward-title'],
  'daily-reward-explainer': '<p><bold>{{companyName}}</bold> belohnt dein tägliches Engagement.</p>',
  'daily-reward-': '<p>Lass Wälder wachsen und gleiche damit unvermeidbare Emissionen aus.</p>',
  ...pick(earlier, 'daily-reward-not-now-button', 'daily-reward-plant-button'),
  'review-card': {
    ...review,
    title_masterTheRadiator: 'Hast du heute sparsam geheizt?',
    title_bikeToWork: 'Bist du heute mit dem Fahrrad zur Arbeit gefahren?',
    title_tolvikNoMoreStandby: review.title_noMoreStandby,
    title_kemChooseToRefuse: review.title_chooseToRefuse,
    title_kemRecycling: review.title_recycling,
    'review-answers-masterTheRadiator': { '0': 'Super', '1': 'Gut', '2': 'Okay', '3': 'Ähm', '4': 'Ups' },
    'review-answers-bikeToWork': {
      '0': `Ja 😄 – ${bikeToWork[0]}`,
      '1': `Ja 😊 – ${bikeToWork[1]}`,
      '2': `Nein 😉 – ${bikeToWork[2]}`,
      '3': `Nein 😅 – ${bikeToWork[3]}`,
      '4': `Nein 🤫 – ${bikeToWork[4]}`,
    },
    'review-answers-tolvikNoMoreStandby': review['review-answers-noMoreStandby'],
    'review-answers-kemChooseToRefuse': review['review-answers-chooseToRefuse'],
    'review-answers-kemRecycling': review['review-answers-recycling'],
  },
  'habit-progress': {
    ...progress,
    'progress-text-greenTravel': {
      '0': 'ich bin zu Fuß gegangen oder Fahrrad gefahren',
      '1': 'ich bin mit Bus oder Bahn gefahren',
      '2': 'ich bin in einer Fahrgemeinschaft gefahren',
      '3': 'ich bin zum Teil allein mit dem Auto gefahren',
      '4': progress['progress-text-greenTravel'][4],
    },
    'progress-text-masterTheRadiator': {
      '0': 'ich habe nur so viel geheizt wie nötig',
      '1': 'ich habe meistens sparsam geheizt',
      '2': 'ich habe manchmal sparsam geheizt',
      '3': 'ich habe kaum auf die Heizung geachtet',
      '4': 'ich habe gar nicht auf die Heizung geachtet',
    },
    'progress-text-bikeToWork': bikeToWork,
    'progress-text-tolvikNoMoreStandby': progress['progress-text-noMoreStandby'],
    'progress-text-kemChooseToRefuse': progress['progress-text-chooseToRefuse'],
    'progress-text-kemRecycling': progress['progress-text-recycling'],
    units_lb: 'lb',
    units_t: 't',
    units_noUnit: ' ',
  },
  ...pick(
    earlier,
    'team-update-card',
    'title',
    'top-bar-title',
    'screen-header',
    'overview-title',
    'welcome-title',
    'overview-byline',
    'screen-subtitle',
  ),
  'screen-title': earlier['screen-title_numberOfDays'],
  'screen-title_0': earlier['screen-title'],
  'screen-title_1': earlier['screen-title_plural'],
  'screen-title_numberOfDays': 'vor {{numberOfDays}} Tagen',
  'screen-title_-1': earlier['screen-title_-1'],
  'cta-card': {
    'challenge-partners-byline':
      '{{company}} und die Impact-Partner von sylva tun gemeinsam etwas fürs Klima.',
    'challenge-partners-button-label': 'Mehr erfahren',
  },
  'welcome-card': {
    ...earlier['welcome-card'],
    text: earlier['welcome-card'].text.replace(' %', '\u00A0%'),
  },
  'challenge-welcome-screen': {
    'challenge-details-byline': 'Sieh dir an, worum es in der Challenge geht.',
    'join-team-byline': 'Tritt einem der KEM-Teams bei.',
    'challenge-details-button': 'Zur Challenge',
    'join-team-button': 'Team beitreten',
  },
  ...pick(earlier, 'add-active-habits-card', 'habit-tip', 'network', 'place-suggestion'),
  seedlings: {
    ...earlier.seedlings,
    'challenge-reward-title': '{{amount}} 🌱, weil ihr gemeinsam ein Ziel der Challenge erreicht habt',
    'seedling-planted-title_KENYA': 'Du hast {{amount}}\u00A0🌱 in Kenia gepflanzt',
    'seedling-planted-title_MADAGASCAR': 'Du hast {{amount}}\u00A0🌱 in Madagaskar gepflanzt',
    'seedling-planted-title_NEPAL': 'Du hast {{amount}}\u00A0🌱 in Nepal gepflanzt',
  },
  ...pick(earlier, 'travel-card', 'weekly-report'),
};
