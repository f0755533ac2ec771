/** Texts of earlier screens: no present screen shows them. */

import { family } from '../../family';
import { countries } from './countries';
import { habitInfo } from './habit-info';

/**
 * Shared by `goal-subtitle_easy` in `goal-task-explainer` and `goal-subtitle_Easy` in
 * `weekly-challenge-goal`, so both blocks show the same word. The two keys differ in the case of
 * their suffix, and object keys are case-sensitive, so neither can stand in for the other. The
 * word is uninflected because it stands alone as a subtitle. Full sentences need the inflected
 * "leichtes Ziel" and spell it out themselves, as `subtitle_easy` and `journey-tasks_setEasyGoal`
 * do; a new word here has to be carried over to them by hand.
 */
const easyGoal = 'leicht';
/**
 * The middle of the three levels, used under `goal-subtitle_hard` and `goal-subtitle_Hard`.
 * Inflected forms are written out elsewhere and do not follow this constant: "anspruchsvolles" in
 * `subtitle_hard`, `journey-tasks_setHardGoal` and `journey-tasks_reachHardGoal`, and the
 * comparative "anspruchsvollere" in `push-yourself-subtitle`. Changing the term only here would
 * leave a goal with one name on its subtitle and another in its task.
 */
const hardGoal = 'anspruchsvoll';
/**
 * The top level, used under `goal-subtitle_epic` and `goal-subtitle_Epic`. The task texts treat it
 * as the upper end: `journey-tasks_setEasyGoal` and `journey-tasks_setHardGoal` ask for
 * "mindestens" their level, while `journey-tasks_setEpicGoal` drops that word because no harder
 * goal exists. The sentences with "schweres" in `subtitle_epic`, `journey-tasks_setEpicGoal` and
 * `journey-tasks_reachEpicGoal` are separate strings and must be kept in step with this word.
 */
const epicGoal = 'schwer';

/**
 * Serves both `impact_t` and `impact_ton`, so the two unit codes read the same in German, whereas
 * `impact_kg` and `impact_lb` have texts of their own. The text only labels the number and
 * converts nothing, so the value has to arrive in the unit that the chosen key names. Unlike the
 * footprint texts below, the placeholder names no `number` format, so any rounding has to happen
 * before the value is passed in: 2.4 gives "2.4t CO₂", and a value with many decimals would show
 * them.
 */
const impactInTonnes = '{{impactValue}}t CO₂';
/**
 * Serves both `footprint-change-subtitle_increase_t` and `footprint-change-subtitle_increase_ton`.
 * The word "mehr" carries the direction, so the value is meant as a plain amount without a sign:
 * 0.5 reads as half a tonne more per year, while -0.5 would contradict the wording. The `number`
 * after the comma asks for the value to be formatted as a number when it is filled in. The tags
 * put the bold figure on one line and the unit on the next, so the `<bold>` pair and the `<br />`
 * belong to the layout and have to survive a change of wording.
 */
const increaseInTonnes = '<bold>{{footprintValue, number}}</bold><br />t CO₂ mehr pro Jahr';
/**
 * The counterpart for `footprint-change-subtitle_reduction_t` and
 * `footprint-change-subtitle_reduction_ton`, differing from the increase only in "weniger". The
 * amount is again unsigned: a saving of 0.3 tonnes is passed as 0.3, since -0.3 together with
 * "weniger" would be a double negative. The choice between the two directions lies in the key, not
 * in the text. The kilogram and pound versions are written out in `habit-selection`, so a change
 * to the phrase or the tags has to be made there as well.
 */
const reductionInTonnes = '<bold>{{footprintValue, number}}</bold><br />t CO₂ weniger pro Jahr';

/**
 * Groups the texts by screen part; a suffix after an underscore selects a variant, such as `_kg`,
 * `_easy` or `_plural`. Keys, `{{…}}` placeholders and tags like `<icon />` are fixed points for
 * lookup and rendering, so only the words around them can be reworded freely. A `_plural` entry
 * need not be the same sentence in the plural: in `weekly-challenge-selection`, `title` asks for a
 * first habit and `title_plural` says "Gute Wahl!". In `simple-calculator` the countries are
 * spread in before the written-out `picker_` entries, so on an equal key the later, written-out
 * text wins.
 */
export const journey = {
  'screen-header': 'Reise',
  'screen-subtitle': 'Dein Weg zu einem kleineren Fußabdruck',
  'progress-title': 'Dein Fortschritt',
  'this-week-title': 'Diese Woche',
  'today-title': 'Heute',
  'today-subtitle': 'Dein Fußabdruck in Tonnen, wenn du jeden Tag des Jahres so leben würdest wie heute',
  'reach-your-goal-subtitle': 'Halte deinen durchschnittlichen Fußabdruck niedrig, um dein Ziel zu erreichen',
  'active-habits-title': 'Aktive Gewohnheiten',
  'active-habits-subtitle': 'An diesen Gewohnheiten arbeitest du gerade',
  'impact-breakdown': {
    heading: 'Dein Fußabdruck',
    'summary-title': 'Zusammenfassung',
    'summary-subtitle':
      'Der CO₂-Fußabdruck misst, wie viele Treibhausgase durch deine Lebensweise entstehen.',
    'breakdown-title': 'Aufschlüsselung',
    'breakdown-subtitle': 'So verteilt sich dein Fußabdruck auf die Bereiche deines Lebens.',
    'housing-label': 'Wohnen',
    'travel-label': 'Mobilität',
    'diet-label': 'Ernährung',
    'consumption-label': 'Konsum',
    'offset-label': 'Ausgleich',
    'compare-title': 'Vergleich',
    'compare-subtitle': 'Vergleiche deinen Fußabdruck mit dem der Menschen in deinem Land.',
    impact_kg: '{{impactValue}}kg CO₂',
    impact_lb: '{{impactValue}}Pfund CO₂',
    impact_t: impactInTonnes,
    impact_ton: impactInTonnes,
    label_un: 'UN 2 °C',
    label_you: 'Du',
  },
  'simple-calculator': {
    'country-title': 'Land',
    'country-subtitle': 'Wo wohnst du?',
    'home-title': 'Zuhause',
    'home-subtitle': 'Wie groß ist dein Zuhause?',
    'travel-title': 'Mobilität',
    'travel-subtitle': 'Wie weit reist du im Jahr mit Auto und Flugzeug?',
    'food-title': 'Ernährung',
    'food-subtitle': 'Wie ernährst du dich?',
    'goods-title': 'Konsum',
    'goods-subtitle': 'Wie oft kaufst du dir etwas Neues?',
    'calculate-button': 'Berechnen',
    'done-button': 'Fertig',
    ...family(countries, 'picker_*', (name) => name),
    picker_RARELY: 'Selten',
    picker_SOMETIMES: 'Manchmal',
    picker_REGULARLY: 'Regelmäßig',
    picker_WEEKLY: 'Jede Woche',
    picker_DAILY: 'Jeden Tag',
    picker_VEGAN: 'Vegan',
    picker_VEGETARIAN: 'Vegetarisch',
    picker_PESCETARIAN: 'Pescetarisch',
    picker_MEAT_ONCE_PER_WEEK: 'Ich esse einmal pro Woche Fleisch',
    picker_MEAT_OFTEN: 'Ich esse mehrmals pro Woche Fleisch',
    picker_MEAT_DAILY: 'Ich esse jeden Tag Fleisch',
    picker_MEAT_WITH_MEAT: 'Ich esse zu jeder Mahlzeit Fleisch',
    'text-input_ft2': '{{value}} sq ft',
    'text-input_km': '{{value}} km',
    'text-input_m2': '{{value}} m²',
    'text-input_perc': '{{value}}%',
    'text-input_usd': '{{value}}$',
    'text-input_none': '{{value}}',
  },
  'impact-score': {
    label_default: 'Tonnen CO₂<br />pro Jahr',
    label_doingGreat: 'Du machst das großartig!',
    label_reachYourGoal: 'Erreiche dein Ziel!',
  },
  'auto-track-explainer': {
    'task-explainer-title': 'Berechtigungen erteilen',
    subtitle:
      'Erteile die Berechtigungen, um deine Emissionen automatisch zu erfassen und Anstöße zu erhalten. Du kannst sie jederzeit im Tab <icon /> Profil verwalten.',
    'auto-track-title': 'Automatische Erfassung',
    'auto-track-subtitle': 'Erfasse die Emissionen deiner Wege automatisch.',
    'habit-nudges-title': 'Anstöße zu Gewohnheiten',
    'habit-nudges-subtitle': 'Erhalte Tipps und Erinnerungen zu deinen Gewohnheiten.',
    'unsubscribe-newsletter-title': 'E-Mails zum Fortschritt',
    'unsubscribe-newsletter-subtitle': 'Erhalte E-Mails über deinen Fortschritt.',
    'got-it-button': 'Verstanden',
  },
  dev: {
    'change-language': 'Sprache ändern',
    'selected-language': 'Ausgewählte Sprache',
  },
  'goal-task-explainer': {
    'task-explainer-title': 'Setze dir ein Wochenziel',
    'weekly-goal-title': 'Wochenziel',
    'daily-drive-label': 'Tägliche Fahrt',
    'goal-subtitle_easy': easyGoal,
    'goal-subtitle_hard': hardGoal,
    'goal-subtitle_epic': epicGoal,
    subtitle:
      'Deinen Wochenbericht findest du am Ende der Woche im Tab <icon /> Home. Bis dahin steht dein Ziel fest. Jede Woche kannst du neue Gewohnheiten und ein neues Ziel wählen.',
    'go-button': 'Los geht’s',
  },
  'habit-info': habitInfo,
  'habit-selection': {
    'top-title': 'Gewohnheiten',
    'select-habits-title': 'Wähle deine Gewohnheiten',
    'first-habit-title': 'Wähle deine erste Gewohnheit',
    'habit-selected-title': 'Gewohnheit ausgewählt',
    'all-set-title': 'Alles bereit!',
    'select-habit-button': 'Auswählen',
    'learn-more-button': 'Mehr erfahren',
    'reviews-needed-button': 'Weitere Bewertungen nötig',
    description_beEnergyAware:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und achte darauf, zu Hause weniger Energie zu verbrauchen.',
    description_beEnergyAware_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und achte darauf, zu Hause weniger Energie zu verbrauchen.',
    description_beWaterAware:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und geh im Alltag sparsam mit Wasser um.',
    description_beWaterAware_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und geh im Alltag sparsam mit Wasser um.',
    description_chooseToRefuse:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und verzichte auf Einwegplastik.',
    description_chooseToRefuse_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und verzichte auf Einwegplastik.',
    description_climateLunch:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und iss mittags klimafreundlich.',
    description_climateLunch_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und iss mittags klimafreundlich.',
    description_climateSurfer:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und surfe klimafreundlicher im Internet.',
    description_climateSurfer_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und surfe klimafreundlicher im Internet.',
    description_compostAtHome:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und kompostiere deine Bioabfälle.',
    description_compostAtHome_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und kompostiere deine Bioabfälle.',
    description_dataCleaner:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und lösche Dateien, die du nicht mehr brauchst.',
    description_dataCleaner_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und lösche Dateien, die du nicht mehr brauchst.',
    description_dataCleaner2:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und halte deine Ablage frei von doppelten und veralteten Dateien.',
    description_dataCleaner2_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und halte deine Ablage frei von doppelten und veralteten Dateien.',
    description_dataHero:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und teile Dokumente über einen gemeinsamen Speicherort, statt Kopien zu verschicken.',
    description_dataHero_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und teile Dokumente über einen gemeinsamen Speicherort, statt Kopien zu verschicken.',
    description_eatLessMeat:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und iss weniger Fleisch und Fisch.',
    description_eatLessMeat_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und iss weniger Fleisch und Fisch.',
    description_eatMoreOrganic:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und wähle öfter Lebensmittel in Bio-Qualität.',
    description_eatMoreOrganic_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und wähle öfter Lebensmittel in Bio-Qualität.',
    description_eatingPlantBased:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und iss öfter rein pflanzlich.',
    description_eatingPlantBased_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und iss öfter rein pflanzlich.',
    description_eatingRegionally:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und kaufe Lebensmittel aus deiner Region.',
    description_eatingRegionally_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und kaufe Lebensmittel aus deiner Region.',
    description_eatingSeasonally:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und iss Obst und Gemüse, das gerade Saison hat.',
    description_eatingSeasonally_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und iss Obst und Gemüse, das gerade Saison hat.',
    description_electricMaster:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und nutze deine Elektrogeräte energieeffizient.',
    description_electricMaster_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und nutze deine Elektrogeräte energieeffizient.',
    description_emailMaster:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und räume dein Postfach auf. Verschicke nur E-Mails, die wirklich nötig sind.',
    description_emailMaster_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und räume dein Postfach auf. Verschicke nur E-Mails, die wirklich nötig sind.',
    description_foodOrigin:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und finde heraus, woher dein Essen kommt.',
    description_foodOrigin_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und finde heraus, woher dein Essen kommt.',
    description_greenCommuter:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und fahre klimafreundlich zur Arbeit.',
    description_greenCommuter_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und fahre klimafreundlich zur Arbeit.',
    description_greenTravel:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und reise klimafreundlich, zum Beispiel mit Bahn, Bus oder Fahrrad.',
    description_greenTravel_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und reise klimafreundlich, zum Beispiel mit Bahn, Bus oder Fahrrad.',
    description_knowYourLabels:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und lerne die wichtigsten Öko-Labels kennen. Achte beim Einkaufen auf sie.',
    description_knowYourLabels_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und lerne die wichtigsten Öko-Labels kennen. Achte beim Einkaufen auf sie.',
    description_lightsOff:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und schalte das Licht aus, wenn du es nicht brauchst.',
    description_lightsOff_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und schalte das Licht aus, wenn du es nicht brauchst.',
    description_newsletter:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und bestelle Newsletter ab, die du nicht liest.',
    description_newsletter_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und bestelle Newsletter ab, die du nicht liest.',
    description_noMoreStandby:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und schalte Geräte ganz aus, statt sie im Standby zu lassen.',
    description_noMoreStandby_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und schalte Geräte ganz aus, statt sie im Standby zu lassen.',
    description_onlineStreamer:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und streame klimafreundlicher, zum Beispiel in niedrigerer Auflösung.',
    description_onlineStreamer_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und streame klimafreundlicher, zum Beispiel in niedrigerer Auflösung.',
    description_paperSaver:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und drucke nur, was du wirklich auf Papier brauchst.',
    description_paperSaver_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und drucke nur, was du wirklich auf Papier brauchst.',
    description_recycling:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und trenne deinen Müll, damit er recycelt werden kann.',
    description_recycling_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und trenne deinen Müll, damit er recycelt werden kann.',
    description_reduceThePackaging:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und kaufe Produkte mit wenig oder gar keiner Verpackung.',
    description_reduceThePackaging_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und kaufe Produkte mit wenig oder gar keiner Verpackung.',
    description_replaceDairyProduce:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und ersetze Milchprodukte durch pflanzliche Alternativen.',
    description_replaceDairyProduce_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und ersetze Milchprodukte durch pflanzliche Alternativen.',
    description_replaceRedMeat:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und ersetze rotes Fleisch durch klimafreundlichere Lebensmittel.',
    description_replaceRedMeat_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und ersetze rotes Fleisch durch klimafreundlichere Lebensmittel.',
    description_secondHandShopping:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und kaufe gebraucht statt neu.',
    description_secondHandShopping_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und kaufe gebraucht statt neu.',
    description_stairClimber:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und nimm die Treppe statt des Aufzugs.',
    description_stairClimber_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und nimm die Treppe statt des Aufzugs.',
    description_upcycling:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und mach aus alten Dingen etwas Neues.',
    description_upcycling_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und mach aus alten Dingen etwas Neues.',
    description_wasteLessFood:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und wirf weniger Lebensmittel weg.',
    description_wasteLessFood_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und wirf weniger Lebensmittel weg.',
    description_zeroWasteHero:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und vermeide Müll, wo immer es geht.',
    description_zeroWasteHero_plural:
      'Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und vermeide Müll, wo immer es geht.',
    'footprint-change-subtitle_increase_kg':
      '<bold>{{footprintValue, number}}</bold><br />kg CO₂ mehr pro Jahr',
    'footprint-change-subtitle_increase_lb':
      '<bold>{{footprintValue, number}}</bold><br />lb CO₂ mehr pro Jahr',
    'footprint-change-subtitle_increase_t': increaseInTonnes,
    'footprint-change-subtitle_increase_ton': increaseInTonnes,
    'footprint-change-subtitle_reduction_kg':
      '<bold>{{footprintValue, number}}</bold><br />kg CO₂ weniger pro Jahr',
    'footprint-change-subtitle_reduction_lb':
      '<bold>{{footprintValue, number}}</bold><br />lb CO₂ weniger pro Jahr',
    'footprint-change-subtitle_reduction_t': reductionInTonnes,
    'footprint-change-subtitle_reduction_ton': reductionInTonnes,
    'progress-text_great': 'Großartig 🤩',
    'progress-text_well': 'Gut 😊',
    'progress-text_alright': 'In Ordnung 🙂',
    'progress-text_hmm': 'Hmm 🤔',
    'progress-text_oops': 'Ups 🙈',
    'progress-text_more_reviews': 'Noch {{reviewsNeeded}} Bewertungen',
    'reviews-logged-subtitle': '<bold>{{habitReviews, number}}</bold><br />erfasste Bewertung',
    'reviews-logged-subtitle_plural': '<bold>{{habitReviews}}</bold><br />erfasste Bewertungen',
  },
  'habit-settings-card': {
    title: 'Einstellungen der Gewohnheit',
    'notification-subtitle': 'Benachrichtigungen zu dieser Gewohnheit',
  },
  'language-setting': { 'habit-nudges-subtitle': 'Sprache der Anstöße zu deinen Gewohnheiten' },
  'impact-chart-explainer': {
    'task-explainer-title': 'Erreiche dein Wochenziel',
    'current-progress-title': 'Aktueller Fortschritt',
    'average-label': 'Durchschnitt',
    'goal-label': 'ZIEL',
    'today-label': 'Heute',
    'got-it-button': 'Verstanden',
    'day-of-the-week-label_monday': 'M',
    'day-of-the-week-label_tuesday': 'D',
    'day-of-the-week-label_wednesday': 'M',
    'day-of-the-week-label_thursday': 'D',
    'day-of-the-week-label_friday': 'F',
    'day-of-the-week-label_saturday': 'S',
    'day-of-the-week-label_sunday': 'S',
    subtitle_easy:
      'Um ein leichtes Ziel zu erreichen, halte deinen durchschnittlichen Wochenfußabdruck im Tab <icon /> Reise bis zum Ende der Woche unter der Ziellinie.',
    subtitle_hard:
      'Um ein anspruchsvolles Ziel zu erreichen, halte deinen durchschnittlichen Wochenfußabdruck im Tab <icon /> Reise bis zum Ende der Woche unter der Ziellinie.',
    subtitle_epic:
      'Um ein schweres Ziel zu erreichen, halte deinen durchschnittlichen Wochenfußabdruck im Tab <icon /> Reise bis zum Ende der Woche unter der Ziellinie.',
  },
  'journey-path': {
    'observe-title': 'Beobachte dein Verhalten',
    'first-challenge-title': 'Die erste Herausforderung',
    'push-yourself-title': 'Streng dich an',
    'change-title': 'Ändere deine Habits',
    'get-started-button': 'Loslegen',
    'go-further-button': 'Weitergehen',
    'task-overview-button': 'Aufgabenübersicht',
  },
  'journey-progress': {
    'journey-progress-top-title': 'Fortschritt deiner Reise',
    'start-journey-top-title': 'Beginne deine Reise',
    'observe-title': 'Beobachte dein Verhalten',
    'observe-subtitle': 'Lerne deinen Fußabdruck und deine Gewohnheiten kennen.',
    'first-challenge-title': 'Die erste Herausforderung',
    'first-challenge-subtitle': 'Setze dir dein erstes Wochenziel und erreiche es.',
    'push-yourself-title': 'Streng dich an',
    'push-yourself-subtitle': 'Nimm dir anspruchsvollere Ziele vor.',
    'change-habits-title': 'Ändere deine Gewohnheiten',
    'change-habits-subtitle': 'Bleib dran, bis deine neuen Gewohnheiten selbstverständlich sind.',
    'complete-journey-title': 'Schließe deine Reise ab',
    'complete-journey-subtitle': 'Erledige die letzten Aufgaben und komm ans Ziel.',
    'coming-soon-title': 'Demnächst',
    'coming-soon-more-challenges': 'Weitere Herausforderungen sind in Arbeit:',
    'coming-soon-climate-friendly-eater': '🥕 Klimafreundlich essen',
    'coming-soon-super-green-traveller': '🚴 Besonders grün reisen',
    'coming-soon-your-sustainable-home': '🏡 Dein nachhaltiges Zuhause',
    'coming-soon-zero-waste-shopper': '🗑 Einkaufen ohne Müll',
    'journey-tasks_autotrack': 'Optional: Erteile sylva die Berechtigungen',
    'journey-tasks_calculate': 'Berechne deinen Fußabdruck',
    'journey-tasks_improveCalculation': 'Verbessere die Berechnung deines Fußabdrucks',
    'journey-tasks_selectHabits': 'Wähle deine Gewohnheiten',
    'journey-tasks_trackHabits': 'Bewerte eine Gewohnheit fünfmal',
    'journey-tasks_trackAllHabits': 'Bewerte jede Gewohnheit mindestens {{habitReviewCount}} Mal',
    'journey-tasks_reachOk': 'Erreiche bei allen aktiven Gewohnheiten einen ordentlichen Durchschnitt',
    'journey-tasks_reachGood': 'Erreiche bei allen aktiven Gewohnheiten einen guten Durchschnitt',
    'journey-tasks_reachGreat': 'Erreiche bei allen aktiven Gewohnheiten einen großartigen Durchschnitt',
    'journey-tasks_reachGreatHousing':
      'Erreiche bei allen Gewohnheiten im Bereich Wohnen einen großartigen Durchschnitt',
    'journey-tasks_reachGreatFood':
      'Erreiche bei allen Gewohnheiten im Bereich Ernährung einen großartigen Durchschnitt',
    'journey-tasks_reachGreatConsumption':
      'Erreiche bei allen Gewohnheiten im Bereich Konsum einen großartigen Durchschnitt',
    'journey-tasks_setEasyGoal': 'Setze dir diese Woche mindestens ein leichtes Ziel',
    'journey-tasks_setHardGoal': 'Setze dir diese Woche mindestens ein anspruchsvolles Ziel',
    'journey-tasks_setEpicGoal': 'Setze dir diese Woche ein schweres Ziel',
    'journey-tasks_reachEasyGoal': 'Erreiche in der Woche mindestens ein leichtes Ziel',
    'journey-tasks_reachHardGoal': 'Erreiche mindestens zwei Wochenziele, davon ein anspruchsvolles',
    'journey-tasks_reachEpicGoal': 'Erreiche mindestens drei Wochenziele, davon ein schweres',
    'journey-tasks_complete21goals': 'Erreiche 21 Wochenziele',
  },
  'journey-progress-overview': {
    progress: '{{progress}}/{{goal}} Abgeschlossen',
    title_jorneyState: 'Beobachte dein Verhalten',
    title_jorneyState_plural: 'Die erste Herausforderung',
  },
  'number-of-reviews-explainer': {
    'task-explainer-title': 'Bewerte deine Gewohnheiten',
    'current-progress-title': 'Aktueller Fortschritt',
    'go-button': 'Los geht’s',
    progress: '{{currentProgress, percent}}',
    'habit-progress_great': 'Großartig',
    'habit-progress_good': 'Gut',
    'habit-progress_alright': 'Ordentlich',
    'habit-progress_uhmm': 'Naja',
    'habit-progress_oops': 'Ups',
    'habit-progress_no_progress': '({{numberOfReviews}}) ausstehende Bewertungen',
    subtitle_journeyState:
      'Bewerte deine Gewohnheiten jeden Tag im Tab <icon /> Home. So lernst du dein Verhalten kennen.',
    subtitle_journeyState_plural:
      'Bewerte deine Gewohnheiten weiter im Tab <icon /> Home und verbessere bei jeder deinen Durchschnitt.',
  },
  'weekly-challenge-goal': {
    'top-title': 'Wochenziel',
    'set-goal-title': 'Setze dir ein Ziel',
    'how-to-achieve-title': 'So erreichst du es',
    'daily-drive': 'Tägliche Fahrt',
    'lets-do-button': 'Packen wir’s an',
    'goal-subtitle_Easy': easyGoal,
    'goal-subtitle_Hard': hardGoal,
    'goal-subtitle_Epic': epicGoal,
    'habit-goal-text_beEnergyAware': 'energiebewusster Tag',
    'habit-goal-text_beEnergyAware_plural': 'energiebewusste Tage',
    'habit-goal-text_beWaterAware': 'wassersparender Tag',
    'habit-goal-text_beWaterAware_plural': 'wassersparende Tage',
    'habit-goal-text_chooseToRefuse': 'Tag ohne Einwegplastik',
    'habit-goal-text_chooseToRefuse_plural': 'Tage ohne Einwegplastik',
    'habit-goal-text_climateLunch': 'Tag mit klimafreundlichem Mittagessen',
    'habit-goal-text_climateLunch_plural': 'Tage mit klimafreundlichem Mittagessen',
    'habit-goal-text_climateSurfer': 'Tag mit klimafreundlichem Surfen',
    'habit-goal-text_climateSurfer_plural': 'Tage mit klimafreundlichem Surfen',
    'habit-goal-text_compostAtHome': 'Komposttag',
    'habit-goal-text_compostAtHome_plural': 'Komposttage',
    'habit-goal-text_dataCleaner': 'Tag mit aufgeräumten Dateien',
    'habit-goal-text_dataCleaner_plural': 'Tage mit aufgeräumten Dateien',
    'habit-goal-text_dataCleaner2': 'Tag mit aufgeräumter Ablage',
    'habit-goal-text_dataCleaner2_plural': 'Tage mit aufgeräumter Ablage',
    'habit-goal-text_dataHero': 'Tag mit gemeinsam genutzten Dokumenten',
    'habit-goal-text_dataHero_plural': 'Tage mit gemeinsam genutzten Dokumenten',
    'habit-goal-text_eatLessMeat': 'fleischloser Tag',
    'habit-goal-text_eatLessMeat_plural': 'fleischlose Tage',
    'habit-goal-text_eatMoreOrganic': 'Bio-Tag',
    'habit-goal-text_eatMoreOrganic_plural': 'Bio-Tage',
    'habit-goal-text_eatingPlantBased': 'veganer Tag',
    'habit-goal-text_eatingPlantBased_plural': 'vegane Tage',
    'habit-goal-text_eatingRegionally': 'Tag mit regionalem Essen',
    'habit-goal-text_eatingRegionally_plural': 'Tage mit regionalem Essen',
    'habit-goal-text_eatingSeasonally': 'Tag mit saisonalem Essen',
    'habit-goal-text_eatingSeasonally_plural': 'Tage mit saisonalem Essen',
    'habit-goal-text_electricMaster': 'energieeffizienter Tag',
    'habit-goal-text_electricMaster_plural': 'energieeffiziente Tage',
    'habit-goal-text_emailMaster': 'Tag mit aufgeräumtem Postfach',
    'habit-goal-text_emailMaster_plural': 'Tage mit aufgeräumtem Postfach',
    'habit-goal-text_foodOrigin': 'Tag mit Essen bekannter Herkunft',
    'habit-goal-text_foodOrigin_plural': 'Tage mit Essen bekannter Herkunft',
    'habit-goal-text_greenCommuter': 'Tag mit klimafreundlichem Arbeitsweg',
    'habit-goal-text_greenCommuter_plural': 'Tage mit klimafreundlichem Arbeitsweg',
    'habit-goal-text_greenTravel': 'klimafreundlicher Reisetag',
    'habit-goal-text_greenTravel_plural': 'klimafreundliche Reisetage',
    'habit-goal-text_knowYourLabels': 'Tag mit Blick auf Öko-Labels',
    'habit-goal-text_knowYourLabels_plural': 'Tage mit Blick auf Öko-Labels',
    'habit-goal-text_lightsOff': 'Tag ohne unnötiges Licht',
    'habit-goal-text_lightsOff_plural': 'Tage ohne unnötiges Licht',
    'habit-goal-text_newsletter': 'Tag ohne unnötige Newsletter',
    'habit-goal-text_newsletter_plural': 'Tage ohne unnötige Newsletter',
    'habit-goal-text_noMoreStandby': 'Tag ohne Standby',
    'habit-goal-text_noMoreStandby_plural': 'Tage ohne Standby',
    'habit-goal-text_onlineStreamer': 'Tag mit klimafreundlichem Streaming',
    'habit-goal-text_onlineStreamer_plural': 'Tage mit klimafreundlichem Streaming',
    'habit-goal-text_paperSaver': 'papiersparender Tag',
    'habit-goal-text_paperSaver_plural': 'papiersparende Tage',
    'habit-goal-text_recycling': 'Recycling-Tag',
    'habit-goal-text_recycling_plural': 'Recycling-Tage',
    'habit-goal-text_reduceThePackaging': 'verpackungsfreier Tag',
    'habit-goal-text_reduceThePackaging_plural': 'verpackungsfreie Tage',
    'habit-goal-text_replaceDairyProduce': 'Tag ohne Milchprodukte',
    'habit-goal-text_replaceDairyProduce_plural': 'Tage ohne Milchprodukte',
    'habit-goal-text_replaceRedMeat': 'Tag ohne rotes Fleisch',
    'habit-goal-text_replaceRedMeat_plural': 'Tage ohne rotes Fleisch',
    'habit-goal-text_secondHandShopping': 'Secondhand-Tag',
    'habit-goal-text_secondHandShopping_plural': 'Secondhand-Tage',
    'habit-goal-text_stairClimber': 'Tag ohne Aufzug',
    'habit-goal-text_stairClimber_plural': 'Tage ohne Aufzug',
    'habit-goal-text_upcycling': 'Upcycling-Tag',
    'habit-goal-text_upcycling_plural': 'Upcycling-Tage',
    'habit-goal-text_wasteLessFood': 'Tag ohne Lebensmittelabfälle',
    'habit-goal-text_wasteLessFood_plural': 'Tage ohne Lebensmittelabfälle',
    'habit-goal-text_zeroWasteHero': 'müllfreier Tag',
    'habit-goal-text_zeroWasteHero_plural': 'müllfreie Tage',
  },
  'weekly-challenge-info': {
    title_default: 'Deine Wochenherausforderung',
    subtitle_default: 'Wähle deine Gewohnheiten und setze dir ein Ziel für die Woche.',
    title_firstGoal: 'Dein erstes Ziel',
    subtitle_firstGoal:
      'Behalte deine Gewohnheiten oder wähle neue, und setze dir dann dein erstes Wochenziel.',
    title_goalSet: 'Dein Ziel steht!',
    subtitle_goalSet: 'Bewerte jeden Tag deine Gewohnheiten, um dein Ziel zu erreichen.',
    title_report: 'Dein Wochenbericht ist da',
    subtitle_report: 'Sieh dir an, wie deine Woche gelaufen ist.',
    title_update: 'sylva ist neu:<br />die Wochenherausforderung',
    subtitle_update:
      'Wir haben die App rund um die Wochenherausforderung neu gestaltet. Wähle jede Woche deine Gewohnheiten und ein Ziel.',
    title_week: 'Eine neue Woche beginnt',
    subtitle_week: 'Möchtest du deine Gewohnheiten behalten oder neue wählen?',
    'change-habits-button': 'Gewohnheiten ändern',
    'first-goal-keep-habits-button': 'Gewohnheiten behalten',
    'i-am-ready-button': 'Ich bin bereit',
    'new-habits-button': 'Neue Gewohnheiten',
    'plan-next-week-button': 'Nächste Woche planen',
    'see-report-button': 'Bericht ansehen',
    'select-habits-button': 'Gewohnheiten wählen',
    'week-keep-habits-button': 'Gewohnheiten behalten',
  },
  'weekly-challenge-selection': {
    button_done: 'Fertig',
    button_select: 'Auswählen',
    button_set: 'Ziel setzen',
    'select-more-button': 'Weitere auswählen',
    title: 'Wähle deine erste Gewohnheit',
    title_plural: 'Gute Wahl!',
    subtitle: 'Womit möchtest du diese Woche anfangen?',
    subtitle_plural: 'Wähle weitere Gewohnheiten oder setze dir jetzt dein Ziel.',
  },
};
