/*
 * Supplies the Polish wording for challenges: rules, daily reviews, streaks, rewards, reminders
 * and the summary shown once a challenge has ended. It is data without logic, one nested object
 * whose keys are checked against the type of the English table. Values come in through
 * placeholders in double braces, and paired tags mark the parts to be styled or broken into lines.
 * Placeholder names, tag names and keys are therefore fixed points, while the Polish around them
 * may be reworded freely. The English import is type-only and vanishes when compiled, so loading
 * Polish does not pull in the English strings through it.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

/**
 * One text serves both challenge-rules_one and challenge-rules_other, so an edit here changes the
 * two plural forms together and they can't drift apart. Only the price of a square metre is a
 * placeholder: with a cost of 7 the first point ends in "1 m² = 7 kredytów za sadzonki". The
 * weekend pause is plain wording, so a change to that rule in the app has to be followed by hand.
 * The bullets are typed characters and the points are parted by br tags; a renderer that ignored
 * those tags would run all three points into one paragraph.
 */
const RULES =
  '• Utrzymuj passę, aby zdobywać więcej kredytów za sadzonki i odnawiać więcej gruntów leśnych (1 m² = {{cost}} kredytów za sadzonki).<br>• Celem wyzwania jest zdobycie jak największej liczby sadzonek. <br>• W weekendy passa jest wstrzymana';

export const challenge = {
  'bottom-tab-label': 'Wyzwanie',
  'team-position': 'Miejsce zespołu: <bold>{{teamPosition}}</bold>',
  'total-teams_one': 'Wśród zespołu <bold>{{teams}}</bold>',
  'total-teams_other': 'Wśród wszystkich <bold>{{teams}}</bold> zespołów',
  'team-progress': 'Postęp zespołu',
  'average-seedlings-earned_one': 'Średnio<br>Zdobyta<br>Sadzonka',
  'average-seedlings-earned_other': 'Średnio<br>Zdobyte<br>Sadzonki',
  'your-progress': 'Twój postęp',
  'challenge-rules_one': RULES,
  'challenge-rules_other': RULES,
  'seedlings-earned_one': 'Sadzonka<br>Zdobyta',
  'seedlings-earned_other': 'Sadzonki<br>Zdobyte',
  actions: {
    skip: 'Pominąć',
    'header-question': 'Jak byłeś uważny?',
    'header-actions': 'Wyzywaj działania',
    'cta-continue': 'Kontynuować',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Daty: <date>{{duration}}</date>',
    'members-screen': 'Członkowie',
    'team-number-text_one': '+ {{remainingMembers}} członków',
    'team-number-text_other': '+ {{remainingMembers}} członków',
    'challenge-description': 'Opis: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'Wyzwanie dobiegło końca',
      'summary-trees':
        'Gratulacje! W ciągu <bold>{{duration}} dni</bold> ty i twoi koledzy ({{participants}}) zdobyliście <bold>{{seedlingsEarned}} sadzonek</bold>, zredukowaliście emisje o około <bold>{{estimatedCO2Reduction}} kgCO2</bold>, zasadziliście <bold>{{treesPlanted}} drzew</bold> i ukończyliście <bold>{{totalActions}} działań</bold>.',
      summary:
        'W ciągu <bold>{{duration}}</bold> dni Ty i Twoi koledzy ({{participants}}) zdobyliście <bold>{{seedlingsEarned}}</bold> sadzonek. Razem zredukowaliśmy emisje o około <bold>{{estimatedCO2Reduction}}</bold> kg CO2, przywrócono <bold>{{sqmRestored}}</bold> m2 ziemi, a <bold>{{totalActions}}</bold> działań zakończyło się sukcesem.',
      'summary-sqm':
        'Gratulacje! W ciągu <bold>{{duration}} dni</bold> Ty i Twoi koledzy ({{participants}}) zdobyliście <bold>{{seedlingsEarned}} sadzonek</bold>, zredukowaliście emisje o około <bold>{{estimatedCO2Reduction}} kgCO2</bold>, przywróciliście <bold>{{sqmRestored}} m2</bold> ziemi i ukończyliście <bold>{{totalActions}} działań</bold>.',
      'challenge-end-subtitle': 'To podsumowanie zawsze znajdziesz w historii wyzwań.',
      'personal-title': 'Osobiste osiągnięcia',
    },
    'history-overview': {
      'challenge-duration': 'Daty: {{date}}',
      'active-users-subtitle': 'Najaktywniejsi użytkownicy',
      'active-teams-subtitle': 'Najaktywniejsze zespoły',
      'seedling-progress-title': 'Postępy w zdobywaniu sadzonek',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Strona<br>Sadzonki<br>Postępy',
      'rank-1': '{{name}} - <position>1 miejsce!</position>\u00a0👑',
      'rank-2': '{{name}} - <position>2 miejsce!</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>3 miejsce!</position>\u00a0✌️',
      'user-rank-other': 'zdobyte sadzonki: {{seedlings}}!',
      'user-rank-self': 'Gratulacje, zdobyłeś sadzonki: {{seedlings}}!',
      'team-rank-other': 'zdobyte sadzonki: {{seedlings}} na członka!',
      'team-rank-self': 'Gratulacje, twój zespół zdobył sadzonki: {{seedlings}} na członka!',
    },
    'notification-setting': {
      'notification-title': 'Powiadomienia o codziennym przeglądzie',
      'notification-tooltip':
        'Codziennie o wybranej godzinie otrzymasz przypomnienie o przeglądzie swoich postępów, chyba że tego dnia masz go już za sobą.',
      'toggle-text': 'Włącz powiadomienia',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'dni, masz serię',
    'streak-overlay-subtitle_other': 'dni, masz serię',
    'deep-dive-screen': {
      'content-description_one': '{{description}} - {{readingTime}} min',
      'content-description_other': '{{description}} - {{readingTime}} min',
      'action-learn': 'Ucz się więcej',
    },
    'challenge-history-screen': { button: 'Szczegóły' },
  },
  'challenge-start-sheet': {
    heading: 'Wyzwanie „{{challenge}}”',
    text: 'Czeka Cię krótkie wprowadzenie i 10 sekund na dzisiejszą recenzję wyzwania <bold>„{{challenge}}”</bold>',
    cta: 'Rozpocznij wyzwanie',
  },
  'streak-overlay': {
    rule_1_seedling: 'Jesteś niesamowity! Utrzymaj passę, aby nadal zdobywać 3 sadzonki za każdą recenzję!',
    rule_2_seedling:
      'Masz 2-dniową passę. Zrób recenzję jutro, aby zacząć zdobywać 2 sadzonki za każdą recenzję.',
    rule_3_seedling:
      'Masz {{streak}}-dniową passę. Osiągnij {{third}}-dniową passę, aby zacząć zdobywać 3 sadzonki za każdą recenzję.',
    title: 'Dobra robota!',
    text: 'Smugi zwiększają Twoje codzienne nagrody w sadzonkach!',
    cta: 'Kontynuować',
  },
  'no-challenge': {
    heading: 'Brak aktywnego wyzwania',
    'heading-card': 'Brak wyzwania',
    text: 'Obecnie nie zaplanowano dla Ciebie żadnych wyzwań. Jeśli chcesz dalej działać, porozmawiaj z zespołem do spraw zrównoważonego rozwoju w swojej firmie.',
  },
  'reflection-sheet': {
    text: 'Poświęć 10 sekund na przemyślenie swojego zachowania i oceń je.',
    'cta-no': 'NIE',
    'cta-yes': 'Tak',
  },
  'upcoming-challenge': {
    heading: 'Nadchodzące wyzwanie',
    subheading: 'Wyzwanie rozpocznie się za:',
    'text-notifications-disabled': 'Naciśnij ten przycisk, aby włączyć powiadomienia o wyzwaniu.',
    cta: 'Powiadom mnie',
    'text-notifications-enabled': 'Otrzymasz powiadomienie, gdy wyzwanie się rozpocznie.',
  },
  'content-reward': {
    header: 'Nagroda za wiedzę',
    explanation_one:
      'Wspaniale! Oto nagroda za poznawanie tematu zrównoważonego rozwoju: <bold>{{amount}} Sadzonka</bold>.',
    explanation_other:
      'Wspaniale! Oto nagroda za poznawanie tematu zrównoważonego rozwoju: <bold>{{amount}} Sadzonki</bold>.',
  },
  'daily-reward': {
    seedlings_one: '{{amount}} Sadzonka',
    seedlings_other: '{{amount}} Sadzonki',
    'cta-restore': 'Przywrócić',
    'cta-plant': 'Zakład',
    'cta-great': 'Świetnie',
    'explanation-welcome-reward':
      'Wspaniale! Za codzienne zaangażowanie otrzymujesz sadzonki. W prezencie powitalnym dajemy Ci ich więcej, abyś mógł odnowić swój pierwszy metr kwadratowy ziemi!',
    explanation:
      'Wspaniale! Za codzienne zaangażowanie otrzymujesz sadzonki. Zdobądź {{smallestCost}} sadzonek, aby odnowić 1m² ziemi!',
    'explanation-trees-welcome-reward':
      'Wspaniale! Za codzienne zaangażowanie otrzymujesz sadzonki. W prezencie powitalnym dajemy Ci ich więcej, abyś mógł zasadzić swoje pierwsze drzewo!',
    'explanation-trees':
      'Wspaniale! Za codzienne zaangażowanie otrzymujesz sadzonki. Zdobądź {{smallestCost}} sadzonek, aby zasadzić jedno drzewo!',
    'header-welcome-reward': 'Nagroda powitalna!',
    header: 'Codzienna nagroda!',
    'explanation-streak': 'Wspaniale! Masz passę, więc do codziennej nagrody otrzymujesz dodatkowe sadzonki.',
    'explanation-impact_one':
      'Wspaniale! Ukończyłeś: <bold>{{numberOfActions}} Akcja Wyzwania</bold>. Mogło to obniżyć dzienne emisje nawet o <bold>{{impact}}gCO₂</bold>.',
    'explanation-impact_other':
      'Wspaniale! Ukończyłeś: <bold>{{numberOfActions}} Wyzwanie Działania</bold>. Mogło to obniżyć dzienne emisje nawet o <bold>{{impact}}gCO₂</bold>.',
  },
  'review-sheet': {
    heading: 'Zrób dzisiejszą recenzję',
    text: 'Hej, <bold>{{user}}!</bold> Poświęć 10 sekund na recenzję wyzwania <bold>„{{challenge}}”</bold>. Do dzieła!',
    cta: 'Zrób recenzję',
  },
  'tip-of-the-day': { header: 'Porada dnia!', 'cta-got-it': 'Rozumiem' },
} satisfies Catalogue<typeof english, 'pl'>;
