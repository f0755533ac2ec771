/** Texts of the oldest screens: no lookup finds them. */

import { habitInfo as later } from '../habit-info';
import { habitActions } from './habit-actions';
import { habitTips } from './habit-tips';

/**
 * Joins the German texts about single habits into one flat object, where the end of each key names
 * the habit. Habits with a tolvik or kem prefix borrow the text of the plain habit:
 * notifications_kemRecycling takes the value of notifications_recycling, so a change there reaches
 * both. bikeToWork has its own notification and problem text but shares its impact text with
 * greenCommuter. Placeholders in double braces are filled at lookup, so their names must match
 * what the caller passes; an impact of 3 for climateSurfer reads "3bil.". Tips and actions are
 * spread last, and habitActions wins if a key occurs twice.
 */
export const habitInfo = {
  notifications_masterTheRadiator: '',
  notifications_bikeToWork: 'Auf zur Arbeit...<br />Nimm heute das Fahrrad 🚴',
  notifications_tolvikNoMoreStandby: later.notifications_noMoreStandby,
  notifications_kemChooseToRefuse: later.notifications_chooseToRefuse,
  notifications_kemRecycling: later.notifications_recycling,
  'environmental-impact_climateSurfer': '{{impact}}bil.',
  'environmental-impact_zeroWasteHero': '{{impact}}mn kg',
  'environmental-impact_masterTheRadiator': '',
  'environmental-impact_bikeToWork': '{{impact, percent}}',
  'environmental-impact_tolvikNoMoreStandby': '{{impact, percent}}',
  'environmental-impact_kemChooseToRefuse': '{{impact, percent}}',
  'environmental-impact_kemRecycling': '{{impact, percent}}',
  'environmental-impact-text_bikeToWork': later['environmental-impact-text_greenCommuter'],
  'environmental-impact-text_tolvikNoMoreStandby': later['environmental-impact-text_noMoreStandby'],
  'environmental-impact-text_kemChooseToRefuse': later['environmental-impact-text_chooseToRefuse'],
  'environmental-impact-text_kemRecycling': later['environmental-impact-text_recycling'],
  'environmental-problem_masterTheRadiator': '',
  'environmental-problem_bikeToWork':
    'Viele Autofahrten sind nur wenige Kilometer lang. Auf so kurzen Strecken verbraucht ein kalter Motor viel Kraftstoff, und die Suche nach einem Parkplatz kostet Zeit.<br /><br />Das Fahrrad verursacht kaum Emissionen und braucht wenig Platz. Du bewegst dich schon vor der Arbeit und bist in der Stadt oft genauso schnell.',
  'environmental-problem_tolvikNoMoreStandby': later['environmental-problem_noMoreStandby'],
  'environmental-problem_kemChooseToRefuse': later['environmental-problem_chooseToRefuse'],
  'environmental-problem_kemRecycling': later['environmental-problem_recycling'],
  ...habitTips,
  ...habitActions,
};
