/** Texts that others have replaced: no lookup finds them. */

import { Habit } from '@sylva/types';
import { app } from '../../en/app';
import { challenge } from '../../en/challenge';
import { community } from '../../en/community';
import { forest } from '../../en/forest';
import { home } from '../../en/home';
import { onboarding } from '../../en/onboarding';
import { family } from '../../family';
import { pick } from '../../pick';

/**
 * Gathers texts under the keys they used to have, in groups whose names end in _old. Where the
 * wording still exists in the English texts imported above, it is read from there, with pick when
 * the key is unchanged and by hand when it is not, so an edit there shows up here too. Wording
 * found nowhere else is written out, and rows of similar texts come from small tables through
 * family. Everything is put together once, when the module loads. This first template is used in
 * three places, and its placeholders are filled in later: a reading time of 5 would end in "• 5
 * min".
 */
const readingTime = '{{description}} • {{readingTime}} min';
/**
 * Spread into two objects called join-team-overview-screen, one inside onboard and one directly in
 * onboarding_old. They are not the same: the first adds a button, the second a card-title.
 * Spreading copies the entry, so the two objects stay independent and only the wording is shared.
 */
const availableSpots = { 'available-spots-text': 'Still several spots are available' };

/**
 * Turns each value of Habit into the key of its name: a value bikeToWork gives
 * habit-name_bikeToWork. The "as const" keeps the exact key types; without it the list would be
 * plain strings, and the compiler could no longer tell which keys are meant. The list follows
 * Habit by itself, so a value added there is also looked up in the company-challenge-overlay
 * texts, where its name is expected.
 */
const HABIT_NAMES = Object.values(Habit).map((id) => `habit-name_${id}` as const);

/**
 * Feeds six rows of rank texts, three places each, which makes 18 entries. The key goes into the
 * text's name and the value into the sentence: rank-2-other reads "{{name}} - <position>2nd
 * place!</position>". There is no entry for a fourth place or below, so code that shows a rank has
 * to stop at 3.
 */
const PLACES = { '1': '1st place', '2': '2nd place', '3': '3rd place' };
/**
 * Fills in the place and leaves {{seedlings}} for later: "1st place" gives "1st place with
 * {{seedlings}} seedlings!". It is a function of its own because two rows need it, user-rank-* and
 * user-rank_*, which differ only in the character before the number. Both spellings therefore
 * carry the same wording.
 */
const userCaption = (place: string) => `${place} with {{seedlings}} seedlings!`;
/**
 * Works like userCaption, for team-rank-* and team-rank_*. The placeholder has the same name but
 * another meaning: the sentence says "per member", so the number filled in has to be the team's
 * share for one member and not its total.
 */
const teamCaption = (place: string) => `${place} with {{seedlings}} seedlings per member!`;

/**
 * Supplies the names for the action-plant-* texts, so kenya becomes "Plant In Kenya". The keys are
 * the same as the endings of the content-* texts in project-details, which are written out by
 * hand. A country added here gets its action text from the table but still needs a content text of
 * its own, and a key spelled differently in one place would separate the two.
 */
const COUNTRIES = {
  haiti: 'Haiti',
  honduras: 'Honduras',
  indonesia: 'Indonesia',
  kenya: 'Kenya',
  madagascar: 'Madagascar',
  mozambique: 'Mozambique',
  nepal: 'Nepal',
  nicaragua: 'Nicaragua',
};

/**
 * Order matters where a spread and a written entry meet: "Bike To Work" stands after the picked
 * habit names and so replaces a picked one with the same key. Nesting also differs from the
 * sources. The sign-in-screen texts sit directly in app_old.onboarding, and heading-news sits in
 * home_old itself, beside home-screen, although it is read from the home-screen section. Several
 * entries change their key, such as streak-overlay-button, which reads cta, and rule-1, which
 * reads rule_1_seedling. Renaming a key in the imported texts therefore means adjusting it here,
 * on the reading side only.
 */
export const replaced = {
  app_old: {
    challenge: {
      'streak-overlay-title': challenge['streak-overlay'].title,
      ...pick(challenge.challenge, 'streak-overlay-subtitle_one', 'streak-overlay-subtitle_other'),
      'streak-overlay-button': challenge['streak-overlay'].cta,
      'challenge-history-screen': challenge.challenge['challenge-history-screen'],
      'deep-dive-screen': {
        'content-description': readingTime,
        ...pick(challenge.challenge['deep-dive-screen'], 'action-learn'),
      },
    },
    onboarding: {
      ...pick(
        onboarding['sign-in-screen'],
        'enter-email-title',
        'enter-email-subtitle',
        'enter-email-input',
        'enter-email-button',
        'enter-email-error',
        'enter-email-error-user-not-found',
        'terms-and-conditions',
        'terms-and-conditions-error',
      ),
      'enter-email-error-not-work-email': 'Please enter your work email.',
      'enter-email-return-key-label': 'Go',
      'welcome-screen': pick(onboarding['welcome-screen'], 'title', 'text', 'text_no_userName', 'cta'),
    },
  },
  challenge_old: {
    'challenge-screen': {
      'history-overview': {
        ...family(PLACES, 'rank-*-other', (place) => `{{name}} - <position>${place}!</position>`),
        ...family(PLACES, 'rank-*-self', (place) => `You - <position>${place}!</position>`),
        ...family(PLACES, 'user-rank-*', userCaption),
        ...family(PLACES, 'user-rank_*', userCaption),
        ...family(PLACES, 'team-rank-*', teamCaption),
        ...family(PLACES, 'team-rank_*', teamCaption),
        ...pick(app.onboarding['company-challenge-overlay'], ...HABIT_NAMES),
        'habit-name_bikeToWork': 'Bike To Work',
        'seedling-progress-subtitle': 'Seedlings<br>Progress',
      },
      'rules-heading': 'Challenge Rules',
      'rules-text': challenge['challenge-rules_other'],
      'notification-toggle': challenge['challenge-screen']['notification-setting']['toggle-text'],
    },
    'streak-overlay': {
      'rule-1': challenge['streak-overlay'].rule_1_seedling,
      'rule-2': challenge['streak-overlay'].rule_2_seedling,
      'rule-3': challenge['streak-overlay'].rule_3_seedling,
    },
    challenge: { 'deep-dive-screen': { 'content-description': readingTime } },
  },
  community_old: { 'edit-team': pick(community['leave-team-confirmation'], 'name-fallback') },
  forest_old: {
    'plant-trees': {
      rspb: {
        'no-seedlings':
          'You still have to earn <bold>{{seedlings}} more seedlings</bold> to start your restoration journey.',
      },
    },
    'project-details': {
      ...family(COUNTRIES, 'action-plant-*', (country) => `Plant In ${country}`),
      'content-haiti':
        'Much of Haiti was once covered by forest. Over the centuries it was felled for fields, timber and charcoal, and little of it is left. Where no roots hold the soil, heavy rain carries it off the slopes and into the sea.<br><br>Farmers now plant trees on their own land, some for fruit and shade, others for wood. The roots keep the soil in the field, and a harvest of mangoes helps a family through a year in which other crops fail.',
      'content-honduras':
        'Honduras has pine forests in its mountains, cloud forests on its peaks and mangroves on both of its coasts. Bark beetles, fires and cattle farming have taken a large part of them.<br><br>The growers raise native seedlings in village nurseries and set them out when the rains begin. In the dry season they keep fire away from the young trees.<br><br>Once grown, a forest stores carbon, keeps the springs running and takes the force out of a storm before it reaches the houses below.',
      'content-indonesia':
        'No country has more mangroves than Indonesia. They line the shores of its islands, and the mud between their roots stores carbon that has gathered over centuries. Yet many of them have been cleared for shrimp ponds, and inland much rainforest has given way to oil palms.<br><br>The planters gather the long seedlings that drop from the old mangroves, and push them into the mud at low tide.<br><br>What grows there shelters the coast from the waves, and with it the villages that live from the sea.',
      'content-kenya':
        'Kenya’s mountain forests catch the clouds and feed the rivers that farms, towns and wildlife depend on. Many were cut back for firewood, charcoal and fields, until only islands of forest remained.<br><br>New trees join these islands again. Elephants get back the paths on which they look for food and water, and trample fewer fields on their way.<br><br>The seedlings come from nurseries nearby, where many women earn an income of their own.',
      'content-madagascar':
        'Madagascar parted from the mainland many millions of years ago. Since then, plants and animals have developed there that live nowhere else, and the lemurs are only the best known of them. Fire and axe have taken much of their forest.<br><br>On the west coast, villages bring back the mangroves. These trees stand in salt water, where hardly any others can grow, and fish, crabs and shrimps raise their young between the roots.<br><br>That fills the nets of the fishers again. And for many people, planting is the first job with a regular wage.',
      'content-mozambique':
        'Where the rivers of Mozambique meet the sea, mangroves grow. Many of them have been felled for firewood, charcoal and building. Without them, cyclones hit the villages harder, salt water gets into the fields, and the fish stay away.<br><br>So the people of the coast plant them again. They gather the seeds, set them at low tide and watch over the young trees.<br><br>The pay reaches families in places where there is hardly any other work.',
      'content-nepal':
        'Nepal rises from warm plains to the highest mountains on Earth, and forests grow far up its slopes. Where they have been cleared, the monsoon washes the soil away, and landslides threaten roads and villages.<br><br>In many places the villagers look after the forest themselves. They decide together where to plant, and what to harvest.<br><br>New trees hold the slope, and give leaves for the animals and wood for the stove. That spares many people, most of all women, a long walk.',
      'content-nicaragua':
        'Some of the largest rainforests of Central America grow in Nicaragua. Year after year, parts of them are cleared for cattle and crops, often because the soil elsewhere no longer yields enough.<br><br>Trees can put an end to that. Small farmers plant them between their fields and on worn-out pastures: some for wood, some for fruit, and tall ones that shade coffee and cocoa.<br><br>The soil recovers, the farm has more than one thing to sell, and the rainforest next door can stay.',
    },
  },
  home_old: {
    ...pick(home['home-screen'], 'heading-news'),
    'home-screen': {
      ...pick(
        home.article,
        'tag-video',
        'tag-nudge',
        'tag-report',
        'tag-update',
        'tag-article',
        'tag-podcast',
      ),
      ...pick(home, 'heading-username', 'heading', 'paragraph'),
    },
    'planted-tree-modal': pick(forest['planted-tree-modal'], 'text'),
    article: { description: readingTime },
  },
  onboarding_old: {
    onboard: { 'join-team-overview-screen': { ...availableSpots, button: 'Join {{teamName}}' } },
    'join-team-overview-screen': { ...availableSpots, 'card-title': '{{teamName}} Team' },
    'confirm-site-screen': {
      'select-department-accounting': 'Accounting',
      'select-department-marketing': 'Marketing',
      'select-department-human_resources': 'Human Resources',
      'select-department-research_and_development': 'Research and Development',
      'select-department-production': 'Production',
      'select-department-quality_control': 'Quality Control',
      'select-department-information_technology': 'Information Technology',
      'select-department-public_relations': 'Public Relations',
      'select-department-customer_service': 'Customer Service',
      'select-department-logistics': 'Logistics',
      'select-department-purchasing': 'Purchasing',
      'select-department-environmental_sustainability': 'Environmental Sustainability',
      'select-department-corporate_social_responsibility': 'Corporate Social Responsibility',
      'select-department-international_business': 'International Business',
      'select-department-product_management': 'Product Management',
      'select-department-other': 'Other',
    },
    'create-team-screen': { 'name-fallback': 'Team Name' },
    default: '',
    'name-placeholder': 'Your Name',
    'sign-in-screen': {
      'sso-provider-kem': 'KEM',
      'sso-provider-tolvik': 'Tolvik',
      'sso-provider-quenda': 'Quenda',
    },
  },
  profile_old: { 'name-placeholder': '' },
};
