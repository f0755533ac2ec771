/** Texts of the oldest screens: no lookup finds them. */

export const habitTips = {
  'modal-btw0':
    'Der kürzeste Weg ist nicht immer der beste. Suchen Sie nach Radwegen, Nebenstraßen und Wegen durch Parks, auf denen weniger Autos unterwegs sind. Viele Karten-Apps schlagen eigene Strecken für Fahrräder vor. Oft dauert der schönere Weg nur ein paar Minuten länger.',
  'modal-btw1':
    'Fahren Sie einmal am Wochenende zur Arbeit, wenn Sie es nicht eilig haben. So erfahren Sie, wie lange Sie brauchen, und lernen schwierige Kreuzungen in Ruhe kennen. Planen Sie für den ersten Arbeitstag trotzdem zehn Minuten mehr ein.',
  'modal-btw2':
    'Prüfen Sie Reifen, Bremsen, Kette und Licht, bevor Sie losfahren. Mit gut aufgepumpten Reifen fahren Sie leichter und haben seltener eine Panne. Wenn Sie sich bei etwas nicht sicher sind, lassen Sie Ihr Fahrrad in einer Werkstatt durchsehen, am besten einmal im Jahr.',
  'modal-btw3':
    'Tragen Sie helle Kleidung und etwas, das Licht zurückwirft, vor allem im Herbst und im Winter. Schalten Sie Ihr Licht ein, sobald es dämmert. Halten Sie Abstand zu parkenden Autos, denn plötzlich kann sich eine Tür öffnen. Und tragen Sie einen Helm: Er schützt Sie, wenn Sie stürzen.',
  'modal-btw4':
    'Wenn Sie es ruhig angehen lassen, kommen Sie kaum ins Schwitzen. Bewahren Sie für warme oder nasse Tage ein frisches Hemd und ein Handtuch bei der Arbeit auf. In einer wasserdichten Fahrradtasche bleiben Ihre Sachen unterwegs trocken. Und fragen Sie, ob es eine Dusche gibt, die Sie benutzen können.',
  'modal-btw5':
    'Schließen Sie den Rahmen Ihres Fahrrads mit einem stabilen Schloss an etwas an, das sich nicht bewegen lässt. Notieren Sie sich die Rahmennummer: Sie hilft der Polizei, wenn das Fahrrad gestohlen wird. Wenn es bei der Arbeit keinen guten Platz für Fahrräder gibt, bitten Sie Ihren Arbeitgeber darum, am besten mit Dach.',
  'modal-btw6':
    'In Gesellschaft macht das Fahren mehr Spaß. Fragen Sie Ihre Kollegen, wer in Ihrer Nähe wohnt, und verabreden Sie einen festen Tag und einen Treffpunkt. Wenn es in Strömen regnet, nehmen Sie einfach den Bus oder die Bahn: Jeder Tag mit dem Fahrrad zählt, und niemand muss jeden Tag fahren.',
  'modal-reducePlacticKEM':
    'Bis 2015 verschenkten die Geschäfte in den Niederlanden Schätzungen zufolge drei Milliarden Plastiktüten im Jahr. Die meisten landeten nach kurzer Zeit im Müll. Seit 2016 dürfen Tragetaschen aus Plastik nicht mehr kostenlos sein, und es werden viel weniger verbraucht.<br /><br />Sie brauchen gar keine neue, wenn Sie immer eine Tasche dabeihaben. Stecken Sie eine in Ihren Mantel oder Ihren Rucksack und benutzen Sie sie, solange sie hält.',
  'modal-avoidCupsKEM':
    'In den Niederlanden werden Schätzungen zufolge jeden Tag 19 Millionen Einwegbecher und Essensverpackungen weggeworfen, die Plastik enthalten. Auch Pappbecher gehören oft dazu: Eine dünne Schicht aus Plastik hält sie dicht und macht sie schwer zu recyceln.<br /><br />Bei KEM geht es auch ohne. Stellen Sie sich eine Tasse an den Schreibtisch und nehmen Sie sie mit, wenn Sie sich einen Kaffee holen.',
  'modal-recycleFirstExplKEM':
    'Jeder Mensch in den Niederlanden verursacht im Jahr rund 500 Kilogramm Hausmüll. Mehr als die Hälfte davon wird getrennt gesammelt und kann recycelt werden. Der Rest wird zum größten Teil verbrannt.<br /><br />Vieles, was im Restmüll liegt, gehört aber gar nicht dorthin, vor allem Küchenabfälle, aber auch Papier und Verpackungen. Wenn Sie es trennen, kann daraus Kompost, Papier oder ein neues Produkt werden.',
  'modal-recycleSecondExplKEM':
    'In vielen niederländischen Gemeinden werden Verpackungen aus Plastik und Metall zusammen mit Getränkekartons gesammelt. Papier, Glas und Küchenabfälle werden getrennt gesammelt. Was an Ihrem Wohnort gilt, erfahren Sie bei Ihrer Gemeinde.<br /><br />Leeren Sie Verpackungen, bevor Sie sie wegwerfen, aber spülen Sie sie nicht aus. Achten Sie auch bei KEM auf die Hinweise an den Behältern: Ein einziges falsches Teil kann das Papier eines ganzen Tages verderben.',
  'modal-resuseKEM':
    'Für eine stabile Tasche oder Dose werden mehr Material und Energie gebraucht als für eine Einwegverpackung. Für die Umwelt lohnt sie sich erst, wenn Sie sie oft benutzen. Am besten ist deshalb die, die Sie schon haben.<br /><br />Benutzen Sie sie, bis sie auseinanderfällt. In Marmeladengläsern lassen sich gut Lebensmittel aufbewahren, und auch eine Plastiktüte können Sie viele Male verwenden.',
  'modal-stayHydratedKEM':
    'In den Niederlanden werden jedes Jahr Hunderte Millionen Getränke in kleinen Plastikflaschen verkauft. Viele dieser Flaschen landeten früher auf der Straße und in der Natur. Deshalb gibt es auf sie seit Juli 2021 ein Pfand von 15 Cent.<br /><br />Noch besser ist es, gar keine zu kaufen. Das niederländische Leitungswasser ist sehr gut, und ein Liter kostet weniger als einen Cent. Füllen Sie morgens Ihre eigene Flasche und trinken Sie über den Tag genug.',
};
