/** Texts of earlier screens: no present screen shows them. */

import { pairs } from '../../family';

/** What each habit invites to: "Schließ dich 12 weiteren Personen an und …". */
export const invitations = {
  beEnergyAware:
    'achte darauf, zu Hause weniger Energie zu verbrauchen. Wir geben dir Tipps fürs Heizen, Waschen und Kochen.',
  beWaterAware: 'geh im Alltag sparsam mit Wasser um. Du bekommst Tipps für Küche, Bad und Garten.',
  chooseToRefuse: 'verzichte auf Einwegplastik. Wir zeigen dir, was du stattdessen nehmen kannst.',
  climateLunch: 'iss mittags klimafreundlich.',
  climateSurfer: 'surfe klimafreundlicher im Internet. Wir helfen dir, eine grüne Suchmaschine einzurichten.',
  compostAtHome: 'kompostiere deine Bioabfälle. Du bekommst Tipps für den Anfang, auch ohne Garten.',
  dataCleaner: 'lösche Dateien, die du nicht mehr brauchst. Wir erinnern dich ans Aufräumen.',
  dataCleaner2:
    'halte deine Ablage frei von doppelten und veralteten Dateien. Wir verraten dir, wo sie sich gern ansammeln.',
  dataHero:
    'teile Dokumente über einen gemeinsamen Speicherort, statt Kopien zu verschicken. Du bekommst Tipps für die Zusammenarbeit.',
  eatLessMeat: 'iss weniger Fleisch und Fisch. Wir schlagen dir Gerichte vor, die auch ohne schmecken.',
  eatMoreOrganic: 'wähle öfter Lebensmittel in Bio-Qualität. Wir zeigen dir, woran du sie erkennst.',
  eatingPlantBased: 'iss öfter rein pflanzlich.',
  eatingRegionally: 'kaufe Lebensmittel aus deiner Region. Wir sagen dir, wo du sie findest.',
  eatingSeasonally: 'iss Obst und Gemüse, das gerade Saison hat. Wir sagen dir, was reif ist.',
  electricMaster:
    'nutze deine Elektrogeräte energieeffizient. Wir zeigen dir, wie du mit weniger Strom auskommst.',
  emailMaster: 'räume dein Postfach auf. Wir erinnern dich daran, alte E-Mails zu löschen.',
  foodOrigin: 'finde heraus, woher dein Essen kommt. Wir erinnern dich an den Blick aufs Etikett.',
  greenCommuter: 'fahre klimafreundlich zur Arbeit.',
  greenTravel: 'reise klimafreundlich, zum Beispiel mit Bahn, Bus oder Fahrrad.',
  knowYourLabels:
    'lerne die wichtigsten Öko-Labels kennen. Wir erinnern dich daran, beim Einkaufen auf sie zu achten.',
  lightsOff:
    'schalte das Licht aus, wenn du es nicht brauchst. Wir erinnern dich daran, wenn es dunkel wird.',
  newsletter: 'bestelle Newsletter ab, die du nicht liest. Wir erinnern dich ab und zu daran.',
  noMoreStandby: 'schalte Geräte ganz aus, statt sie im Standby zu lassen. Wir erinnern dich am Abend daran.',
  onlineStreamer:
    'streame klimafreundlicher, zum Beispiel in niedrigerer Auflösung. Du bekommst Tipps, wie du Daten sparst.',
  paperSaver:
    'drucke nur, was du wirklich auf Papier brauchst. Du bekommst Tipps für ein Büro, das weniger davon braucht.',
  recycling:
    'trenne deinen Müll, damit er recycelt werden kann. Wir erklären dir, was in welche Tonne gehört.',
  reduceThePackaging:
    'kaufe Produkte mit wenig oder gar keiner Verpackung. Wir schlagen dir Läden und Produkte vor.',
  replaceDairyProduce:
    'ersetze Milchprodukte durch pflanzliche Alternativen. Wir schlagen dir vor, womit du anfangen kannst.',
  replaceRedMeat:
    'ersetze rotes Fleisch durch klimafreundlichere Lebensmittel. Du bekommst Ideen für deine nächsten Mahlzeiten.',
  secondHandShopping: 'kaufe gebraucht statt neu.',
  stairClimber: 'nimm die Treppe statt des Aufzugs.',
  upcycling: 'mach aus alten Dingen etwas Neues.',
  wasteLessFood: 'wirf weniger Lebensmittel weg. Du bekommst Tipps fürs Planen, Lagern und Aufbrauchen.',
  zeroWasteHero: 'vermeide Müll, wo immer es geht. Du bekommst nach und nach neue Ideen.',
};

/**
 * Builds the singular and plural invitation for each habit by handing `pairs` two sentence
 * templates that differ only in "Person" and "Personen". Only `${habit}` is filled in here;
 * `{{userNumber}}` has no dollar sign, so it stays in the text as a placeholder for display time.
 * Each habit text has to continue the sentence after "an und": it starts with a lowercase
 * imperative in the du form and brings its own full stop. For `climateLunch`, the plural template
 * gives "Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und iss mittags
 * klimafreundlich." The type parameter takes the habit names from the record passed in, so callers
 * need not list them.
 */
export const inviteTo = <Habit extends string>(habits: Record<Habit, string>) =>
  pairs(
    habits,
    'description_*',
    (habit) => `Schließ dich <bold>{{userNumber}}</bold> weiteren Person an und ${habit}`,
    (habit) => `Schließ dich <bold>{{userNumber}}</bold> weiteren Personen an und ${habit}`,
  );
