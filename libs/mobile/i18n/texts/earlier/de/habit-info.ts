/** Texts of earlier screens: no present screen shows them. */

const FOOD_DISTANCE = 'legen viele Lebensmittel zurück, bevor sie gegessen werden.';
/**
 * Sentence fragment, not a full text: it opens with a lowercase genitive because a share is meant
 * to be read in front of it. Both habits that use it, greenCommuter and greenTravel, have
 * '{{impact, percent}}' as their figure, so an impact shown as 15 % reads on as "15 % der
 * weltweiten Emissionen verursachen Fahrzeuge, …". Keep the lowercase start and leave the number
 * out of the wording, since it arrives through the impact placeholder. An edit here changes both
 * habits at once; to word them differently, give one of the two keys its own string.
 */
const VEHICLE_EMISSIONS =
  'der weltweiten Emissionen verursachen Fahrzeuge, die mit Benzin oder Diesel fahren.';
/**
 * Completes a percentage in the same way, here for secondHandShopping and upcycling. The plural
 * verb "werden" agrees with a share above one: 8 % gives "8 % der weltweiten
 * Treibhausgasemissionen werden … zugeschrieben", while exactly 1 % would call for "wird". The two
 * habits share only this fragment; their problem texts and reminders are written separately, so a
 * change to the clothing claim here leaves those untouched and they have to be checked by hand.
 */
const CLOTHING_EMISSIONS =
  'der weltweiten Treibhausgasemissionen werden der Bekleidungs- und Schuhindustrie zugeschrieben.';
/**
 * Complete text with its own sentences and no placeholder, so it stands without a figure, unlike
 * the fragments above. climateLunch and eatingPlantBased both show it, which is why it speaks of
 * livestock and plant-based eating in general and mentions neither lunch nor a vegan day. The
 * double <br /> is markup inside the string and makes the blank line between the land-use and the
 * health paragraph; whatever displays the text has to interpret it, or the tags appear as
 * characters. eatLessMeat, replaceRedMeat and replaceDairyProduce have problem texts of their own
 * and do not follow edits made here.
 */
const LIVESTOCK_PROBLEM =
  'Die Viehhaltung braucht sehr viel Land, für Weiden und für den Anbau von Futter. Dafür werden in manchen Regionen Wälder gerodet, die CO₂ speichern und vielen Arten Lebensraum bieten.<br /><br />Auch für die Gesundheit lohnt es sich, öfter pflanzlich zu essen: Wer viel rotes und verarbeitetes Fleisch isst, hat ein höheres Risiko für Herzkrankheiten und Darmkrebs.';
/**
 * Serves knowYourLabels and responsibleFood, so the wording has to suit both learning the labels
 * and shopping by them. The argument rests on a contrast: "Bio" and "Öko" are protected terms for
 * food in the EU, whereas "natürlich" and "umweltfreundlich" often say little. The limits "bei
 * Lebensmitteln" and "in der EU" carry meaning, and dropping them in a shorter version would turn
 * the statement into a broader claim. As in the other two-paragraph texts, <br /><br /> separates
 * the parts.
 */
const LABEL_PROBLEM =
  'Begriffe wie „Bio“ und „Öko“ sind bei Lebensmitteln in der EU gesetzlich geschützt. Wer sie verwendet, muss feste Regeln einhalten und wird regelmäßig kontrolliert.<br /><br />Wörter wie „natürlich“ oder „umweltfreundlich“ sagen dagegen oft wenig aus. Wenn du die wichtigsten Siegel kennst, erkennst du schneller, was wirklich nachhaltig ist.';
/**
 * Reminder shared by greenCommuter and greenTravel, the same pair that shares VEHICLE_EMISSIONS;
 * their problem texts and actions differ. It follows the pattern of the notifications_ entries: a
 * short opener, one <br />, then the suggestion. A display that takes plain text would have to
 * turn the <br /> into a line break first. The closing emoji takes two UTF-16 code units, so
 * cutting the string by its length can split it and leave a broken character.
 */
const COMMUTE_NOTICE =
  'Auf dem Weg zur Arbeit?<br />Vielleicht ist heute das richtige Wetter, um zu Fuß zu gehen oder das Fahrrad zu nehmen 🚴';
/**
 * Reminder for knowYourLabels and responsibleFood, which therefore have both this and
 * LABEL_PROBLEM in common and differ in their actions and impact texts. It asks about shopping
 * today because both habits are practised in front of the shelf. Like the constants above, it must
 * be declared before habitInfo: the object literal reads it while the module loads, and a const
 * read before its declaration throws a ReferenceError.
 */
const LABEL_NOTICE =
  'Gehst du heute einkaufen?<br />Achte auf Produkte mit einem Siegel für Nachhaltigkeit 🛒';

/**
 * Each habit id, such as beWaterAware, recurs under five prefixes: actions-,
 * environmental-impact_, environmental-impact-text_, environmental-problem_ and notifications_.
 * Add, rename or remove an id in all five together. Only actions- joins the id with a hyphen.
 * Action keys are numeric strings counting up from '0' without gaps; JavaScript enumerates them by
 * number, so '10' follows '9'. The impact key formats the figure and its text continues it: with
 * impact 1500, eatingRegionally gives "1500km", then "legen viele Lebensmittel zurück, …". Keep
 * the {{impact}} placeholders untranslated, as the value is matched by that name. The modal- keys
 * are named by topic, not by habit.
 */
export const habitInfo = {
  'actions-beEnergyAware': {
    '0': 'Drehe die Heizung um ein Grad herunter.',
    '1': 'Lüfte kurz und kräftig, statt das Fenster lange zu kippen.',
    '2': 'Schließe die Türen zu Räumen, die du weniger heizt.',
    '3': 'Stelle keine Möbel vor die Heizkörper.',
    '4': 'Dichte undichte Fenster und Türen ab.',
    '5': 'Entlüfte deine Heizkörper, wenn sie gluckern.',
    '6': 'Wasche deine Wäsche bei 30 Grad.',
    '7': 'Trockne deine Wäsche an der Luft.',
    '8': 'Koche mit Deckel auf dem Topf.',
    '9': 'Nutze beim Backen die Restwärme des Ofens.',
    '10': 'Dusche kürzer und nicht zu heiß.',
    '11': 'Wechsle zu einem Anbieter von Ökostrom.',
    '12': 'Miss mit einem Strommessgerät, welche Geräte am meisten verbrauchen.',
    '13': 'Lies einmal im Monat deine Zähler ab.',
    '14': 'Schau dir einen Dokumentarfilm über erneuerbare Energien an.',
  },
  'actions-beWaterAware': {
    '0': 'Dusche, statt zu baden.',
    '1': 'Dusche höchstens fünf Minuten.',
    '2': 'Stelle das Wasser ab, während du dich einseifst.',
    '3': 'Drehe den Hahn zu, während du dir die Zähne putzt.',
    '4': 'Drücke an der Toilette die Spartaste.',
    '5': 'Repariere tropfende Wasserhähne.',
    '6': 'Starte die Waschmaschine erst, wenn sie voll ist.',
    '7': 'Starte die Spülmaschine erst, wenn sie voll ist.',
    '8': 'Spüle dein Geschirr nicht unter fließendem Wasser vor.',
    '9': 'Wasche Obst und Gemüse in einer Schüssel.',
    '10': 'Gieße deine Pflanzen mit dem Wasser, in dem du Gemüse gewaschen hast.',
    '11': 'Fange Regenwasser für den Garten auf.',
    '12': 'Gieße den Garten früh am Morgen oder am Abend.',
    '13': 'Baue einen sparsamen Duschkopf ein.',
    '14': 'Schraube einen Strahlregler auf deinen Wasserhahn.',
    '15': 'Achte beim Kauf einer Waschmaschine auf den Wasserverbrauch.',
    '16': 'Schau dir einen Dokumentarfilm über Wasser an.',
  },
  'actions-chooseToRefuse': {
    '0': 'Nimm eine wiederverwendbare Trinkflasche mit.',
    '1': 'Fülle deine Flasche an einer kostenlosen Trinkwasserstelle auf.',
    '2': 'Nimm deinen eigenen Becher mit, wenn du unterwegs Kaffee trinkst.',
    '3': 'Nimm zum Einkaufen einen Stoffbeutel mit.',
    '4': 'Verzichte auf den Strohhalm.',
    '5': 'Lehne Einwegbesteck ab, wenn du Essen bestellst.',
    '6': 'Lass dir dein Essen in die eigene Dose füllen.',
    '7': 'Kaufe Obst und Gemüse ohne Plastiktüte.',
    '8': 'Wasche deine Hände mit einem Stück Seife.',
    '9': 'Ersetze Frischhaltefolie durch Dosen oder Wachstücher.',
    '10': 'Schau dir einen Dokumentarfilm über Plastik im Meer an.',
  },
  'actions-climateLunch': {
    '0': 'Trage dir einen festen Tag für ein pflanzliches Mittagessen ein.',
    '1': 'Probiere ein vegetarisches oder veganes Restaurant in deiner Nähe aus.',
    '2': 'Wähle in der Kantine das vegetarische Gericht.',
    '3': 'Bereite dein Mittagessen am Abend vorher zu.',
    '4': 'Koche eine große Portion und nimm den Rest mit zur Arbeit.',
    '5': 'Ersetze das Fleisch in deinem Lieblingsgericht durch Linsen oder Bohnen.',
    '6': 'Belege dein Brot mit einem pflanzlichen Aufstrich.',
    '7': 'Suche dir ein neues veganes Rezept aus.',
    '8': 'Nimm dein Essen in einer wiederverwendbaren Dose mit.',
    '9': 'Lade deine Kollegen zu einem vegetarischen Mittagessen ein.',
    '10': 'Tausche mit deinem Team Rezepte aus.',
    '11': 'Lerne in der VOQ-Akademie, wie du ein klimafreundliches Mittagessen planst.',
  },
  'actions-climateSurfer': {
    '0': 'Nutze eine Suchmaschine, die Bäume pflanzt.',
    '1': 'Gib bekannte Adressen direkt ein, statt nach ihnen zu suchen.',
    '2': 'Speichere Seiten, die du oft besuchst, als Lesezeichen.',
    '3': 'Schließe Tabs, die du nicht mehr brauchst.',
    '4': 'Schalte das automatische Abspielen von Videos aus.',
    '5': 'Surfe im WLAN statt im Mobilfunknetz.',
  },
  'actions-compostAtHome': {
    '0': 'Sammle deine Küchenabfälle in einem eigenen Behälter.',
    '1': 'Lege im Garten einen Komposthaufen an.',
    '2': 'Stelle eine Wurmkiste auf, wenn du keinen Garten hast.',
    '3': 'Informiere dich, was auf den Kompost darf und was nicht.',
    '4': 'Mische feuchte Küchenabfälle mit Laub oder Pappe.',
    '5': 'Nutze die Biotonne, wenn du nicht selbst kompostieren kannst.',
    '6': 'Dünge deine Pflanzen mit deinem eigenen Kompost.',
    '7': 'Schau dir einen Film über gesunde Böden an.',
  },
  'actions-dataCleaner': {
    '0': 'Lösche Dateien, die du nicht mehr brauchst.',
    '1': 'Leere den Papierkorb deines Computers.',
    '2': 'Entferne Programme und Apps, die du nicht nutzt.',
  },
  'actions-dataCleaner2': {
    '0': 'Trage dir einen festen Termin zum Aufräumen deiner Dateien ein.',
    '1': 'Räume deine persönlichen Dateien auf.',
    '2': 'Sprich mit deinem Team ab, wer welche Ordner aufräumt.',
    '3': 'Vermeide viele Versionen derselben Datei.',
    '4': 'Verkleinere große Dateien, bevor du sie ablegst.',
    '5': 'Lösche doppelte und veraltete Dateien.',
  },
  'actions-dataHero': {
    '0': 'Lege gemeinsame Dokumente an einem gemeinsamen Ort ab.',
    '1': 'Arbeite mit deinen Kollegen im selben Dokument.',
    '2': 'Überlege vor dem Speichern, ob du die Datei wirklich brauchst.',
    '3': 'Nutze den Cloud-Speicher deines Teams statt vieler lokaler Kopien.',
    '4': 'Nutze den Versionsverlauf, statt jede Fassung einzeln zu speichern.',
    '5': 'Verschicke einen Link statt eines Anhangs.',
  },
  'actions-eatLessMeat': {
    '0': 'Trage dir feste Tage ohne Fleisch und Fisch ein.',
    '1': 'Probiere ein vegetarisches Restaurant in deiner Nähe aus.',
    '2': 'Beginne mit einem fleischfreien Tag in der Woche.',
    '3': 'Halbiere die Fleischmenge in deinem Rezept und nimm mehr Gemüse.',
    '4': 'Koche eine Bolognese mit Linsen.',
    '5': 'Probiere Tofu, Tempeh oder Seitan.',
    '6': 'Brate Pilze statt Speck.',
    '7': 'Grille Gemüse und Halloumi statt Würstchen.',
    '8': 'Frühstücke ohne Wurst.',
    '9': 'Bestelle im Restaurant ein Gericht ohne Fleisch und Fisch.',
    '10': 'Kaufe seltener Fleisch und achte dafür auf gute Herkunft.',
    '11': 'Leih dir ein vegetarisches Kochbuch aus.',
    '12': 'Schau dir einen Dokumentarfilm über unser Essen an.',
    '13': 'Koche mit Freunden ein vegetarisches Abendessen.',
    '14': 'Lerne in der VOQ-Akademie mehr über Ernährung und Klima.',
  },
  'actions-eatMoreOrganic': {
    '0': 'Achte beim Einkaufen auf das Bio-Siegel der EU.',
    '1': 'Kaufe in einem Bioladen oder auf dem Wochenmarkt ein.',
    '2': 'Ersetze ein Lebensmittel, das du oft kaufst, durch die Bio-Variante.',
    '3': 'Schau dir einen Dokumentarfilm über ökologische Landwirtschaft an.',
  },
  'actions-eatingPlantBased': {
    '0': 'Trage dir einen festen veganen Tag in der Woche ein.',
    '1': 'Probiere ein veganes Restaurant in deiner Nähe aus.',
    '2': 'Trinke deinen Kaffee mit Haferdrink.',
    '3': 'Koche ein Curry mit Kichererbsen und Kokosmilch.',
    '4': 'Iss zum Frühstück Haferflocken mit Obst und Nüssen.',
    '5': 'Ersetze die Eier beim Backen durch Apfelmus oder reife Bananen.',
    '6': 'Streiche Hummus statt Butter auf dein Brot.',
    '7': 'Lege dir einen Vorrat an Bohnen, Linsen und Kichererbsen an.',
    '8': 'Suche dir für diese Woche drei vegane Rezepte aus.',
    '9': 'Koche für deine Freunde ein veganes Essen.',
    '10': 'Bring deinem Team einen veganen Kuchen mit.',
    '11': 'Lerne in der VOQ-Akademie, wie du dich pflanzlich und ausgewogen ernährst.',
  },
  'actions-eatingRegionally': {
    '0': 'Trage dir einen festen Tag für den Wochenmarkt ein.',
    '1': 'Kaufe auf einem Bauernmarkt in deiner Nähe ein.',
    '2': 'Koche mit Freunden ein Gericht nur aus regionalen Zutaten.',
    '3': 'Bestelle eine Gemüsekiste von einem Hof aus deiner Region.',
  },
  'actions-eatingSeasonally': {
    '0': 'Hänge dir einen Saisonkalender in die Küche.',
    '1': 'Frage auf dem Wochenmarkt, was gerade Saison hat.',
    '2': 'Suche dir ein Rezept mit Gemüse der Saison aus.',
    '3': 'Lade Freunde zu einem Essen der Saison ein.',
  },
  'actions-electricMaster': {
    '0': 'Ersetze alte Glühbirnen durch LED-Lampen.',
    '1': 'Achte beim Kauf neuer Geräte auf das Energielabel.',
    '2': 'Stelle deinen Kühlschrank auf sieben Grad ein.',
    '3': 'Taue dein Gefrierfach regelmäßig ab.',
    '4': 'Nutze das Eco-Programm deiner Spülmaschine.',
    '5': 'Erhitze Wasser im Wasserkocher und nur so viel, wie du brauchst.',
    '6': 'Verringere die Helligkeit deines Bildschirms.',
    '7': 'Schließe deine Geräte an eine schaltbare Steckdosenleiste an.',
    '8': 'Schau dir einen Film über die Energiewende an.',
  },
  'actions-emailMaster': {
    '0': 'Lösche E-Mails, die du nicht mehr brauchst.',
    '1': 'Leere deinen Spam-Ordner und deinen Papierkorb.',
    '2': 'Antworte nur denen, die deine Antwort brauchen.',
    '3': 'Verschicke Links statt großer Anhänge.',
  },
  'actions-foodOrigin': {
    '0': 'Trage dir einen Termin für einen Besuch auf dem Bauernhof ein.',
    '1': 'Kaufe auf einem Bauernmarkt ein und frage nach der Herkunft.',
    '2': 'Besuche einen Bioladen in deiner Nähe.',
    '3': 'Lies auf der Verpackung nach, woher dein Essen kommt.',
    '4': 'Prüfe den Code auf dem Ei, um Haltung und Herkunft zu erkennen.',
    '5': 'Kaufe Kaffee und Schokolade mit dem Fairtrade-Siegel.',
    '6': 'Baue auf dem Balkon oder der Fensterbank Kräuter an.',
    '7': 'Hilf in einem Gemeinschaftsgarten mit.',
    '8': 'Werde Mitglied in einer solidarischen Landwirtschaft.',
    '9': 'Backe dein Brot selbst.',
    '10': 'Finde heraus, wie dein liebstes Lebensmittel hergestellt wird.',
    '11': 'Ziehe deine eigenen Sprossen.',
    '12': 'Koche mit Freunden ein Gericht, bei dem du jede Zutat zurückverfolgen kannst.',
    '13': 'Lerne in der VOQ-Akademie, wie Lebensmittel entstehen.',
  },
  'actions-greenCommuter': {
    '0': 'Fahre mit dem Fahrrad, dem Bus oder der Bahn zur Arbeit.',
    '1': 'Bilde mit deinen Kollegen eine Fahrgemeinschaft.',
    '2': 'Suche eine Leihfahrradstation in der Nähe deiner Arbeit.',
  },
  'actions-greenTravel': {
    '0': 'Nimm für deine nächste Reise den Zug statt des Flugzeugs.',
    '1': 'Leih dir ein Fahrrad oder ein Elektroauto, statt mit dem eigenen Auto zu fahren.',
  },
  'actions-knowYourLabels': {
    '0': 'Besuche einen Bioladen und sieh dir die Siegel auf den Produkten an.',
    '1': 'Präge dir das Bio-Siegel der EU ein.',
    '2': 'Suche beim nächsten Einkauf drei Produkte mit Umweltsiegel.',
    '3': 'Informiere dich, wofür das Fairtrade-Siegel steht.',
    '4': 'Achte bei Papier und Putzmitteln auf den Blauen Engel.',
    '5': 'Vergleiche zwei Siegel und finde heraus, welches strenger ist.',
    '6': 'Prüfe mit einer Siegel-App, was ein unbekanntes Siegel bedeutet.',
  },
  'actions-lightsOff': {
    '0': 'Schalte das Licht aus, wenn du einen Raum verlässt.',
    '1': 'Stelle deinen Schreibtisch ans Fenster und nutze das Tageslicht.',
    '2': 'Beleuchte nur den Bereich, in dem du gerade bist.',
    '3': 'Ersetze deine alten Lampen durch LEDs.',
    '4': 'Bringe im Flur oder im Keller einen Bewegungsmelder an.',
  },
  'actions-newsletter': {
    '0': 'Bestelle Newsletter ab, die du nicht liest.',
    '1': 'Lösche alte Newsletter aus deinem Postfach.',
  },
  'actions-noMoreStandby': {
    '0': 'Schließe deine Geräte an eine Steckdosenleiste mit Schalter an.',
    '1': 'Schalte deine Geräte ganz aus, wenn du sie nicht brauchst.',
  },
  'actions-onlineStreamer': {
    '0': 'Schau Videos in einer niedrigeren Auflösung.',
    '1': 'Streame im WLAN statt über das Mobilfunknetz.',
    '2': 'Schalte das Video aus, wenn du nur Musik hören willst.',
  },
  'actions-paperSaver': {
    '0': 'Drucke nur, was du wirklich auf Papier brauchst.',
    '1': 'Stelle deinen Drucker auf beidseitigen Druck ein.',
    '2': 'Nutze die Rückseite bedruckter Blätter als Notizpapier.',
  },
  'actions-recycling': {
    '0': 'Informiere dich, wie der Müll an deinem Wohnort getrennt wird.',
    '1': 'Trage dir die Abholtermine deiner Mülltonnen ein.',
    '2': 'Bringe Altglas zum Sammelcontainer.',
    '3': 'Trenne den Deckel vom Becher, bevor du beides wegwirfst.',
    '4': 'Gib alte Elektrogeräte und Batterien bei einer Sammelstelle ab.',
    '5': 'Stelle für jede Müllsorte einen eigenen Behälter auf.',
    '6': 'Schau dir einen Film darüber an, was mit unserem Müll passiert.',
  },
  'actions-reduceThePackaging': {
    '0': 'Kaufe in einem Unverpackt-Laden ein.',
    '1': 'Nimm eigene Beutel und Dosen zum Einkaufen mit.',
    '2': 'Wähle Obst und Gemüse ohne Verpackung.',
    '3': 'Kaufe Getränke in Mehrwegflaschen.',
    '4': 'Nimm eine große Packung statt vieler kleiner.',
    '5': 'Schau dir einen Film über ein Leben ohne Verpackungsmüll an.',
  },
  'actions-replaceDairyProduce': {
    '0': 'Trage dir einen festen Tag ohne Milchprodukte ein.',
    '1': 'Probiere in einem veganen Café einen Kaffee mit Haferdrink.',
    '2': 'Ersetze die Milch im Müsli durch einen Pflanzendrink.',
    '3': 'Koche mit Hafer- oder Sojacreme statt mit Sahne.',
    '4': 'Probiere Joghurt aus Soja oder Kokos.',
    '5': 'Backe mit Margarine statt mit Butter.',
    '6': 'Streue Hefeflocken statt Käse über deine Nudeln.',
    '7': 'Verkoste mit Freunden verschiedene Pflanzendrinks.',
    '8': 'Lerne in der VOQ-Akademie, wie du Milchprodukte ersetzen kannst.',
  },
  'actions-replaceRedMeat': {
    '0': 'Trage dir feste Tage ohne rotes Fleisch ein.',
    '1': 'Probiere in einem Restaurant einen vegetarischen Burger.',
    '2': 'Koche dein Chili mit Bohnen statt mit Hackfleisch.',
    '3': 'Ersetze Rindfleisch durch Geflügel oder Tofu.',
    '4': 'Brate Frikadellen aus Linsen oder Haferflocken.',
    '5': 'Iss rotes Fleisch nur zu besonderen Anlässen.',
    '6': 'Leih dir ein Kochbuch mit Gerichten ohne Fleisch aus.',
    '7': 'Schau dir einen Dokumentarfilm über Fleisch und Klima an.',
    '8': 'Lade Freunde zu einem Grillabend ohne rotes Fleisch ein.',
    '9': 'Lerne in der VOQ-Akademie, welche Lebensmittel viel Eiweiß liefern.',
  },
  'actions-responsibleFood': {
    '0': 'Kaufe in einem Geschäft ein, das viele nachhaltige Lebensmittel führt.',
    '1': 'Wähle Lebensmittel mit dem Bio-Siegel der EU.',
    '2': 'Kaufe Kaffee, Tee und Bananen aus fairem Handel.',
    '3': 'Achte bei Fisch auf ein Siegel für nachhaltige Fischerei.',
    '4': 'Kaufe Eier aus Freiland- oder Biohaltung.',
    '5': 'Lies die Zutatenliste, bevor du ein neues Produkt kaufst.',
    '6': 'Informiere dich über ein Lebensmittelsiegel, das du noch nicht kennst.',
  },
  'actions-secondHandShopping': {
    '0': 'Stöbere in einem Secondhandladen in deiner Nähe.',
    '1': 'Suche zuerst nach einem gebrauchten Stück, bevor du neu kaufst.',
    '2': 'Verkaufe oder verschenke Kleidung, die du nicht mehr trägst.',
  },
  'actions-stairClimber': {
    '0': 'Nimm die Treppe statt des Aufzugs.',
    '1': 'Überrede einen Kollegen, mit dir die Treppe zu nehmen.',
  },
  'actions-upcycling': {
    '0': 'Mache aus einem alten Gegenstand etwas Neues.',
  },
  'actions-wasteLessFood': {
    '0': 'Schreibe eine Einkaufsliste und halte dich daran.',
    '1': 'Plane deine Mahlzeiten für die Woche.',
    '2': 'Sieh im Kühlschrank nach, bevor du einkaufen gehst.',
    '3': 'Koche aus deinen Resten ein neues Gericht.',
    '4': 'Friere ein, was du nicht rechtzeitig essen kannst.',
    '5': 'Stelle ältere Lebensmittel im Kühlschrank nach vorne.',
    '6': 'Prüfe abgelaufene Lebensmittel mit Augen, Nase und Mund, bevor du sie wegwirfst.',
    '7': 'Rette mit einer App übrig gebliebenes Essen aus Restaurants und Bäckereien.',
    '8': 'Bewahre Reste in gut schließenden Dosen auf.',
    '9': 'Schau dir einen Dokumentarfilm über Lebensmittelverschwendung an.',
    '10': 'Koche mit Freunden ein Essen aus euren Resten.',
  },
  'actions-zeroWasteHero': {
    '0': 'Trage dir eine Woche ein, in der du möglichst keinen Müll machst.',
    '1': 'Kaufe in einem Unverpackt-Laden ein.',
    '2': 'Kaufe auf dem Wochenmarkt mit eigenen Beuteln ein.',
    '3': 'Sieh in deinem Mülleimer nach, was du am häufigsten wegwirfst.',
    '4': 'Repariere kaputte Dinge, statt sie zu ersetzen.',
    '5': 'Leih dir Werkzeug aus, das du nur selten brauchst.',
    '6': 'Klebe einen Hinweis gegen Werbung an deinen Briefkasten.',
    '7': 'Putze mit einfachen Hausmitteln wie Essig oder Natron.',
    '8': 'Verschenke Dinge, die du nicht mehr brauchst.',
    '9': 'Schau dir einen Film über ein Leben ohne Müll an.',
    '10': 'Benutze eine Zahnbürste aus Bambus.',
    '11': 'Wasche deine Haare mit festem Shampoo.',
    '12': 'Nimm Stofftaschentücher statt Papiertaschentücher.',
    '13': 'Steige auf einen Rasierhobel mit wechselbaren Klingen um.',
  },
  'banner-title': 'Dein Habit',
  category_cost: 'Kosten',
  category_difficulty: 'Schwierigkeit',
  category_impact: 'Wirkung',
  'environmental-impact_beEnergyAware': '{{impact, percent}}',
  'environmental-impact_beWaterAware': '{{impact, percent}}',
  'environmental-impact_chooseToRefuse': '{{impact, percent}}',
  'environmental-impact_climateLunch': '{{impact, percent}}',
  'environmental-impact_climateSurfer': '{{impact}}Milliarden.',
  'environmental-impact_compostAtHome': '{{impact, percent}}',
  'environmental-impact_dataCleaner': '{{impact, percent}}',
  'environmental-impact_dataCleaner2': '{{impact, percent}}',
  'environmental-impact_dataHero': '{{impact, percent}}',
  'environmental-impact_eatLessMeat': '{{impact, percent}}',
  'environmental-impact_eatMoreOrganic': '{{impact, percent}}',
  'environmental-impact_eatingPlantBased': '{{impact, percent}}',
  'environmental-impact_eatingRegionally': '{{impact}}km',
  'environmental-impact_eatingSeasonally': '{{impact}}km',
  'environmental-impact_electricMaster': '{{impact, percent}}',
  'environmental-impact_emailMaster': '{{impact}}',
  'environmental-impact_foodOrigin': '{{impact}}x',
  'environmental-impact_greenCommuter': '{{impact, percent}}',
  'environmental-impact_greenTravel': '{{impact, percent}}',
  'environmental-impact_knowYourLabels': '{{impact, percent}}',
  'environmental-impact_lightsOff': '{{impact, percent}}',
  'environmental-impact_newsletter': '{{impact, percent}}',
  'environmental-impact_noMoreStandby': '{{impact, percent}}',
  'environmental-impact_onlineStreamer': '{{impact, percent}}',
  'environmental-impact_paperSaver': '{{impact, percent}}',
  'environmental-impact_recycling': '{{impact, percent}}',
  'environmental-impact_reduceThePackaging': '{{impact, percent}}',
  'environmental-impact_replaceDairyProduce': '{{impact}}x',
  'environmental-impact_replaceRedMeat': '{{impact}}kg',
  'environmental-impact_responsibleFood': '{{impact}}',
  'environmental-impact_secondHandShopping': '{{impact, percent}}',
  'environmental-impact_stairClimber': '{{impact}}kg',
  'environmental-impact_upcycling': '{{impact, percent}}',
  'environmental-impact_wasteLessFood': '{{impact, percent}}',
  'environmental-impact_zeroWasteHero': '{{impact}}Mio. kg',
  'environmental-impact-text_beEnergyAware':
    'des Energieverbrauchs in der EU entfallen auf private Haushalte.',
  'environmental-impact-text_beWaterAware':
    'der Menschen weltweit leben mindestens einen Monat im Jahr mit Wasserknappheit.',
  'environmental-impact-text_chooseToRefuse':
    'des weltweit hergestellten Plastiks sind Schätzungen zufolge nur für den einmaligen Gebrauch bestimmt.',
  'environmental-impact-text_climateLunch':
    'der bewohnbaren Landfläche der Erde werden für die Landwirtschaft genutzt.',
  'environmental-impact-text_climateSurfer':
    'So viele Suchanfragen und mehr werden jeden Tag im Internet gestellt.',
  'environmental-impact-text_compostAtHome': 'des Restmülls in Deutschland sind organische Abfälle.',
  'environmental-impact-text_dataCleaner': 'des weltweiten Stromverbrauchs entfällt auf Rechenzentren.',
  'environmental-impact-text_dataCleaner2':
    'des Stroms auf der Welt wird in Rechenzentren verbraucht, in denen auch deine Dateien liegen.',
  'environmental-impact-text_dataHero':
    'der weltweiten Treibhausgasemissionen werden der digitalen Technik zugeschrieben.',
  'environmental-impact-text_eatLessMeat':
    'der weltweiten Treibhausgasemissionen gehen Schätzungen zufolge auf die Viehhaltung zurück.',
  'environmental-impact-text_eatMoreOrganic':
    'der landwirtschaftlichen Fläche in der EU werden noch nicht ökologisch bewirtschaftet.',
  'environmental-impact-text_eatingPlantBased':
    'der bewohnbaren Fläche unserer Erde dienen der Landwirtschaft, vor allem der Viehhaltung.',
  'environmental-impact-text_eatingRegionally': FOOD_DISTANCE,
  'environmental-impact-text_eatingSeasonally': FOOD_DISTANCE,
  'environmental-impact-text_electricMaster':
    'des Stroms in Deutschland werden in privaten Haushalten verbraucht.',
  'environmental-impact-text_emailMaster':
    'E-Mails können so viel CO₂ verursachen wie ein Kilometer mit dem Auto.',
  'environmental-impact-text_foodOrigin':
    'so viel CO₂ kann eine Tomate aus dem beheizten Gewächshaus verursachen wie eine Tomate vom Feld.',
  'environmental-impact-text_greenCommuter': VEHICLE_EMISSIONS,
  'environmental-impact-text_greenTravel': VEHICLE_EMISSIONS,
  'environmental-impact-text_knowYourLabels': 'Umweltsiegel gibt es ungefähr auf der Welt.',
  'environmental-impact-text_lightsOff':
    'des Stroms in einem Bürogebäude können auf die Beleuchtung entfallen.',
  'environmental-impact-text_newsletter':
    'der weltweiten Treibhausgasemissionen entstehen Schätzungen zufolge durch digitale Technik, E-Mails eingeschlossen.',
  'environmental-impact-text_noMoreStandby': 'des Stroms im Haushalt können Geräte im Standby verbrauchen.',
  'environmental-impact-text_onlineStreamer':
    'der weltweiten Emissionen entstehen Schätzungen zufolge durch digitale Technik, zu der auch das Streaming gehört.',
  'environmental-impact-text_paperSaver': 'des Hausmülls weltweit bestehen aus Papier und Pappe.',
  'environmental-impact-text_recycling':
    'des Plastikmülls, der jemals entstanden ist, wurden nicht recycelt.',
  'environmental-impact-text_reduceThePackaging': 'des Hausmülls können Verpackungen ausmachen.',
  'environmental-impact-text_replaceDairyProduce':
    'so viele Treibhausgase verursacht Kuhmilch im Schnitt wie ein Pflanzendrink.',
  'environmental-impact-text_replaceRedMeat':
    'Treibhausgase kann ein einziges Kilogramm Rindfleisch verursachen.',
  'environmental-impact-text_responsibleFood': 'Siegel helfen dir, nachhaltige Produkte zu erkennen.',
  'environmental-impact-text_secondHandShopping': CLOTHING_EMISSIONS,
  'environmental-impact-text_stairClimber':
    'CO₂ kannst du in einem Monat ungefähr sparen, wenn du immer die Treppe statt des Aufzugs nimmst.',
  'environmental-impact-text_upcycling': CLOTHING_EMISSIONS,
  'environmental-impact-text_wasteLessFood':
    'aller Lebensmittel weltweit gehen verloren oder landen im Müll.',
  'environmental-impact-text_zeroWasteHero': 'Hausmüll fallen weltweit ungefähr jede halbe Minute an.',
  'environmental-impact-title': 'Auswirkung auf die Umwelt',
  'environmental-problem_beEnergyAware':
    'Ein großer Teil der Energie weltweit stammt noch aus Kohle, Öl und Gas. Wenn sie verbrannt werden, entsteht CO₂, das die Erde erwärmt.<br /><br />Zu Hause brauchen die Heizung und das warme Wasser am meisten Energie. Schon kleine Gewohnheiten senken deinen Verbrauch und deine Rechnung.',
  'environmental-problem_beWaterAware':
    'Nur ein kleiner Teil des Wassers auf der Erde ist Süßwasser, das wir nutzen können. Durch den Klimawandel wird es in vielen Regionen knapper.<br /><br />Trinkwasser muss außerdem gefördert, gereinigt und oft erwärmt werden. Wer Wasser spart, spart deshalb auch Energie.',
  'environmental-problem_chooseToRefuse':
    'Einwegplastik wird oft nur wenige Minuten benutzt, bleibt aber sehr lange in der Umwelt. Ein Teil davon gelangt in Flüsse und Meere und schadet dort den Tieren.<br /><br />Plastik wird zudem fast immer aus Erdöl oder Erdgas hergestellt. Am besten ist deshalb der Müll, der gar nicht erst entsteht.',
  'environmental-problem_climateLunch': LIVESTOCK_PROBLEM,
  'environmental-problem_climateSurfer':
    'Jede Suche und jede geöffnete Seite wird von Servern bearbeitet, die rund um die Uhr Strom brauchen. Auch ihre Kühlung kostet Energie.<br /><br />Eine einzelne Suche verbraucht nur wenig. Weil aber jeden Tag Milliarden Menschen im Internet unterwegs sind, kommt viel zusammen.',
  'environmental-problem_compostAtHome':
    'Wenn organische Abfälle auf einer Deponie ohne Luft verrotten, entsteht Methan. Dieses Gas erwärmt das Klima viel stärker als CO₂.<br /><br />Auf dem Kompost wird aus denselben Abfällen wertvolle Erde. Sie versorgt Pflanzen mit Nährstoffen und kann künstlichen Dünger ersetzen.',
  'environmental-problem_dataCleaner':
    'Dateien in der Cloud liegen auf Servern, die Tag und Nacht laufen und gekühlt werden müssen. Je mehr Daten wir speichern, desto mehr Speicher und Strom werden gebraucht. Viele dieser Dateien öffnet nie wieder jemand.',
  'environmental-problem_dataCleaner2':
    'In den meisten Unternehmen wächst die Menge der gespeicherten Daten von Jahr zu Jahr. Vieles davon ist doppelt, veraltet oder vergessen und braucht trotzdem Speicherplatz und Strom. Wer regelmäßig aufräumt, spart Energie und findet schneller, was er sucht.',
  'environmental-problem_dataHero':
    'Wenn wir Dokumente als Anhang verschicken, entsteht bei jedem Empfänger eine neue Kopie. So liegt dieselbe Datei schnell an vielen Orten und belegt überall Speicherplatz.<br /><br />Ein gemeinsames Dokument braucht nur einen Platz. Alle arbeiten am selben Stand, und es werden weniger Daten gespeichert und übertragen.',
  'environmental-problem_eatLessMeat':
    'Für Fleisch werden viel Land, Wasser und Futter gebraucht. Rinder und Schafe stoßen zudem Methan aus, ein starkes Treibhausgas.<br /><br />Auch viele Fischbestände sind überfischt. Wenn du seltener Fleisch und Fisch isst, entlastest du das Klima und die Meere.',
  'environmental-problem_eatMoreOrganic':
    'Künstlicher Dünger und Pestizide können Böden, Gewässer und Insekten belasten. Die Herstellung von Stickstoffdünger braucht außerdem viel Energie.<br /><br />Der ökologische Landbau verzichtet auf künstlichen Stickstoffdünger und weitgehend auf chemische Pestizide. Das hilft der Artenvielfalt und hält die Böden gesund.',
  'environmental-problem_eatingPlantBased': LIVESTOCK_PROBLEM,
  'environmental-problem_eatingRegionally':
    'Viele Lebensmittel reisen um die halbe Welt, bevor sie im Regal liegen. Besonders schlecht für das Klima ist frische Ware, die mit dem Flugzeug kommt.<br /><br />Lebensmittel aus der Region haben kurze Wege. Mit deinem Einkauf unterstützt du außerdem die Höfe in deiner Nähe.',
  'environmental-problem_eatingSeasonally':
    'Außerhalb der Saison wächst Obst und Gemüse oft in beheizten Gewächshäusern oder kommt von weit her. Beides kostet viel Energie.<br /><br />Was gerade Saison hat, wächst mit Sonne und ohne Heizung. Es ist frisch, schmeckt gut und ist oft günstiger.',
  'environmental-problem_electricMaster':
    'Strom wird in vielen Ländern noch zu einem großen Teil aus Kohle und Gas erzeugt. Jede Kilowattstunde, die du nicht verbrauchst, verursacht auch keine Emissionen.<br /><br />Alte Geräte und Lampen brauchen oft viel mehr Strom als neue. Mit sparsamen Geräten, die du richtig einstellst, sinkt dein Verbrauch ganz von selbst.',
  'environmental-problem_emailMaster':
    'Jeden Tag werden weltweit Hunderte Milliarden E-Mails verschickt, viele davon sind Spam. Jede wird übertragen, gespeichert und angezeigt, und das braucht Strom. Große Anhänge und lange Verteiler erhöhen den Verbrauch.',
  'environmental-problem_foodOrigin':
    'Wie stark ein Lebensmittel das Klima belastet, hängt davon ab, was es ist und wie es erzeugt wird. Auch der Transport spielt eine Rolle, vor allem mit dem Flugzeug.<br /><br />Im Supermarkt sieht man davon wenig. Wenn du weißt, woher dein Essen kommt, kannst du bewusster auswählen.',
  'environmental-problem_greenCommuter':
    'Viele Menschen fahren jeden Tag mit dem Auto zur Arbeit, und die meisten sitzen dabei allein im Wagen. Das verursacht CO₂, Lärm, Staus und schlechte Luft.<br /><br />Zu Fuß und mit dem Fahrrad bist du fast ohne Emissionen unterwegs. Auch Bus und Bahn sind pro Person deutlich klimafreundlicher als das Auto.',
  'environmental-problem_greenTravel':
    'Der Verkehr gehört zu den größten Quellen von Treibhausgasen. Am meisten CO₂ pro Person verursachen Flüge und Autofahrten allein.<br /><br />Mit der Bahn oder dem Fernbus kommst du mit einem Bruchteil der Emissionen ans Ziel. Und unterwegs siehst du mehr von der Landschaft.',
  'environmental-problem_knowYourLabels': LABEL_PROBLEM,
  'environmental-problem_lightsOff':
    'Oft brennt Licht in Räumen, in denen niemand ist. Dieser Strom ist verschwendet, und seine Erzeugung verursacht vielerorts noch CO₂. Das Licht auszuschalten kostet nichts und dauert nur einen Moment.',
  'environmental-problem_newsletter':
    'Viele Newsletter werden gelöscht, ohne dass sie jemand liest. Trotzdem brauchen ihr Versand und ihre Speicherung Strom. Mit jedem Newsletter, den du abbestellst, sparst du Energie und gewinnst Ruhe im Postfach.',
  'environmental-problem_noMoreStandby':
    'Viele Geräte brauchen auch dann Strom, wenn sie scheinbar ausgeschaltet sind. Bei einem einzelnen Gerät ist das wenig, bei allen Geräten im Haushalt kommt über das Jahr einiges zusammen. Mit einer schaltbaren Steckdosenleiste vermeidest du diesen Verbrauch ganz.',
  'environmental-problem_onlineStreamer':
    'Videos machen den größten Teil des Datenverkehrs im Internet aus. Rechenzentren, Netze und Bildschirme brauchen dafür Strom. Je höher die Auflösung und je größer der Bildschirm, desto höher ist der Verbrauch.',
  'environmental-problem_paperSaver':
    'Für die Herstellung von Papier werden viel Holz, Wasser und Energie gebraucht. Im Büro landet ein großer Teil der Ausdrucke schon nach kurzer Zeit im Müll. Wer weniger druckt und Recyclingpapier nutzt, schont die Wälder.',
  'environmental-problem_recycling':
    'Im Restmüll landen viele Stoffe, die man noch verwerten könnte. Werden sie verbrannt oder auf Deponien gelagert, gehen sie verloren und müssen neu gewonnen werden.<br /><br />Aus Altglas, Altpapier und Metall lassen sich mit viel weniger Energie neue Produkte herstellen. Das gelingt aber nur, wenn der Müll gut getrennt ist.',
  'environmental-problem_reduceThePackaging':
    'Verpackungen werden meist nur einmal benutzt und dann weggeworfen. Ihre Herstellung kostet Rohstoffe und Energie, und nur ein Teil wird recycelt.<br /><br />Besonders Plastik bleibt lange in der Umwelt und zerfällt in immer kleinere Teile. Am meisten hilft es, Verpackungen gar nicht erst zu kaufen.',
  'environmental-problem_replaceDairyProduce':
    'Kühe stoßen beim Verdauen Methan aus, ein starkes Treibhausgas. Außerdem brauchen sie viel Futter, Wasser und Land.<br /><br />Butter und Käse belasten das Klima besonders, weil für sie viel Milch nötig ist. Drinks aus Hafer, Soja oder Mandeln verursachen deutlich weniger Emissionen.',
  'environmental-problem_replaceRedMeat':
    'Rindfleisch gehört zu den Lebensmitteln mit den höchsten Emissionen. Rinder stoßen Methan aus und brauchen viel Weideland und Futter.<br /><br />Geflügel verursacht deutlich weniger Treibhausgase, Bohnen und Linsen noch viel weniger. Schon wenige Mahlzeiten ohne rotes Fleisch machen einen Unterschied.',
  'environmental-problem_responsibleFood': LABEL_PROBLEM,
  'environmental-problem_secondHandShopping':
    'Kleidung wird immer schneller hergestellt, gekauft und weggeworfen. Ihre Herstellung braucht viel Wasser, Energie und Chemikalien. Wer gebraucht kauft, gibt Dingen ein längeres Leben und spart dabei Geld.',
  'environmental-problem_stairClimber':
    'Aufzüge brauchen Strom, nicht nur während der Fahrt, sondern auch im Stillstand. Wer die Treppe nimmt, spart ein wenig Energie und tut viel für die eigene Gesundheit. Schon ein paar Stockwerke am Tag bringen den Kreislauf in Schwung.',
  'environmental-problem_upcycling':
    'Vieles, was wir wegwerfen, ist noch brauchbar. Für jedes neue Produkt werden dagegen Rohstoffe und Energie benötigt. Beim Upcycling wird aus altem Material etwas Neues, und der Müllberg bleibt kleiner.',
  'environmental-problem_wasteLessFood':
    'Wenn Lebensmittel im Müll landen, sind auch das Land, das Wasser und die Energie verschwendet, die für sie gebraucht wurden. Ein beträchtlicher Teil der weltweiten Treibhausgase geht darauf zurück.<br /><br />In reichen Ländern werfen vor allem private Haushalte Essen weg. Mit etwas Planung lässt sich ein großer Teil davon vermeiden.',
  'environmental-problem_zeroWasteHero':
    'Die Menschheit erzeugt jedes Jahr mehr als zwei Milliarden Tonnen Hausmüll, und die Menge wächst.<br /><br />Ein großer Teil davon wird verbrannt, auf Deponien gelagert oder gelangt in die Umwelt.<br /><br />Recycling hilft, löst das Problem aber nicht allein. Am wirksamsten ist es, weniger zu kaufen und Dinge lange zu benutzen.',
  'habit-actions-title': 'Das kannst du tun',
  'modal-beSmart':
    'Nicht jede Datei muss gespeichert werden. Überlege vorher kurz, ob du sie später noch brauchst und ob es sie nicht schon an anderer Stelle gibt. Gib deinen Dateien klare Namen, damit du und deine Kollegen sie schnell wiederfinden. Auf der Lernplattform deines Unternehmens findest du vielleicht einen Kurs, der dir dabei hilft.',
  'modal-cleanFiles':
    'Große Dateien belegen viel Speicherplatz. Verkleinere Bilder, bevor du sie in ein Dokument oder eine Präsentation einfügst, und entferne Folien und Seiten, die niemand mehr braucht. So bleiben deine Dateien schlank und lassen sich schneller öffnen und teilen.',
  'modal-cleanPersonalFiles':
    'Beginne mit den Dateien, die nur dir gehören: auf deinem Desktop, in deinem Download-Ordner und in deinem persönlichen Cloud-Speicher. Sortiere sie nach Größe oder Datum, dann findest du schnell, was weg kann. Was auch für andere wichtig ist, verschiebst du in den gemeinsamen Speicher deines Teams.',
  'modal-collaborate':
    'Arbeitet gemeinsam in einem Dokument, statt Kopien hin und her zu schicken. Mit den Programmen deines Büropakets könnt ihr gleichzeitig schreiben, Kommentare hinterlassen und Änderungen verfolgen. Besprecht offene Fragen direkt im Chat eures Teams.',
  'modal-deleteFiles':
    'Lösche Dateien, die doppelt, veraltet oder nicht mehr nötig sind. Prüfe vorher, ob es für sie eine Aufbewahrungspflicht gibt, und frage im Zweifel dein Team. Denk daran, danach auch den Papierkorb zu leeren, denn erst dann wird der Speicherplatz frei.',
  'modal-preventManyVersions':
    'Oft liegt dasselbe Dokument in vielen Fassungen im Ordner, und niemand weiß, welche gilt. Speichere es nur einmal im Cloud-Speicher deines Teams. Dort werden ältere Fassungen automatisch aufgehoben, und du kannst sie über den Versionsverlauf jederzeit wiederherstellen.',
  'modal-sharedDocuments':
    'Lege Dokumente, die mehrere Personen brauchen, an einem gemeinsamen Ort ab, zum Beispiel im Cloud-Speicher deines Teams oder auf der internen Ablage deines Unternehmens. So muss niemand eine eigene Kopie speichern. Einigt euch auf eine einfache Ordnerstruktur, damit alle wissen, wo was liegt.',
  'modal-sharedResponsibility':
    'Gemeinsame Ordner gehören allen, und deshalb räumt sie oft niemand auf. Legt in eurem Team fest, wer sich um welchen Ordner kümmert. Vereinbart einen festen Termin, zum Beispiel einmal im Quartal, an dem ihr zusammen aufräumt.',
  'modal-stopAttachments':
    'Ein Anhang wird für jeden Empfänger neu gespeichert. Lege die Datei lieber im Cloud-Speicher deines Teams ab und verschicke nur den Link. So sehen alle immer den neuesten Stand, und eure Postfächer bleiben klein.',
  'modal-useCloud':
    'Speichere deine Arbeitsdateien im Cloud-Speicher deines Unternehmens statt auf deinem Computer, auf USB-Sticks und in E-Mails zugleich. So gibt es nur eine Fassung, und du kannst von überall darauf zugreifen. Welche Ablage für welche Dateien gedacht ist, erfährst du bei deiner IT-Abteilung.',
  'notification-title': 'Erinnerung',
  notifications_beEnergyAware:
    'Ist dir warm genug?<br />Drehe die Heizung ein wenig herunter und spare Energie.',
  notifications_beWaterAware: 'Wasser marsch...<br />Aber bitte nur so lange, wie du es wirklich brauchst 💧',
  notifications_chooseToRefuse:
    'Gehst du gleich aus dem Haus?<br />Denk an deine Trinkflasche und deinen Stoffbeutel.',
  notifications_climateLunch:
    'Bald ist Mittagspause...<br />Wie wäre es heute mit einem pflanzlichen Gericht? 🥗',
  notifications_climateSurfer: 'Zu viele Tabs offen?<br />Schließe alle, die du gerade nicht brauchst.',
  notifications_compostAtHome:
    'Bevor du den Müll wegwirfst...<br />Sammle deine Küchenabfälle für den Kompost 🌱',
  notifications_dataCleaner:
    'Zeit zum Aufräumen...<br />Lösche heute ein paar Dateien, die du nicht mehr brauchst 🧹',
  notifications_dataCleaner2:
    'Ordnung ist das halbe Leben...<br />Nimm dir fünf Minuten Zeit für deine alten Dateien.',
  notifications_dataHero:
    'Möchtest du eine Datei verschicken?<br />Teile lieber einen Link als einen Anhang 🔗',
  notifications_eatLessMeat:
    'Was gibt es heute zu essen?<br />Probiere ein Gericht ohne Fleisch und Fisch 🥦',
  notifications_eatMoreOrganic: 'Steht heute ein Einkauf an?<br />Achte auf Lebensmittel mit dem Bio-Siegel.',
  notifications_eatingPlantBased: 'Hunger?<br />Gönn dir heute etwas rein Pflanzliches 🌱',
  notifications_eatingRegionally:
    'Aus der Nähe schmeckt es am besten...<br />Kaufe heute Lebensmittel aus deiner Region 🚜',
  notifications_eatingSeasonally: 'Was wächst gerade?<br />Koche heute mit Obst und Gemüse der Saison 🥕',
  notifications_electricMaster:
    'Strom sparen ist leicht...<br />Nutze heute das Eco-Programm deiner Geräte ⚡',
  notifications_emailMaster: 'Ist dein Postfach voll?<br />Lösche heute ein paar alte E-Mails 📬',
  notifications_foodOrigin: 'Woher kommt dein Essen?<br />Sieh heute auf der Verpackung nach.',
  notifications_greenCommuter: COMMUTE_NOTICE,
  notifications_greenTravel: COMMUTE_NOTICE,
  notifications_knowYourLabels: LABEL_NOTICE,
  notifications_lightsOff: 'Verlässt du gerade den Raum?<br />Vergiss nicht, das Licht auszuschalten 💡',
  notifications_newsletter: 'Schon wieder ein Newsletter...<br />Bestelle ihn ab, wenn du ihn nicht liest.',
  notifications_noMoreStandby:
    'Feierabend...<br />Schalte deine Geräte ganz aus, statt sie im Standby zu lassen 🔌',
  notifications_onlineStreamer:
    'Zeit für einen Film?<br />Eine niedrigere Auflösung reicht oft völlig aus 🍿',
  notifications_paperSaver: 'Bevor du druckst...<br />Überlege kurz, ob du es wirklich auf Papier brauchst.',
  notifications_recycling: 'Wohin mit dem Müll?<br />Trenne ihn, damit er wiederverwertet werden kann ♻️',
  notifications_reduceThePackaging: 'Auf dem Weg zum Einkaufen?<br />Nimm eigene Beutel und Dosen mit.',
  notifications_replaceDairyProduce:
    'Zeit für einen Kaffee...<br />Probiere ihn heute mit einem Pflanzendrink ☕',
  notifications_replaceRedMeat: 'Heute kein Steak...<br />Wähle etwas anderes als rotes Fleisch.',
  notifications_responsibleFood: LABEL_NOTICE,
  notifications_secondHandShopping: 'Brauchst du etwas Neues?<br />Vielleicht findest du es gebraucht 👕',
  notifications_stairClimber: 'Wartest du auf den Aufzug?<br />Nimm heute die Treppe 💪',
  notifications_upcycling:
    'Nicht gleich wegwerfen...<br />Vielleicht kannst du daraus noch etwas Neues machen 🎨',
  notifications_wasteLessFood: 'Was ist noch im Kühlschrank?<br />Koche heute etwas aus deinen Resten 🍲',
  notifications_zeroWasteHero: 'Ein Tag ohne Müll...<br />Versuche heute, möglichst nichts wegzuwerfen.',
  'overview-title': 'Überblick',
  'problem-title': 'Das Problem',
};
