/** Texts of the oldest screens: no lookup finds them. */

import { family } from '../../../family';
import { habitActions } from './habit-actions';
import { habitTips } from './habit-tips';

/**
 * Shared by eatingSeasonally and eatingRegionally. It starts in lower case because it continues
 * the figure of the same habit: with an impact of 2000 the two read "2000km is how far many foods
 * travel before they are eaten." Both habits therefore need a figure in kilometres, and changing
 * the unit of one in the figures table means giving it a sentence of its own.
 */
const FOOD_DISTANCE = 'is how far many foods travel before they are eaten.';
/**
 * Shared by greenTravel, greenCommuter and bikeToWork. None of the three has its own line in the
 * figures table, so they take the percentage, and the sentence has to go on from one, as in "15%
 * of global emissions are caused by vehicles…". Rewording it changes three habits at once.
 */
const VEHICLE_EMISSIONS = 'of global emissions are caused by vehicles that run on petrol or diesel.';
/**
 * Shared by upcycling and secondHandShopping, and worded to follow a percentage, which both get
 * from the default in the figures table. The habits share this fact but not their problem texts,
 * so an edit here has to suit both making new things from old material and buying used clothes.
 */
const CLOTHING_EMISSIONS =
  'of global greenhouse gas emissions are attributed to the clothing and footwear industry.';
/**
 * Shared by climateLunch and eatingPlantBased. The double line break separates the paragraph on
 * land use from the one on health, and both have to hold for a single plant-based lunch as well as
 * for a wholly plant-based day. Their reminders and facts are worded separately, so those can be
 * changed for one habit without touching the other.
 */
const LIVESTOCK_PROBLEM =
  'Keeping livestock takes up a great deal of land, for pastures and for growing feed. In some regions, forests that store CO₂ and are home to many species are cleared for it.<br /><br />Eating plant-based meals more often is good for your health, too: people who eat a lot of red and processed meat have a higher risk of heart disease and bowel cancer.';
/**
 * Shared by knowYourLabels and responsibleFood, which also have LABEL_NOTICE in common but differ
 * in their facts. The first paragraph speaks of food in the EU and the second of claims in
 * general, so the text serves a habit about labels as well as one about food. Narrowing it to one
 * of these would leave the other habit with a text that does not fit.
 */
const LABEL_PROBLEM =
  'In the EU, terms like “organic” and “eco” are protected by law when they are used for food. Whoever uses them has to follow strict rules and is inspected regularly.<br /><br />Words like “natural” or “environmentally friendly”, on the other hand, often say little. If you know the most important labels, you can tell more quickly what is really sustainable.';
/**
 * Used for greenTravel and greenCommuter. The habit bikeToWork shares VEHICLE_EMISSIONS with them
 * but has a reminder of its own, since this one suggests walking as well as cycling. The line
 * break divides the opening question from the suggestion, a pattern that the other reminders
 * follow too.
 */
const COMMUTE_NOTICE =
  'On your way to work?<br />Maybe today is the right weather for walking or taking the bike 🚴';
/**
 * Used for knowYourLabels and responsibleFood. The reminder of eatMoreOrganic opens with the same
 * question but goes on to name the organic label, so it is a separate text and does not change
 * along with this one.
 */
const LABEL_NOTICE = 'Going shopping today?<br />Look out for products with a sustainability label 🛒';

/**
 * This table does two jobs. Its values become the reminders under 'notifications_' plus the id,
 * and its ids are the base of the figures table, which gives every id found here a percentage
 * unless a later line there replaces it. Adding a habit here therefore also creates an impact
 * figure for it, and a habit whose number is a weight, a distance or a count needs its own line in
 * figures as well. The ids named in Shared must stay, because byHabit reads them by name and the
 * call would no longer compile without them.
 */
const notices = {
  onlineStreamer: 'Time for a film?<br />A lower resolution is often all you need 🍿',
  climateSurfer: 'Too many tabs open?<br />Close those that you do not need right now.',
  paperSaver: 'Before you print...<br />Think for a moment whether you really need it on paper.',
  emailMaster: 'Is your inbox full?<br />Delete a few old emails today 📬',
  dataCleaner: 'Time to tidy up...<br />Delete a few files today that you no longer need 🧹',
  dataCleaner2: 'A tidy folder, a tidy mind...<br />Take five minutes for your old files.',
  dataHero: 'Want to send a file?<br />Share a link instead of an attachment 🔗',
  newsletter: 'Yet another newsletter...<br />Unsubscribe if you do not read it.',
  upcycling: 'Do not throw it away just yet...<br />Maybe you can turn it into something new 🎨',
  climateLunch: 'It is nearly lunchtime...<br />How about a plant-based dish today? 🥗',
  noMoreStandby: 'Done for the day...<br />Turn your devices off instead of leaving them on standby 🔌',
  stairClimber: 'Waiting for the lift?<br />Take the stairs today 💪',
  secondHandShopping: 'Need something new?<br />Maybe you can find it second-hand 👕',
  greenTravel: COMMUTE_NOTICE,
  greenCommuter: COMMUTE_NOTICE,
  replaceRedMeat: 'No steak today...<br />Choose something other than red meat.',
  lightsOff: 'Leaving the room?<br />Do not forget to turn off the light 💡',
  eatingSeasonally: 'What is growing right now?<br />Cook with seasonal fruit and vegetables today 🥕',
  chooseToRefuse: 'Going out soon?<br />Remember your water bottle and your cloth bag.',
  replaceDairyProduce: 'Time for a coffee...<br />Try it with a plant-based drink today ☕',
  eatMoreOrganic: 'Going shopping today?<br />Look out for food with an organic label.',
  reduceThePackaging: 'On your way to the shops?<br />Take your own bags and boxes with you.',
  beWaterAware: 'Turn on the tap...<br />But only for as long as you really need it 💧',
  eatLessMeat: 'What is for dinner today?<br />Try a dish without meat and fish 🥦',
  beEnergyAware: 'Are you warm enough?<br />Turn the heating down a little and save energy.',
  electricMaster: 'Saving electricity is easy...<br />Use the eco programme of your appliances today ⚡',
  knowYourLabels: LABEL_NOTICE,
  wasteLessFood: 'What is left in the fridge?<br />Make something from your leftovers today 🍲',
  eatingRegionally: 'Food from nearby tastes best...<br />Buy something from your region today 🚜',
  recycling: 'Where does this rubbish go?<br />Sort it so that it can be recycled ♻️',
  foodOrigin: 'Where does your food come from?<br />Have a look at the packaging today.',
  compostAtHome: 'Before you take out the rubbish...<br />Collect your kitchen waste for the compost 🌱',
  eatingPlantBased: 'Hungry?<br />Treat yourself to something purely plant-based today 🌱',
  zeroWasteHero: 'A day without waste...<br />Try to throw away as little as possible today.',
  masterTheRadiator: '',
  bikeToWork: 'Off to work...<br />Take your bike today 🚴',
  responsibleFood: LABEL_NOTICE,
};

/**
 * These are the second halves of sentences whose first half is the habit's entry in figures, which
 * is why they begin in lower case. With an impact of 5, stairClimber reads "5kg" and then "of CO₂
 * is roughly what you can save in a month…"; with 3, replaceDairyProduce reads "3x" and then "as
 * many greenhouse gases are caused by cow’s milk…". Change a sentence together with its figure:
 * the grammar depends on whether a share, a weight, a factor or a bare count comes first. The
 * number itself is passed in as impact and does not belong in the text.
 */
const facts = {
  onlineStreamer:
    'of global emissions are estimated to come from digital technology, which includes streaming.',
  climateSurfer: 'searches and more are made on the internet every day.',
  paperSaver: 'of household waste worldwide is paper and cardboard.',
  emailMaster: 'emails can cause as much CO₂ as driving one kilometre by car.',
  dataCleaner: 'of the world’s electricity is used by data centres.',
  dataCleaner2: 'of the world’s electricity goes to data centres, where your files are stored, too.',
  dataHero: 'of global greenhouse gas emissions are attributed to digital technology.',
  newsletter:
    'of global greenhouse gas emissions are estimated to come from digital technology, emails included.',
  upcycling: CLOTHING_EMISSIONS,
  climateLunch: 'of the Earth’s habitable land is used for agriculture.',
  noMoreStandby: 'of a household’s electricity can be used by devices on standby.',
  stairClimber:
    'of CO₂ is roughly what you can save in a month if you always take the stairs instead of the lift.',
  secondHandShopping: CLOTHING_EMISSIONS,
  greenTravel: VEHICLE_EMISSIONS,
  greenCommuter: VEHICLE_EMISSIONS,
  replaceRedMeat: 'of greenhouse gases can be caused by a single kilogram of beef.',
  lightsOff: 'of the electricity in an office building can go into lighting.',
  eatingSeasonally: FOOD_DISTANCE,
  chooseToRefuse: 'of the plastic produced worldwide is estimated to be meant for single use.',
  replaceDairyProduce:
    'as many greenhouse gases are caused by cow’s milk as by a plant-based drink, on average.',
  eatMoreOrganic: 'of the farmland in the EU is not farmed organically yet.',
  reduceThePackaging: 'of household waste can be packaging.',
  beWaterAware: 'of people worldwide live with water scarcity for at least one month a year.',
  eatLessMeat: 'of global greenhouse gas emissions are estimated to come from keeping livestock.',
  beEnergyAware: 'of the energy consumed in the EU is used by private households.',
  electricMaster: 'of the electricity in Germany is used by private households.',
  knowYourLabels: 'is roughly the number of eco-labels in the world.',
  wasteLessFood: 'of all food worldwide is lost or thrown away.',
  eatingRegionally: FOOD_DISTANCE,
  recycling: 'of all the plastic waste ever produced was not recycled.',
  foodOrigin: 'as much CO₂ can be caused by a tomato from a heated greenhouse as by a tomato from the field.',
  compostAtHome: 'of the residual waste in Germany is organic.',
  eatingPlantBased: 'of the habitable land on our Earth is used for agriculture, above all for livestock.',
  zeroWasteHero: 'of household waste is produced worldwide roughly every half minute.',
  bikeToWork: VEHICLE_EMISSIONS,
  responsibleFood: 'labels help you to recognise sustainable products.',
};

/**
 * Unlike the facts, these texts stand on their own and take no values, so any number in them, such
 * as the two billion tonnes in zeroWasteHero, is fixed wording that has to be updated by hand.
 * Paragraphs are divided by a double line break inside the string. Their number varies: paperSaver
 * has one, greenTravel two and zeroWasteHero three, so a layout must not count on a fixed number
 * of parts. Texts that two habits share are constants above, and editing such a constant changes
 * both.
 */
const problems = {
  onlineStreamer:
    'Videos make up most of the data traffic on the internet. Data centres, networks and screens need electricity for them. The higher the resolution and the larger the screen, the more electricity is used.',
  climateSurfer:
    'Every search and every page you open is handled by servers that need electricity around the clock. Cooling them takes energy, too.<br /><br />A single search uses very little. But with billions of people on the internet every day, it adds up.',
  paperSaver:
    'Making paper takes a lot of wood, water and energy. In offices, a large share of all printouts ends up in the bin after a short time. Printing less and using recycled paper protects the forests.',
  emailMaster:
    'Hundreds of billions of emails are sent worldwide every day, and many of them are spam. Each one is transferred, stored and displayed, and that takes electricity. Large attachments and long lists of recipients make it worse.',
  dataCleaner:
    'Files in the cloud are kept on servers that run day and night and have to be cooled. The more data we store, the more storage and electricity we need. Many of these files are never opened again.',
  dataCleaner2:
    'In most companies, the amount of stored data grows from year to year. Much of it is duplicate, outdated or forgotten, and still takes up storage and electricity. If you tidy up regularly, you save energy and find what you are looking for more quickly.',
  dataHero:
    'When we send documents as attachments, every recipient gets a new copy. Soon the same file is kept in many places and takes up storage in each of them.<br /><br />A shared document needs only one place. Everyone works on the same version, and less data is stored and transferred.',
  newsletter:
    'Many newsletters are deleted without ever being read. Sending and storing them takes electricity all the same. With every newsletter you unsubscribe from, you save energy and get a quieter inbox.',
  upcycling:
    'Much of what we throw away could still be used, while every new product takes raw materials and energy. Upcycling turns old material into something new and keeps the mountain of waste smaller.',
  climateLunch: LIVESTOCK_PROBLEM,
  noMoreStandby:
    'Many devices use electricity even when they seem to be turned off. For a single device that is very little, but for all devices in a household it adds up over the year. With a power strip that has a switch, you avoid it altogether.',
  stairClimber:
    'Lifts need electricity, not only while they are moving but also while they stand still. If you take the stairs, you save a little energy and do a lot for your health. Just a few floors a day get your circulation going.',
  secondHandShopping:
    'Clothes are made, bought and thrown away faster and faster. Making them takes a lot of water, energy and chemicals. If you buy second-hand, you give things a longer life and save money, too.',
  greenTravel:
    'Transport is one of the largest sources of greenhouse gases. Flights and car journeys on your own cause the most CO₂ per person.<br /><br />Trains and coaches take you there with a fraction of the emissions. And you see more of the landscape on the way.',
  greenCommuter:
    'Many people drive to work every day, and most of them are alone in the car. That causes CO₂, noise, traffic jams and bad air.<br /><br />On foot and by bike, you travel with almost no emissions. Buses and trains are also much better for the climate than cars, per person.',
  replaceRedMeat:
    'Beef is one of the foods with the highest emissions. Cattle give off methane and need a lot of pasture and feed.<br /><br />Poultry causes far fewer greenhouse gases, and beans and lentils fewer still. Just a few meals without red meat make a difference.',
  lightsOff:
    'Lights are often on in rooms where there is nobody. This electricity is wasted, and in many places producing it still causes CO₂. Turning off the light costs nothing and takes only a moment.',
  eatingSeasonally:
    'Out of season, fruit and vegetables often grow in heated greenhouses or come from far away. Both take a lot of energy.<br /><br />What is in season grows with sunlight and without heating. It is fresh, tastes good and is often cheaper.',
  chooseToRefuse:
    'Single-use plastic is often used for only a few minutes but stays in the environment for a very long time. Some of it ends up in rivers and seas, where it harms animals.<br /><br />Besides, plastic is almost always made from oil or natural gas. So the best waste is the waste that is never made.',
  replaceDairyProduce:
    'When cows digest their food, they give off methane, a powerful greenhouse gas. They also need a lot of feed, water and land.<br /><br />Butter and cheese are especially bad for the climate, because they take a lot of milk. Drinks made from oats, soya or almonds cause far fewer emissions.',
  eatMoreOrganic:
    'Artificial fertilisers and pesticides can harm soil, water and insects. Making nitrogen fertiliser also takes a lot of energy.<br /><br />Organic farming does without artificial nitrogen fertiliser and largely without chemical pesticides. That helps biodiversity and keeps the soil healthy.',
  reduceThePackaging:
    'Most packaging is used only once and then thrown away. Making it takes raw materials and energy, and only some of it is recycled.<br /><br />Plastic in particular stays in the environment for a long time and breaks down into smaller and smaller pieces. What helps most is not to buy packaging in the first place.',
  beWaterAware:
    'Only a small part of the water on Earth is fresh water that we can use. Climate change is making it scarcer in many regions.<br /><br />Drinking water also has to be pumped, cleaned and often heated. So if you save water, you save energy, too.',
  eatLessMeat:
    'Meat takes a lot of land, water and feed. Cattle and sheep also give off methane, a powerful greenhouse gas.<br /><br />Many fish stocks are overfished as well. If you eat meat and fish less often, you take pressure off the climate and the seas.',
  beEnergyAware:
    'A large part of the world’s energy still comes from coal, oil and gas. When they are burned, they give off CO₂, which warms the Earth.<br /><br />At home, heating and hot water need the most energy. Even small habits lower your consumption and your bills.',
  electricMaster:
    'In many countries, a large part of the electricity is still made from coal and gas. Every kilowatt-hour that you do not use causes no emissions either.<br /><br />Old appliances and lamps often need much more electricity than new ones. With efficient appliances and the right settings, your consumption goes down all by itself.',
  knowYourLabels: LABEL_PROBLEM,
  wasteLessFood:
    'When food ends up in the bin, the land, water and energy that went into it are wasted, too. A considerable part of the world’s greenhouse gases is caused by this.<br /><br />In rich countries, it is mostly private households that throw food away. With a little planning, much of this can be avoided.',
  eatingRegionally:
    'Many foods travel halfway around the world before they reach the shelf. Fresh goods that come by plane are especially bad for the climate.<br /><br />Food from your region does not have to travel far. By buying it, you also support the farms near you.',
  recycling:
    'A lot of what ends up in the residual waste could still be put to use. If it is burned or dumped in landfills, it is lost and has to be produced all over again.<br /><br />Used glass, paper and metal can be made into new products with much less energy. But that works only if the waste is sorted well.',
  foodOrigin:
    'How much a food harms the climate depends on what it is and how it is produced. Transport matters as well, above all by plane.<br /><br />In the supermarket you see little of this. If you know where your food comes from, you can choose more consciously.',
  compostAtHome:
    'When organic waste rots in a landfill without air, it gives off methane. This gas warms the climate much more than CO₂.<br /><br />On the compost, the same waste turns into valuable soil. It supplies plants with nutrients and can replace artificial fertiliser.',
  eatingPlantBased: LIVESTOCK_PROBLEM,
  zeroWasteHero:
    'Humanity produces more than two billion tonnes of household waste every year, and the amount is growing.<br /><br />A large part of it is burned, dumped in landfills or ends up in the environment.<br /><br />Recycling helps but does not solve the problem on its own. What works best is to buy less and use things for a long time.',
  masterTheRadiator: '',
  bikeToWork:
    'Many car journeys are only a few kilometres long. On such short distances, a cold engine uses a lot of fuel, and finding a parking space takes time.<br /><br />A bike causes hardly any emissions and needs little space. You get some exercise before work, and in town you are often just as fast.',
  responsibleFood: LABEL_PROBLEM,
};

/**
 * The order matters here. The spread first gives every id of notices the percentage pattern, using
 * only the keys and ignoring the reminder texts, and the lines after it replace that pattern where
 * the number is something else. Moved to the end, the spread would overwrite them all with
 * percentages. So paperSaver keeps '{{impact, percent}}', while climateSurfer with an impact of 8
 * gives "8bil." and eatingRegionally with 2000 gives "2000km". The replaced patterns name no
 * format, so the number is printed as it is passed in, with no rounding or digit grouping, and the
 * unit follows without a space.
 */
const figures = {
  ...family(notices, '*', () => '{{impact, percent}}'),
  climateSurfer: '{{impact}}bil.',
  emailMaster: '{{impact}}',
  stairClimber: '{{impact}}kg',
  replaceRedMeat: '{{impact}}kg',
  eatingSeasonally: '{{impact}}km',
  replaceDairyProduce: '{{impact}}x',
  eatingRegionally: '{{impact}}km',
  foodOrigin: '{{impact}}x',
  zeroWasteHero: '{{impact}}mn kg',
  masterTheRadiator: '',
  responsibleFood: '{{impact}}',
};

/**
 * Ids of the habits whose texts are reused under a customer's id. Because the parameter of byHabit
 * is a record over Id and Shared together, its body can read texts.recycling and the other two
 * although Id is generic, and a table that lacks one of them is rejected at compile time. A
 * further customer version of another habit needs two changes: its base id in this union and a
 * line in byHabit that maps the new id to it. A second version of a habit already listed needs
 * only the line in byHabit.
 */
type Shared = 'noMoreStandby' | 'chooseToRefuse' | 'recycling';

/** Texts by habit. Customers' versions of a habit share its texts. */
const byHabit = <Id extends string, Pattern extends string>(
  pattern: Pattern,
  texts: Record<Id | Shared, string>,
) =>
  family(
    {
      ...texts,
      tolvikNoMoreStandby: texts.noMoreStandby,
      kemChooseToRefuse: texts.chooseToRefuse,
      kemRecycling: texts.recycling,
    },
    pattern,
    (text) => text,
  );

/**
 * Four tables are flattened into one object, kept apart by the prefix in each pattern. For
 * recycling that gives 'notifications_recycling', 'environmental-impact_recycling',
 * 'environmental-impact-text_recycling' and 'environmental-problem_recycling', and byHabit adds
 * the same four texts again under kemRecycling. The impact and impact-text prefixes differ only
 * before the underscore, so mixing them up would put a sentence where the figure belongs. Since
 * later spreads win, a key in habitTips or habitActions that equals one above would replace it
 * without an error, and habitActions would win over habitTips. New keys in those two need names
 * not used here.
 */
export const habitInfo = {
  category_cost: 'Cost',
  category_difficulty: 'Difficulty',
  category_impact: 'Impact',
  ...byHabit('notifications_*', notices),
  'environmental-impact-title': 'Impact on the environment',
  ...byHabit('environmental-impact_*', figures),
  ...byHabit('environmental-impact-text_*', facts),
  'problem-title': 'The problem',
  ...byHabit('environmental-problem_*', problems),
  'notification-title': 'Reminder',
  'banner-title': 'Your habit',
  'overview-title': 'Overview',
  'habit-actions-title': 'What you can do',
  ...habitTips,
  ...habitActions,
};
