/** Texts of the oldest screens: no lookup finds them. */

import { pick } from '../../../pick';
import { community as earlier } from '../community';

/**
 * The groups texts pass through whole except for two entries. In the export the spread of groups
 * comes first, then better-together and user-leader-board follow, each spreading its own earlier
 * entry before setting one text. Without that inner spread the new object would replace the entry
 * and drop its other texts.
 */
const { groups } = earlier;
/**
 * Everything under grow-your-network is kept, only invite.description is worded anew. The export
 * therefore spreads two levels, first network and then network.invite, and the new description has
 * to stay after the second spread to win.
 */
const network = earlier['grow-your-network'];
/**
 * Source for most of the impact-partners section, which names its keys one by one instead of
 * spreading this object. A text added to the earlier impact-partners stays out of the export until
 * it is listed there. Some keys change name on the way: tab-teams reads tab-team.
 */
const partners = earlier['impact-partners'];
/**
 * The old screens mark plurals differently, so the count texts are renamed by hand:
 * active-members_one becomes active-members and active-members_other becomes
 * active-members_plural. Trees-planted and climate-actions follow the same pattern. Texts without
 * a count keep their key and go through pick.
 */
const { company } = partners;
/**
 * Spread first inside challenge-details-orv, so the heading, the explainers and the habit names
 * listed after it take precedence. A key that is not listed there keeps its earlier text.
 */
const orv = partners['challenge-details-orv'];
/**
 * Read twice through pick and once directly, because leave-action has to appear as exit-action.
 * The texts with counts or tags are written out in the export instead of being taken from here.
 */
const header = partners['team-stats-header'];

/**
 * Shown for both habit-name_noMoreStandby and habit-name_tolvikNoMoreStandby. Changing it here
 * renames the habit under both keys.
 */
const noMoreStandby = 'Standby-Stopper';
/**
 * Shared by habit-name_chooseToRefuse and habit-name_kemChooseToRefuse, so the two keys cannot
 * drift apart.
 */
const chooseToRefuse = 'Einweg? Nein danke!';
/**
 * Shared by habit-name_recycling and habit-name_kemRecycling. Habit names that belong to a single
 * key are written directly in the export.
 */
const recycling = 'Recycling-Profi';

/**
 * Carries its own bold tags, so the places that insert it must not wrap it again. The trailing
 * space of team-lead is added there and not here, because you-are-team-lead ends with this text.
 * Singular and plural share it, as the German word is the same in both.
 */
const teamLead = '<bold>Teamleiter 👑</bold>';
/**
 * Has no full stop, because it is used in two positions: after "Du bekommst" in the invite
 * description and as a sentence of its own after the number of invited colleagues. Each use adds
 * the full stop itself. The no-break space keeps the 1 and the seedling on the same line.
 */
const reward = '1\u00A0🌱 gratis für jede erfolgreiche Einladung';
/**
 * A complete sentence with its full stop, appended after a space to the climateCollage and
 * neutralCarbonPassport descriptions; description_reuse goes without it. It uses the formal Ihr to
 * match them, while the team and invite texts say du. The 90 is plain text and not a placeholder,
 * so another share has to be typed here.
 */
const teamBonus = 'Ihr Team verdient einen Bonus, sobald 90\u00A0% seiner Mitglieder teilgenommen haben.';
/**
 * Spread last into team-leader-board and user-leader-board, so this text wins over an earlier
 * footprint_lb. The value and the unit stand without a space: 12 reads "12lb CO₂". The placeholder
 * name has to stay as it is, since the value is filled in under that name.
 */
const inPounds = { footprint_lb: '{{footprintValue}}lb CO₂' };

/**
 * Within each section the order matters: a later key replaces an earlier one, so own wording
 * stands below the spread it changes. Sections built with pick, such as confirmation-overlay,
 * carry just the named keys, whereas kem-offers spreads everything and replaces single paragraphs.
 * Unchanged sections, such as manage-members and your-team, are the same objects as in the earlier
 * texts, so changing one in place would change both.
 */
export const community = {
  'create-edit-group': {
    'photo-permissions': {
      ...earlier['create-edit-group']['photo-permissions'],
      title: 'Darf Sylva auf deine Fotos zugreifen?',
    },
  },
  'impact-partners': {
    title: partners.title,
    subtitle: 'Mach bei deinem Unternehmen mit und verdiene Setzlinge',
    'tab-company': partners['tab-company'],
    'tab-your-team': partners['tab-your-team'],
    'tab-teams': partners['tab-team'],
    ...pick(partners, 'join-group', 'no-team-yet', 'join-team', 'create-team', 'edit-team', 'edit-group'),
    'leaderboard-explainer-challenge-habits':
      'Für die Rangliste zählt, wie viel CO₂ die Teams im Schnitt mit den Gewohnheiten der aktuellen Challenge einsparen.',
    'leaderboard-explainer-all-habits': partners['leaderboard-explainer-all-habits'],
    challenge: { ...partners.challenge, title: 'Challenges', 'challenge-title': 'Challenge' },
    'bonus-task': {
      title: partners['bonus-task'].title,
      'complete-subtitle': 'Erledigen Sie die Aufgabe und verdienen Sie einen Bonus',
      'check-it-out-subtitle': 'Werfen Sie einen Blick darauf',
      answer_0: 'Großartig, besser geht es nicht!',
      answer_1: 'Gute Arbeit!',
      answer_2: 'Ein guter Anfang!',
      answer_3: 'Da geht noch mehr!',
      answer_4: 'Beim nächsten Mal klappt es bestimmt!',
      'log-button': partners['bonus-task']['log-button'],
    },
    'bonus-tasks': {
      ...partners['bonus-tasks'],
      description_climateCollage: `In diesem Workshop bei ORV legen Sie mit Ihren Kollegen Karte für Karte die Ursachen und Folgen des Klimawandels aus. ${teamBonus}`,
      description_neutralCarbonPassport: `Im „Klimaneutral-Pass“ von ORV erfahren Sie, was Sie in Ihrem Arbeitsalltag zu den Klimazielen beitragen können. Erreichen Sie mindestens Stufe 1. ${teamBonus}`,
      description_reuse:
        'Auf der Wiederverwendungsplattform von ORV geben Teams weiter, was sie nicht mehr brauchen: Schreibtische, Bildschirme, Werkzeug. Schauen Sie hinein, bevor Sie etwas Neues bestellen, und bieten Sie an, was bei Ihnen herumsteht.',
    },
    'challenge-details-orv': {
      ...orv,
      heading: 'Challenge',
      'company-progress-explainer': 'Was alle in Ihrem Unternehmen zusammen eingespart haben.',
      'title-your-progress': 'Ihr Fortschritt',
      'your-progress-explainer': 'Was Sie mit Ihren täglichen Bewertungen beigetragen haben.',
      'habit-name_beEnergyAware': 'Energiesparer',
      'habit-name_beWaterAware': 'Wassersparer',
      'habit-name_chooseToRefuse': chooseToRefuse,
      'habit-name_climateLunch': 'Klima-Lunch',
      'habit-name_climateSurfer': 'Klima-Surfer',
      'habit-name_compostAtHome': 'Kompost-Profi',
      'habit-name_eatingPlantBased': 'Veggie-Hero',
      'habit-name_lightsOff': 'Licht aus!',
      'habit-name_noMoreStandby': noMoreStandby,
      'habit-name_recycling': recycling,
      'habit-name_reduceThePackaging': 'Verpackungssparer',
      'habit-name_zeroWasteHero': 'Zero-Waste-Hero',
      'habit-name_masterTheRadiator': 'Heizungsprofi',
      'habit-name_bikeToWork': 'Fahrradpendler',
      'habit-name_tolvikNoMoreStandby': noMoreStandby,
      'habit-name_kemChooseToRefuse': chooseToRefuse,
      'habit-name_kemRecycling': recycling,
    },
    'challenge-details': partners['challenge-details'],
    'challenge-progress-card-kem': {
      ...partners['challenge-progress-card-kem'],
      'title-your-progress': 'Ihr Fortschritt',
    },
    ...pick(partners, 'challeng-progress-card', 'offers'),
    'kem-offers': {
      ...partners['kem-offers'],
      'green-commute': {
        ...partners['kem-offers']['green-commute'],
        'first-paragraph':
          '<p>KEM zahlt einen Teil Ihres Abos für Bus und Bahn.</p><p>Für Tage, an denen Sie ein Auto brauchen, verleiht Kelvaro eines stundenweise: <em>Intranet → Mobilität → Carsharing</em>.</p>',
        'second-paragraph':
          '<p>Oder leasen Sie über KEM ein Fahrrad und fahren Sie damit auch in Ihrer Freizeit.</p><p>So geht es: <em>Intranet → Mobilität → Fahrradleasing</em>. Der hauseigene Assistent hilft Ihnen beim <em>Fahrradleasing</em>.</p>',
      },
      'energy-aware': {
        ...partners['kem-offers']['energy-aware'],
        'second-paragraph':
          '<p>Schalten Sie bei der Arbeit Licht, Bildschirm und Ladegeräte aus, wenn Sie gehen, und sagen Sie der Haustechnik Bescheid, wenn Heizung und Kühlung gleichzeitig laufen.</p>',
        'fourth-paragraph':
          '<p>Alle Angebote finden Sie im Intranet von KEM: <em>Startseite → Nachhaltigkeit → Energie</em>.</p><lastp>Noch Fragen? Fragen Sie den hauseigenen Assistenten nach <em>Energieangeboten</em>.</lastp>',
      },
      'paper-saver':
        '<p>Lesen Sie am Bildschirm, und wenn Sie drucken müssen, dann beidseitig.</p><p>Der hauseigene Assistent zeigt Ihnen, wie Sie die <em>Gehaltsabrechnung ohne Papier</em> bekommen.</p>',
      'hybrid-working':
        '<p>Jeder Tag zu Hause spart einen Arbeitsweg. Sprechen Sie mit Ihrem Team ab, an welchen Tagen Sie sich treffen.</p><p>Die Regeln stehen im Intranet: <em>Personal → Arbeitszeit → Hybrides Arbeiten</em>.</p><lastp>Für einen Platz an den anderen Tagen fragen Sie den hauseigenen Assistenten nach der <em>Platzbuchung</em>.</lastp>',
      subtitle: 'Angebote, die Ihre Gewohnheiten leichter machen',
    },
    'confirmation-overlay': pick(
      partners['confirmation-overlay'],
      'no-button',
      'yes-button',
      'delete-team-header',
      'delete-team-button',
      'make-admin-header',
      'make-admin-header_plural',
      'remove-member-header',
      'remove-member-header_plural',
      'remove-button',
      'leave-team-header',
    ),
    'manage-members': partners['manage-members'],
    'team-stats-header': {
      ...pick(header, 'edit-action', 'lock-action', 'unlock-action', 'invite-action'),
      'exit-action': header['leave-action'],
      ...pick(header, 'members-action', 'share-action', 'headline'),
      'you-are-team-lead': `Du bist ${teamLead}`,
      'team-lead': `${teamLead} `,
      'team-lead_plural': `${teamLead} `,
      'team-locked':
        'Dieses Team ist <bold>gesperrt</bold>. Neue Mitglieder können erst beitreten, wenn du auf das <bold>Schloss</bold> tippst.',
      'team-unlocked':
        'Dieses Team ist <bold>offen</bold> für neue Mitglieder. Tippe auf das <bold>Schloss</bold>, um es zu sperren.',
      'team-members': '<bold>{{membersCount}}</bold> Mitglied',
      'team-members_plural': '<bold>{{membersCount}}</bold> Mitglieder',
      'colleagues-invited': `<bold>{{colleaguesInvitedCount}}</bold> Kollege eingeladen. ${reward}.`,
      'colleagues-invited_plural': `<bold>{{colleaguesInvitedCount}}</bold> Kollegen eingeladen. ${reward}.`,
    },
    'your-team': partners['your-team'],
    company: {
      'active-members': company['active-members_one'],
      'active-members_plural': company['active-members_other'],
      'trees-planted': company['trees-planted_one'],
      'trees-planted_plural': company['trees-planted_other'],
      'climate-actions': company['climate-actions_one'],
      'climate-actions_plural': company['climate-actions_other'],
      ...pick(company, 'button', 'teams-title', 'members-title', 'members-subtitle', 'teams-subtitle'),
    },
    'team-leader-board': { ...partners['team-leader-board'], ...inPounds },
  },
  'screen-title': earlier['screen-title'],
  groups: {
    ...groups,
    'better-together': {
      ...groups['better-together'],
      'explainer-for-habits-tab':
        'Für die Rangliste der Gruppe zählt, wie viel CO₂ die Mitglieder laut ihren täglichen Bewertungen im Tab „Habits“ einsparen.',
    },
    'user-leader-board': { ...groups['user-leader-board'], ...inPounds },
  },
  'grow-your-network': {
    ...network,
    invite: {
      ...network.invite,
      description: `Du bekommst ${reward}. Pflanze ihn und gleiche damit deinen Fußabdruck aus.`,
    },
  },
  'get-started-modal': {
    title: 'Los geht’s!',
    subtitle: 'Deine Reise zu klimafreundlichen Gewohnheiten beginnt.',
    'selected-habit':
      'Wir haben eine Gewohnheit für dich ausgewählt. Auf dem Bildschirm „Habits“ siehst du, wie du damit vorankommst.',
    'got-it-button': 'Verstanden',
    notification: 'Wir sagen dir Bescheid, sobald die Challenge deines Unternehmens beginnt.',
  },
  'welcome-modal': {
    congratulations: '',
    'team-information': 'Im Community-Tab findest du die Ranglisten der Teams und ihrer Mitglieder.',
    'got-it-button': 'Verstanden',
    title: 'sylva x TOLVIK',
    subtitle: 'Schön, dass du dabei bist!',
  },
  ...pick(
    earlier,
    'leaderboard-box-item',
    'leaderboard-bubble-item',
    'invite-link-message',
    'invite-your-colleagues',
  ),
};
