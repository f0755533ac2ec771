/** Texts of the oldest screens: no lookup finds them. */

import { family } from '../../../family';
import { invitations, inviteTo } from '../invitations';
import { belowGoalLine, journey as later, untilAverage } from '../journey';
import { habitInfo } from './habit-info';
import { diets } from './profile';

/**
 * Builds the German journey texts largely by moving wording from the newer journey module to keys
 * with numbered states. There the bare key and its _plural form hold the first two states; here
 * they become _0 and _1, and higher numbers get texts of their own or from other groups. Habit
 * texts, invitations and diet answers come from their own modules, so a rewording there shows up
 * here as well.
 */
const overview = later['journey-progress-overview'];
/**
 * Supplies states 0 and 1; untilAverage builds 2 and 3 from an adjective, which must be inflected
 * to fit its sentence, as in 'guten'.
 */
const reviews = later['number-of-reviews-explainer'];
/**
 * The plural texts serve state 1, while state 2 has fixed wording below.
 */
const selection = later['weekly-challenge-selection'];
const goal = later['weekly-challenge-goal'];

/**
 * Keys are case-sensitive: goal-subtitle_hard in goal-task-explainer gives 'schwer',
 * goal-subtitle_Hard in weekly-challenge-goal gives 'Schwer'. The diets stand here under picker_
 * with an underscore, but under picker- with a hyphen in the profile texts.
 */
export const journey = {
  'simple-calculator': {
    ...family(diets, 'picker_*', (diet) => diet),
    'text-input_perc': '{{value}} %',
    'text-input_usd': '{{value}} $',
    'food-title': 'Essen',
  },
  'habit-selection': inviteTo({
    masterTheRadiator: 'heize so, dass weniger Wärme verloren geht.',
    bikeToWork: 'fahre mit dem Fahrrad zur Arbeit.',
    tolvikNoMoreStandby: invitations.noMoreStandby,
    kemChooseToRefuse: invitations.chooseToRefuse,
    kemRecycling: invitations.recycling,
  }),
  'goal-task-explainer': { 'goal-subtitle_hard': 'schwer', 'goal-subtitle_epic': 'episch' },
  'habit-info': habitInfo,
  'number-of-reviews-explainer': {
    subtitle_journeyState_0: reviews.subtitle_journeyState,
    subtitle_journeyState_1: reviews.subtitle_journeyState_plural,
    subtitle_journeyState_2: untilAverage('guten'),
    subtitle_journeyState_3: untilAverage('großartigen'),
  },
  'impact-breakdown': {
    label_un: 'UN 2ºC',
    impact_lb: '{{impactValue}}lb CO₂',
    'diet-label': 'Essen',
  },
  'journey-progress-overview': {
    title_jorneyState_0: overview.title_jorneyState,
    title_jorneyState_1: overview.title_jorneyState_plural,
    title_jorneyState_2: later['journey-path']['push-yourself-title'],
    title_jorneyState_3: later['journey-path']['change-title'],
    title_jorneyState_4: 'Du hast deine erste Reise abgeschlossen',
  },
  'journey-progress': {
    'journey-tasks_setHardGoal': 'Setze dir diese Woche mindestens ein schweres Ziel',
    'journey-tasks_reachHardGoal': 'Erreiche mindestens zwei Wochenziele, davon ein schweres',
    'journey-tasks_setEpicGoal': 'Setze dir diese Woche ein episches Ziel',
    'journey-tasks_reachEpicGoal': 'Erreiche mindestens drei Wochenziele, davon ein episches',
  },
  'weekly-challenge-selection': {
    title_0: selection.title,
    subtitle_0: selection.subtitle,
    title_1: selection.title_plural,
    subtitle_1: selection.subtitle_plural,
    title_2: 'Alles bereit!',
    subtitle_2: 'Setze dir dein Ziel für die Woche oder wähle noch mehr Gewohnheiten.',
  },
  'impact-chart-explainer': {
    subtitle_hard: belowGoalLine('schweres'),
    subtitle_epic: belowGoalLine('episches'),
  },
  'weekly-challenge-goal': {
    'goal-subtitle_Easy': 'Leicht',
    'goal-subtitle_Hard': 'Schwer',
    'goal-subtitle_Epic': 'Episch',
    'habit-goal-text_tolvikNoMoreStandby': goal['habit-goal-text_noMoreStandby'],
    'habit-goal-text_tolvikNoMoreStandby_plural': goal['habit-goal-text_noMoreStandby_plural'],
  },
};
