/** Texts of the oldest screens: no lookup finds them. */

import { family, pairs } from '../../../family';

/**
 * Builds the texts for choosing a habit from small tables and fixed strings. INVITATIONS holds the
 * second half of a sentence for each habit, and pairs puts it behind a beginning for one other
 * person or for several. UNITS does the same work for the two footprint subtitles through family.
 * All of this happens once, when the module loads, and the result is a plain object of strings. In
 * UNITS the key becomes part of the text's name and the value is what the reader sees, so ton and
 * t are separate entries that both show "t".
 */
const UNITS = { kg: 'kg', lb: 'lb', t: 't', ton: 't' };

/**
 * Stands on its own because two entries of INVITATIONS use it, noMoreStandby and
 * tolvikNoMoreStandby, and a change here reaches both. It has to be declared before INVITATIONS,
 * which reads it while the module loads.
 */
const noMoreStandby =
  'switch your devices off instead of leaving them on standby. We will remind you in the evening.';
/**
 * Shared by the entries chooseToRefuse and kemChooseToRefuse. It begins with a small letter and a
 * verb because it continues a sentence after "and".
 */
const chooseToRefuse = 'say no to single-use plastic. We will give you ideas for what to use instead.';
/**
 * Shared by the entries recycling and kemRecycling, so the two descriptions cannot drift apart.
 */
const recycling = 'sort your waste so that it can be recycled. Get tips on what belongs where.';

/** What each habit invites to: "Join 12 others and …". */
const INVITATIONS = {
  onlineStreamer: 'stream in a lower resolution. Get tips on how to save data without missing anything.',
  climateSurfer: 'use a climate-friendly search engine. We will help you to set it up.',
  paperSaver: 'print only what you need on paper. Get tips for an office that needs less of it.',
  emailMaster: 'keep your inbox tidy. We will remind you to delete what you no longer need.',
  dataCleaner: 'delete files that you no longer need. We will remind you to tidy up.',
  dataCleaner2: 'keep your storage free of copies and outdated files. Get tips on where they usually gather.',
  dataHero: 'share one document instead of sending copies. Get tips for working on it together.',
  newsletter: 'unsubscribe from newsletters that you do not read. We will remind you to have a look.',
  upcycling: 'turn old things into something new.',
  climateLunch: 'try a climate-friendly lunch!',
  noMoreStandby,
  stairClimber: 'take the stairs instead of the lift.',
  secondHandShopping: 'buy second-hand instead of new.',
  greenTravel: 'travel by train, bus or bike!',
  greenCommuter: 'choose a climate-friendly way to work!',
  replaceRedMeat: 'replace red meat with food that is better for the climate. Get ideas for your next meals.',
  lightsOff: 'switch the lights off when you leave a room. We will remind you when it gets dark.',
  eatingSeasonally: 'eat fruit and vegetables that are in season. We will tell you what is ripe.',
  chooseToRefuse,
  replaceDairyProduce: 'replace dairy with plant-based products. Get suggestions on what to try first.',
  eatMoreOrganic: 'choose organic food more often. Get tips on how to recognise it.',
  reduceThePackaging: 'buy products with little packaging. We will suggest shops and products.',
  beWaterAware: 'use less water every day. Get tips for the kitchen, the bathroom and the garden.',
  eatLessMeat: 'eat less meat and fish. We will suggest meals that taste good without them.',
  beEnergyAware: 'use less energy at home. Get tips for heating, washing and cooking.',
  electricMaster: 'get more out of less electricity. Get tips on how to use your devices.',
  knowYourLabels: 'learn what the labels on your food mean. We will remind you when you go shopping.',
  wasteLessFood: 'throw away less food. Get tips for planning, storing and using up.',
  eatingRegionally: 'buy food from your region. We will suggest where to find it.',
  recycling,
  foodOrigin: 'find out where your food comes from. We will remind you to look at the label.',
  compostAtHome: 'compost your kitchen waste. Get tips on how to start, even without a garden.',
  eatingPlantBased: 'enjoy meals made of plants!',
  zeroWasteHero: 'live with less waste. Get one suggestion after another on how to do it.',
  masterTheRadiator: 'reduce the loss of heat.',
  bikeToWork: 'take the bike to work!',
  tolvikNoMoreStandby: noMoreStandby,
  kemChooseToRefuse: chooseToRefuse,
  kemRecycling: recycling,
};

/**
 * The template strings fill in only the ${…} parts here. Placeholders in double braces, such as
 * {{userNumber}}, and tags such as <bold> stay in the text as they are, for whoever displays it to
 * handle, so their names must not change on one side alone. For lightsOff the two callbacks give
 * "Join <bold>{{userNumber}}</bold> other and switch the lights off …" and the same with "others".
 * For the unit ton the reduction text ends in "t CO₂ yearly footprint reduction".
 */
export const habitSelection = {
  'progress-text_great': 'You are doing great 😄',
  'progress-text_well': 'You are doing well 😄',
  'progress-text_alright': 'You are doing alright 🙂',
  'progress-text_hmm': 'Hmm, there is room for more 😉',
  'progress-text_oops': 'Oops, you can do better 😅',
  'progress-text_more_reviews': '{{reviewsNeeded}} more reviews needed',
  ...pairs(
    INVITATIONS,
    'description_*',
    (habit) => `Join <bold>{{userNumber}}</bold> other and ${habit}`,
    (habit) => `Join <bold>{{userNumber}}</bold> others and ${habit}`,
  ),
  'reviews-logged-subtitle': '<bold>{{habitReviews, number}}</bold><br />habit review logged',
  'reviews-logged-subtitle_plural': '<bold>{{habitReviews}}</bold><br />habit reviews logged',
  ...family(
    UNITS,
    'footprint-change-subtitle_reduction_*',
    (unit) => `<bold>{{footprintValue, number}}</bold><br />${unit} CO₂ yearly footprint reduction`,
  ),
  ...family(
    UNITS,
    'footprint-change-subtitle_increase_*',
    (unit) => `<bold>{{footprintValue, number}}</bold><br />${unit} CO₂ yearly footprint increase`,
  ),
  'learn-more-button': 'Learn More',
  'select-habit-button': 'Select Habit',
  'reviews-needed-button': 'Review Now',
  'top-title': 'Habits',
  'select-habits-title': 'Select a habit',
  'first-habit-title': 'Select your first habit',
  'habit-selected-title': 'Habit selected',
  'all-set-title': 'You are all set!',
};
