/** Texts of earlier screens: no present screen shows them. */

import { Habit } from '@sylva/types';
import type { Texts } from '../catalogue';
import { family } from '../family';
import { profile } from './en/profile';

export { legacy } from './en/legacy';
export { replaced } from './en/replaced';

/**
 * Both leaderboard entries under community, the box item and the bubble item, are built from this
 * one table, so their names cannot drift apart. The id on the left becomes the end of the key and
 * the text on the right is passed through unchanged: 'blue-pear' yields
 * 'placeholder-name_blue-pear' with the text "Blue Pear" in both places. A label can be reworded
 * freely, but renaming an id changes two keys at once, and a new row adds a name to both lists.
 */
const NAMES = {
  'black-tomato': 'Black Tomato',
  'blue-pear': 'Blue Pear',
  'brown-peanut': 'Brown Peanut',
  'coral-cherry': 'Coral Cherry',
  'golden-salad': 'Golden Salad',
  'green-radish': 'Green Radish',
  'pink-peach': 'Pink Peach',
  'red-carrot': 'Red Carrot',
};

/**
 * Plural forms are picked by i18next from count, while texts such as 'active-members_one' print
 * {{members}}, so a call has to pass both values. The habit-name entries hold no names themselves:
 * each is a $t reference into the app namespace, resolved at lookup, so a habit is renamed there
 * and not here. The percent format in 'team-progress' is not built into i18next and has to come
 * from its setup. The closing satisfies checks the object against Texts yet keeps the exact keys
 * in its type, which an annotation would widen. The legacy and replaced exports stay outside this
 * object.
 */
export default {
  tabs: {
    'title-home': 'Home',
    'title-forest': 'Forest',
    'title-challenge': 'Challenge',
    'title-community': 'Community',
    'title-profile': 'Profile',
    'title-habits': 'Challenge',
    'title-footprint': 'Footprint',
    community: 'Community',
    footprint: 'Footprint',
    forest: 'Forest',
    habits: 'Habits',
    journey: 'Journey',
    profile: 'Profile',
    timeline: 'Timeline',
  },
  screens: {
    'title-teamLeaderboard': 'Teams Leadeboard',
    'title-teamsLeaderboard': 'Teams Leadeboard',
    'title-membersLeaderboard': 'Members Leaderboard',
  },
  profile,
  community: {
    'screen-title': 'Community',
    'tab-label-company': 'Company',
    'tab-label-team': 'Team',
    'search-bar': 'Search members',
    'teams-leaderboard': 'Teams Leaderboard',
    'members-leaderboard': '{{name}} Leaderboard',
    'view-all': 'View All',
    'invite-link-title': 'Sylva Impact Program',
    'invite-link-title-with-customer-name': 'Sylva x {{customerName}} Impact Program',
    'invite-link-text': 'Join to track, reduce and offset your footprint.',
    'invite-link-message':
      'Join my group on sylva! Open this link: {{inviteLink}}, or tap “JOIN” in the community tab and enter the code {{inviteCode}}.',
    company: {
      'create-your-team-title': 'Create your own team',
      'create-your-team-subtitle': 'Would you like to lead a team? Invite your colleagues and get started.',
      'create-your-team-button': 'Create Team',
      'join-team-title': 'No team yet?',
      'join-team-subtitle': 'Things are easier together. Join one of your company’s teams.',
      'join-team-button': 'Join Team',
      teams: { 'join-team': 'Join one of the teams' },
    },
    'impact-partners': {
      title: 'Impact Partners',
      subtitle: 'Take climate action with your company',
      'tab-company': 'Company',
      'tab-team': 'Teams',
      'tab-your-team': 'Your Team',
      'leaderboard-explainer-all-habits':
        'Teams are ranked by the average carbon emission reduction of all their active habits.',
      'leaderboard-explainer-challenge-habits':
        'Teams are ranked by the average carbon emission reduction of the habits in the current challenge.',
      'your-team': {
        title: 'Your Team',
        'leaderboard-title': 'Leaderboard',
        'join-conversation-title': 'Join the conversation',
        'join-conversation-subtitle': 'Share ideas and cheer each other on.',
        'not-your-team-title': 'Not your team?',
        'leave-button': 'Leave Team',
        'share-title': 'Invite your colleagues',
        'share-subtitle': 'Share the invitation code with your colleagues.',
        'share-button': 'Share Code',
        'invite-link-title': 'Join my team on sylva',
        'invite-link-message':
          'Join my team! Download the app and open this link: {{inviteLink}}, or tap “JOIN” in the community tab and enter the code {{inviteCode}}.',
      },
      'team-stats-header': {
        headline: 'Your team',
        'you-are-team-lead': 'You are the <bold>team lead</bold>.',
        'team-locked':
          'Your team is <bold>Locked</bold>. Nobody can join until you tap the <bold>lock icon</bold> below.',
        'team-unlocked':
          'Your team is <bold>Unlocked</bold>. Tap the <bold>lock icon</bold> below to lock it.',
        'edit-action': 'Edit',
        'lock-action': 'Lock',
        'unlock-action': 'Unlock',
        'invite-action': 'Invite',
        'leave-action': 'Leave',
        'members-action': 'Members',
        'share-action': 'Share',
        'team-lead': '<bold>Team Lead</bold> - ',
        'team-lead_plural': '<bold>Team Leads</bold> - ',
        'team-lead_one': '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>Team Lead</bold> - {{teamLeaders}}',
        'team-lead_other':
          '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>Team Leads</bold> - {{teamLeaders}}',
        'team-members': '<bold>{{members}}</bold> member',
        'team-members_plural': '<bold>{{members}}</bold> members',
        'team-members_one': '',
        'team-members_other': '',
        'active-members': '<bold>{{members}}</bold> active member',
        'active-members_plural': '<bold>{{members}}</bold> active members',
        'active-members_one':
          '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>{{members}}</bold> active member',
        'active-members_other':
          '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>{{members}}</bold> active members',
        'colleagues-invited':
          '<bold>{{colleaguesInvited}}</bold> colleague invited. <bold>Get 1 Free Seedling</bold> for each successful invitation.',
        'colleagues-invited_plural':
          '<bold>{{colleaguesInvited}}</bold> colleagues invited. <bold>Get 1 Free Seedling</bold> for each successful invitation.',
        'colleagues-invited_one':
          '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>{{colleaguesInvited}}</bold> colleague invited. <bold>Get 1 Free Seedling</bold> for each successful invitation.',
        'colleagues-invited_other':
          '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>{{colleaguesInvited}}</bold> colleagues invited. <bold>Get 1 Free Seedling</bold> for each successful invitation.',
      },
      company: {
        'active-members_one': 'Active<br />Member',
        'active-members_other': 'Active<br />Members',
        'trees-planted_one': 'Tree<br />Planted',
        'trees-planted_other': 'Trees<br />Planted',
        'climate-actions_one': 'Climate<br />Action',
        'climate-actions_other': 'Climate<br />Actions',
        'members-title': 'Members',
        'members-subtitle': 'Everybody in your company who takes part',
        'teams-title': 'Teams',
        'teams-subtitle': 'See how the teams are doing',
        button: 'Company Page',
      },
      'confirmation-overlay': {
        'leave-team-header': 'Do you want to leave this team?',
        'delete-team-header': 'Do you want to delete this team? This cannot be undone.',
        'make-admin-header': 'Do you want to make the selected member a team lead?',
        'make-admin-header_plural': 'Do you want to make the selected members team leads?',
        'remove-member-header': 'Do you want to remove the selected member?',
        'remove-member-header_plural': 'Do you want to remove the selected members?',
        'cancel-button': 'Cancel',
        'confirm-button': 'Confirm',
        'yes-button': 'Yes',
        'no-button': 'No',
        'remove-button': 'Remove',
        'delete-team-button': 'Delete Team',
      },
      'no-team-yet': {
        title: 'No team yet',
        subtitle: 'Create your own team, or join one that your colleagues have created.',
        'create-team-button': 'Create Team',
        'join-team-button': 'Join Team',
      },
      'create-team': {
        title: 'Create your own team',
        subtitle: 'Share its code, and your colleagues can join.',
      },
      'kem-offers': {
        subtitle: 'Offers that make your habits easier',
        'top-bar-title': 'KEM Offers',
        'top-bar-title-6riVUderADavIvEvUZiR': 'Pomarel Offers',
        'top-bar-title-zEZU1rU1vudArUzaZa2D': 'KEM Offers',
        'energyAware-title': 'Be Energy Aware',
        'greenCommute-title': 'Green Commute',
        'hybridWorking-title': 'Hybrid Working',
        'paperSaver-title': 'Paper Saver',
        'energy-aware': {
          'first-paragraph': 'KEM helps its people to save energy, at work and at home.',
          'second-paragraph':
            'At work, switch off lights, screens and chargers when you leave, and tell the building team when heating and cooling run side by side.',
          'third-paragraph':
            'At home, an energy check shows where most is lost. KEM people get it at a lower price.',
          'third-paragraph-button': 'To The Energy Check',
          'fourth-paragraph':
            'You find all offers on the KEM intranet: <em>Home → Sustainability → Energy</em>.<lastp>Questions? Ask the in-house assistant for <em>energy offers</em>.</lastp>',
        },
        'green-commute': {
          'first-paragraph':
            'KEM pays part of your season ticket for bus and rail.<br>For the days when you need a car, Kelvaro lends one by the hour: <em>Intranet → Mobility → Car Sharing</em>.',
          'first-paragraph-button': 'To Car Sharing',
          'second-paragraph':
            'Or lease a bike through KEM, and ride it in your free time, too.<br>How it works: <em>Intranet → Mobility → Bike Leasing</em>. The in-house assistant helps with <em>bike leasing</em>.',
          'second-paragraph-button': 'To Bike Leasing',
        },
        'hybrid-working':
          'Every day at home saves a way to work. Agree with your team on the days when you meet.<br>The rules stand on the intranet: <em>HR → Working Time → Hybrid Working</em>. For a desk on the other days, ask the in-house assistant for <em>desk booking</em>.',
        'paper-saver':
          'Read on the screen, and print on both sides when you must.<lastp>The in-house assistant shows how to get <em>payslips without paper</em>.</lastp>',
      },
      'bonus-task': {
        title: 'Bonus Tasks',
        'check-it-out-subtitle': 'Check it out',
        'complete-subtitle': 'Complete the task and earn a bonus',
        'log-button': 'Log',
        answer_0: 'You did great!',
        answer_1: 'Good job!',
        answer_2: 'That was alright!',
        answer_3: 'Better luck next time!',
        answer_4: 'Never mind, try again!',
      },
      'bonus-tasks': {
        title_climateCollage: 'Climate Collage',
        title_neutralCarbonPassport: 'Neutral Carbon Passport',
        title_reuse: 'Reuse',
        description_climateCollage:
          'In this workshop at ORV you lay out causes and effects of climate change with your colleagues, card by card. It takes three hours, and nobody needs to know anything beforehand.',
        description_neutralCarbonPassport:
          'The “Neutral Carbon Passport” is ORV’s own programme. Learn how ORV wants to cut its emissions, and what you can add in your daily work.',
        description_reuse:
          'On the reuse platform of ORV, teams give away what they no longer need: desks, screens, tools. Have a look before you order something new, and offer what stands around.',
        'how-was-it-subtitle': 'How was it?',
      },
      'challeng-progress-card': { button: 'See Progress' },
      challenge: {
        title: 'Challenges',
        subtitle: 'Reach the goals together and earn rewards',
        'challenge-title': 'Challenge',
        'bonus-task-title': 'Bonus Task',
      },
      'challenge-details': {
        checkpoint_kg: '{{title}}kg',
        checkpoint_lb: '{{title}}lb',
        checkpoint_t: '{{title}}t',
        checkpoint_ton: '{{title}}t',
        'progress-text_kg': '{{value, number}}<unitWrapper>kg</unitWrapper> CO₂ {{challengeProgressText}}',
        'progress-text_lb': '{{value, number}}<unitWrapper>lb</unitWrapper> CO₂ {{challengeProgressText}}',
        'progress-text_t': '{{value, number}}<unitWrapper>t</unitWrapper> CO₂ {{challengeProgressText}}',
        'progress-text_ton': '{{value, number}}<unitWrapper>t</unitWrapper> CO₂ {{challengeProgressText}}',
      },
      'challenge-details-orv': {
        heading: 'Challenge',
        'title-company-progress': 'Company Progress',
        'company-progress-explainer': 'What everybody in your company has saved together.',
        'title-team-progress': 'Team Progress',
        'team-progress': '{{progress, percent}}',
        'title-your-progress': 'Your Progress',
        'your-progress-explainer': 'What you have added with your daily reviews.',
        'find-active-habit-button': 'Find An Active Habit',
        ...family(
          Habit,
          'habit-name_*',
          (id) => `$t(app:onboarding.company-challenge-overlay.habit-name_${id})`,
        ),
      },
      'challenge-progress-card-kem': {
        'title-company-progress': 'Company Progress',
        'title-your-progress': 'Your Progress',
      },
      'edit-group': { heading: 'Edit Group' },
      'edit-team': { heading: 'Edit Team' },
      'join-group': {
        title: 'Join your company',
        subtitle: 'Enter the invitation code that you got from your company.',
      },
      'join-team': { title: 'Join one of the teams', 'join-button': 'Join' },
      'manage-members': {
        title: 'Manage Members',
        'edit-button': 'Edit',
        'make-admin-button': 'Make Team Lead',
        'remove-button': 'Remove',
        'cancel-button': 'Cancel',
      },
      offers: {
        'card-title': 'KEM Offers',
        title: 'Offers',
        subtitle: 'New every month',
        'title-6riVUderADavIvEvUZiR': 'Pomarel Offers',
        'title-zEZU1rU1vudArUzaZa2D': 'KEM Offers',
      },
      'team-leader-board': {
        'average-emissions-title': 'Average Carbon Emission Reduction',
        'show-all-button': 'Show All',
        'dismiss-button': 'Show Less',
        footprint_kg: '{{footprintValue}}kg CO₂',
        footprint_lb: '{{footprintValue}}lb CO₂',
        footprint_t: '{{footprintValue}}t CO₂',
        footprint_ton: '{{footprintValue}}t CO₂',
        footprint_seedling: '{{footprintValue}}🌱',
      },
    },
    groups: {
      title: 'Groups',
      'title-small': 'sylva groups',
      subtitle: 'Take climate action with your friends',
      'create-button': 'Create A Group',
      'create-button-small': 'Create',
      'join-button': 'Join A Group',
      'join-button-small': 'Join',
      edit: {
        'heading-create': 'Create',
        'heading-create-group': 'Create A Group',
        'heading-edit': 'Edit Group',
        'name-placeholder': 'Name of the group',
        'explainer-text': 'Give your group a name and a picture, then invite your friends.',
        button: 'Save',
      },
      'join-group': {
        subtitle: 'Enter the invitation code',
        instructions: 'The code is the last 4 digits of the invitation link that your friend has sent you.',
      },
      'invite-link': {
        title: 'Join my group on sylva',
        message:
          'Join my group on sylva! Open this link: {{inviteLink}}, or tap “JOIN” in the community tab and enter the code {{inviteCode}}.',
      },
      'better-together': {
        title: 'Better together',
        explainer:
          'The members of a group are ranked by the carbon emission reduction of their daily progress reviews.',
        'explainer-for-habits-tab':
          'The members of a group are ranked by the carbon emission reduction of their daily progress reviews in the habits tab.',
        'explainer-for-timeline-tab':
          'The members of a group are ranked by the carbon emission reduction of their daily progress reviews in the timeline tab.',
        'add-your-friends': 'Add your friends',
        'share-button': 'Invite Friends',
      },
      'user-leader-board': {
        'seedlings-earned-title': 'Total Seedlings Earned',
        'total-emission-title': 'Total Carbon Emission Reduction',
        'yearly-footprint-title': 'Yearly Footprint',
        'show-all-button': 'Show All',
        'dismiss-button': 'Show Less',
        footprint_kg: '{{footprintValue}}kg CO₂',
        footprint_lb: '{{footprintValue}}lb CO₂',
        footprint_t: '{{footprintValue}}t CO₂',
        footprint_ton: '{{footprintValue}}t CO₂',
        footprint_seedling: '{{footprintValue}}🌱',
      },
      'team-leader-board': {
        'seedlings-earned-title': 'Seedlings Earned',
        'average-seedlings-earned-title': 'Average Seedlings Earned',
      },
    },
    'team-actions': {
      'unhandled-error': 'Oops! Something went wrong.',
      'leave-group-error': 'You are not a member of this team, or it no longer exists.',
    },
    'create-edit-group': {
      'photo-permissions': {
        title: 'sylva would like to access your photos',
        byline: 'This lets you choose your profile picture and the pictures of your groups.',
        'byline-allow-in-settings':
          'This lets you choose your profile picture and the pictures of your groups. Allow it in the settings.',
        'allow-button': 'Allow',
        'allow-in-settings-button': 'Allow In Settings',
        'deny-button': 'Not Now',
      },
    },
    'grow-your-network': {
      title: 'Grow your network',
      subtitle: 'Invite others and earn seedlings',
      invite: {
        button: 'Invite Friends',
        description: 'Get 1 free 🌱 for each successful invitation.',
        'friends-invited': '{{friends, number}}<br /><byline>Friend<br />Invited</byline>',
        'friends-invited_plural': '{{friends, number}}<br /><byline>Friends<br />Invited</byline>',
        'colleagues-invited': '{{friends, number}}<br /><byline>Colleague<br />Invited</byline>',
        'colleagues-invited_plural': '{{friends, number}}<br /><byline>Colleagues<br />Invited</byline>',
      },
      'invite-friends': {
        button: 'Invite Friends',
        description: 'Get 1 free 🌱 for each friend who joins.',
      },
      'invite-colleagues': {
        button: 'Invite Colleagues',
        description: 'Get 1 free 🌱 for each colleague who joins.',
      },
    },
    'invite-your-colleagues': {
      title: 'Invite your colleagues',
      subtitle: 'The more of you take part, the more you reach.',
    },
    'leaderboard-box-item': family(NAMES, 'placeholder-name_*', (name) => name),
    'leaderboard-bubble-item': family(NAMES, 'placeholder-name_*', (name) => name),
    tooltip: { kpis: 'These are the KPIs of all the teams in your company.' },
  },
  'bottom-tab_community': '',
  'bottom-tab_home': '',
  'bottom-tab_forest': '',
  'bottom-tab_challenge': '',
  'bottom-tab_profile': '',
} satisfies Texts;
