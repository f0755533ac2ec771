/** Texts of the oldest screens: no lookup finds them. */

import { pick } from '../../../pick';
import { smallScreens } from '../small-screens';
import { community } from './community';
import { forest } from './forest';
import { onboarding } from './onboarding';
import { timeline } from './timeline';

/**
 * Assembles one German text table per screen group, mostly by passing on texts from neighbouring
 * modules and smallScreens. Where wording differs, an object is spread first and the changed key
 * set after it, because the later key wins. It all happens once, when the module loads.
 */
const { footprint, habits } = smallScreens;

/**
 * Shared by three groups: tabs itself, bottom-tabs, which adds a home entry, and habits, which
 * takes its title from here. A new label therefore shows in all of them.
 */
const tabs = {
  timeline: 'Home',
  habits: 'Habits',
  journey: 'Reise',
  footprint: 'Fußabdruck',
  forest: 'Wald',
  community: 'Community',
  profile: 'Profil',
};

/**
 * The title after each spread must stay last: footprint.overview would otherwise bring back its
 * own title in place of 'Auf einen Blick'.
 */
export const groups = {
  onboarding,
  community,
  'footprint-settings': smallScreens['footprint-settings'],
  'habit-settings': { title: 'Einstellungen zu Habits' },
  footprint: {
    title: footprint.title,
    overview: { ...footprint.overview, title: 'Auf einen Blick' },
    history: pick(
      footprint.history,
      'title',
      'byline',
      'chart-last-month',
      'chart-current-month',
      'chart-units_t',
      'chart-units_tUS',
      'data-unavailable',
    ),
    ...pick(footprint, 'settings', 'simple-calculator'),
    'your-footprint': { ...footprint['your-footprint'], title: 'Dein CO₂-Fußabdruck' },
  },
  forest,
  timeline,
  'daily-reflections': smallScreens['daily-reflections'],
  habits: { ...habits, title: tabs.habits },
  'new-feature-overlays': smallScreens['new-feature-overlays'],
  'bottom-tabs': { home: 'Home', ...tabs },
  settings: smallScreens.settings,
  'section-list-container': {
    'group-by-day_0': 'Heute',
    'group-by-day_1': 'Gestern',
    'group-by-day': 'Vor {{numberOfDays}} Tagen',
    'group-by-day_numberOfDays': '',
  },
  'journey-progress': smallScreens['journey-progress'],
  tabs,
  splash: smallScreens.splash,
};
