/**
 * Holds the English wording for the community screens: leaderboards, team editing, member
 * management, the team, company and site pages, and the dialogs that confirm or invite. Keys
 * follow the i18next habit of putting a plural or context ending after an underscore, so one base
 * key can stand for several sentences. Callers pass the base key with the values to fill in, and
 * the library picks the ending. Some texts carry bold or br tags, so they need a renderer that
 * understands these, or the tags would show as plain characters.
 */
export const community = {
  title: 'Community',
  'team-leaderboard': { title: 'Team Leaderboard' },
  'site-leaderboard': { title: 'Site Leaderboard' },
  'member-leaderboard': { title: 'Member Leaderboard' },
  'invite-members': { title: 'Invite Members' },
  'member-management': {
    title: 'Manage Members',
    'team-lead-success_two': 'Success! {{leader1}} and {{leader2}} have become Team Leads!',
    'team-lead-success_one': 'Success! {{leader}} has become a Team Lead!',
    'team-lead-success_other': 'Success! {{count}} members have become Team Leads!',
    'name-team-lead': '{{name}} (Team Lead)',
    'action-cancel': 'Cancel',
    'action-edit': 'Edit',
    'action-make-lead': 'Make Team Lead',
    'action-remove': 'Remove',
  },
  'edit-team': {
    'title-edit': 'Edit Your Team',
    'title-create': 'Create Your Team',
    'error-no-team': 'You are currently not part of a team. Go back and join one from the team list.',
    'action-done': 'Done',
    'action-delete': 'Delete Team',
    'name-placeholder': 'Enter Your Team Name',
    'error-no-team-name': 'Please enter a team name.',
  },
  team: {
    title: 'Team',
    'join-team': { action: 'Join', heading: 'Join Your Team' },
    overview: {
      'action-edit': 'Edit',
      'action-lock': 'Lock',
      'action-unlock': 'Unlock',
      'action-invite': 'Invite',
      'action-leave': 'Leave',
      'action-manage-members': 'Members',
      'team-leads_one': '<bold>Team Lead</bold> {{teamLeads, list}}',
      'team-leads_other': '<bold>Team Leads</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (You)',
      'active-member_one': '<bold>{{members}}</bold> Active Member',
      'active-member_other': '<bold>{{members}}</bold> Active Members',
      'team-locked':
        'This team is <bold>locked</bold>. No new members can join unless you press the <bold>unlock</bold> icon below.',
      'team-unlocked':
        'This team is <bold>unlocked</bold>. Press the <bold>lock</bold> icon below to prevent new users from joining.',
      'heading-fallback': 'My Team',
    },
    'member-leaderboard': {
      heading: 'Member Leaderboard',
      'heading-tooltip':
        'Team members with most seedlings earned. This leaderboard resets for each challenge!',
      action: 'View All',
    },
  },
  company: {
    title: 'Company',
    kpis: {
      'active-members_one': 'Active<br>Member',
      'active-members_other': 'Active<br>Members',
      'seedlings-earned_one': 'Seedlings<br>Earned',
      'seedlings-earned_other': 'Seedlings<br>Earned',
      'climate-actions_one': 'Climate<br>Action',
      'climate-actions_other': 'Climate<br>Actions',
      'heading-fallback': 'My Company',
      'heading-tooltip': 'These are the KPI’s of all teams in your company.',
    },
    'create-team': {
      content: 'Start collaborating with your teammates!',
      heading: 'Create Your Own Team',
      action: 'Create Team',
    },
    'site-leaderboard': { heading: 'Site Leaderboard' },
    'team-leaderboard': {
      heading: 'Team Leaderboard',
      'heading-tooltip': 'Total number of seedlings earned per site.',
      action: 'View All',
    },
    'member-leaderboard': {
      heading: 'Member Leaderboard',
      'heading-tooltip': 'Colleagues with all time most seedlings earned.',
      action: 'View All',
    },
    'join-team': {
      content: 'Join a team to get in the game and challenge your colleagues!',
      heading: 'No Team Yet?',
      action: 'Join Team',
    },
  },
  site: {
    title: 'Site',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': 'These are the KPI’s of all teams at your site.',
    },
    'team-leaderboard': {
      heading: 'Team Leaderboard',
      'heading-tooltip':
        'Average number of seedlings earned per team member. This leaderboard resets for each challenge!',
      action: 'View All',
    },
    'member-leaderboard': {
      heading: 'Member Leaderboard',
      'heading-tooltip':
        'Site members with most seedlings earned. This leaderboard resets for each challenge!',
      action: 'View All',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'My Team',
    content: 'Are you sure you want to delete this team?',
    'action-confirm': 'Confirm',
    'action-cancel': 'Cancel',
  },
  'leave-team-confirmation': {
    'name-fallback': 'My Team',
    last: 'Are your sure you want to leave this team? This team will be deleted when you leave, as you are its last member.',
    content: 'Are your sure you want to leave this team?',
    'action-confirm': 'Confirm',
    'action-cancel': 'Cancel',
  },
  'remove-member-confirmation': {
    heading: 'Remove Member',
    content_two: 'Are you sure you want to remove {{member1}} and {{member2}} from this team?',
    content_one: 'Are you sure you want to remove {{member}} from this team?',
    content_other: 'Are you sure you want to remove {{count}} members from this team?',
    'action-cancel': 'Cancel',
    'action-confirm': 'Confirm',
  },
  'invitation-modal': {
    caption:
      'This team is on the <bold>{{site}}</bold> Site. This team has <bold>{{membersCount}} Members</bold> and is running <bold>“{{challenge}}”</bold> challenge.',
    caption_noSite:
      'This team has <bold>{{membersCount}} Members</bold> and is running <bold>“{{challenge}}”</bold> challenge.',
    caption_noChallenge:
      'This team is on the <bold>{{site}}</bold> Site. This team has <bold>{{membersCount}} Members</bold>.Start your sustainability journey with {{teamName}}',
    caption_NoChallengeNoSite:
      'This team has <bold>{{membersCount}} Members</bold>. Start your sustainability journey with {{teamName}}',
    title: 'Hey {{name}}!',
    'subtitle-locked':
      '{{referrerName}} Invited You to Join the {{team}} Team, but it is now Locked! You can no longer join this team.',
    subtitle: '{{referrerName}} Invites You to Join the {{team}} Team!',
  },
} as const;
