/**
 * Holds the English texts around challenges as one nested constant, from the tab label and history
 * to streaks, rewards and reviews. `en` takes it in under the key challenge, so a text is reached
 * by its path, and the inner challenge group gives paths that begin with challenge.challenge. The
 * strings are templates: names in double braces wait for values, and tags such as <bold>, <date>
 * or <position> mark the parts to be styled. `as const` makes the object readonly in its type and
 * keeps each string as a literal type. Since the other languages follow these keys, renaming one
 * affects them too.
 */
export const challenge = {
  'bottom-tab-label': 'Challenge',
  'team-position': '<bold>{{teamPosition}}</bold> Team Position',
  'total-teams_one': 'Among <bold>{{teams}}</bold> Team',
  'total-teams_other': 'Among All <bold>{{teams}}</bold> Teams',
  'team-progress': 'Team Progress',
  'average-seedlings-earned_one': 'Average<br>Seedling<br>Earned',
  'average-seedlings-earned_other': 'Average<br>Seedlings<br>Earned',
  'your-progress': 'Your Progress',
  'challenge-rules_one':
    '• Keep your streak up to gain more seedling credits and restore more forest land (1 m² = {{cost}} seedling credit).<br>• The aim of the challenge is to earn as many seedlings as possible. <br>• Streaks are paused over the weekend',
  'challenge-rules_other':
    '• Keep your streak up to gain more seedling credits and restore more forest land (1 m² = {{cost}} seedling credits).<br>• The aim of the challenge is to earn as many seedlings as possible. <br>• Streaks are paused over the weekend',
  'seedlings-earned_one': 'Seedling<br>Earned',
  'seedlings-earned_other': 'Seedlings<br>Earned',
  actions: {
    skip: 'Skip',
    'header-question': 'How were you mindful?',
    'header-actions': 'Challenge Actions',
    'cta-continue': 'Continue',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Dates: <date>{{duration}}</date>',
    'members-screen': 'Members',
    'team-number-text_one': '+ {{remainingMembers}} Members',
    'team-number-text_other': '+ {{remainingMembers}} Members',
    'challenge-description': 'Description: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'The challenge has ended',
      'summary-trees':
        'Congratulations! In <bold>{{duration}} days</bold> you and {{participants}} of your colleagues have earned <bold>{{seedlingsEarned}} seedlings</bold>, reduced approximately <bold>{{estimatedCO2Reduction}} kgCO2</bold>, planted <bold>{{treesPlanted}} trees</bold> and completed <bold>{{totalActions}} actions</bold>.',
      summary:
        'In <bold>{{duration}}</bold> days you and {{participants}} of your colleagues have earned <bold>{{seedlingsEarned}}</bold> seedlings, reduced approximately <bold>{{estimatedCO2Reduction}}</bold> kgCO2, restored <bold>{{sqmRestored}}</bold> sqm of land and completed <bold>{{totalActions}}</bold> actions.',
      'summary-sqm':
        'Congratulations! In <bold>{{duration}} days</bold> you and {{participants}} of your colleagues have earned <bold>{{seedlingsEarned}} seedlings</bold>, reduced approximately <bold>{{estimatedCO2Reduction}} kgCO2</bold>, restored <bold>{{sqmRestored}} sqm</bold> of land and completed <bold>{{totalActions}} actions</bold>.',
      'challenge-end-subtitle': 'You can always find this summary in the challenge history.',
      'personal-title': 'Personal Achievements',
    },
    'history-overview': {
      'challenge-duration': 'Dates: {{date}}',
      'active-users-subtitle': 'Most Active Users',
      'active-teams-subtitle': 'Most Active Teams',
      'seedling-progress-title': 'Seedlings Progress',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Site<br>Seedlings<br>Progress',
      'rank-1': '{{name}} - <position>1st place!</position>\u00a0👑',
      'rank-2': '{{name}} - <position>2nd place!</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>3rd place!</position>\u00a0✌️',
      'user-rank-other': 'earned {{seedlings}} seedlings!',
      'user-rank-self': 'Congratulations, you earned {{seedlings}} seedlings!',
      'team-rank-other': 'earned {{seedlings}} seedlings per member!',
      'team-rank-self': 'Congratulations, your team earned {{seedlings}} seedlings per member!',
    },
    'notification-setting': {
      'notification-title': 'Daily Review Notifications',
      'notification-tooltip':
        'Every day you will receive a reminder notification at the selected time to review your progress. (Unless you have already reviewed that day)',
      'toggle-text': 'Enable Notifications',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'Day Streak',
    'streak-overlay-subtitle_other': 'Days Streak',
    'deep-dive-screen': {
      'content-description_one': '{{description}} • {{readingTime}} min',
      'content-description_other': '{{description}} • {{readingTime}} mins',
      'action-learn': 'Learn More',
    },
    'challenge-history-screen': { button: 'Details' },
  },
  'challenge-start-sheet': {
    heading: '“{{challenge}}” Challenge',
    text: 'You will have a quick introduction to the challenge and 10 seconds to complete your today’s <bold>“{{challenge}}”</bold> review',
    cta: 'Start Challenge',
  },
  'streak-overlay': {
    rule_1_seedling: 'You are amazing! Maintain your streak to keep earning 3 seedlings per review!',
    rule_2_seedling: 'You are on a 2-day streak, review tomorrow to start earning 2 seedlings per review.',
    rule_3_seedling:
      'You are on a {{streak}}-day streak, achieve a {{third}}-day streak to start earning 3 seedlings per review.',
    title: 'Great Job!',
    text: 'Streaks boost your daily seedling rewards!',
    cta: 'Continue',
  },
  'no-challenge': {
    heading: 'No Active Challenge',
    'heading-card': 'No Challenge',
    text: "There are currently no challenges scheduled for you. If you want to keep making an impact, consider starting a conversation with your company's sustainability team.",
  },
  'reflection-sheet': {
    text: 'Take 10 seconds to reflect on your behavior and review it.',
    'cta-no': 'No',
    'cta-yes': 'Yes',
  },
  'upcoming-challenge': {
    heading: 'Upcoming Challenge',
    subheading: 'The Challenge Starts In:',
    'text-notifications-disabled': 'Hit this button to enable notifications about the challenge.',
    cta: 'Notify Me',
    'text-notifications-enabled': 'You will be notified about the challenge start.',
  },
  'content-reward': {
    header: 'Knowledge Reward',
    explanation_one:
      'Awesome! You earned <bold>{{amount}} Seedling</bold> for learning about sustainability.',
    explanation_other:
      'Awesome! You earned <bold>{{amount}} Seedlings</bold> for learning about sustainability.',
  },
  'daily-reward': {
    seedlings_one: '{{amount}} Seedling',
    seedlings_other: '{{amount}} Seedlings',
    'cta-restore': 'Restore',
    'cta-plant': 'Plant',
    'cta-great': 'Great',
    'explanation-welcome-reward':
      'Awesome! You are rewarded with seedlings for your daily engagement. As a welcome gift, you receive extra seedlings to restore your first square meter of land!',
    explanation:
      'Awesome! You are rewarded with seedlings for your daily engagement. Earn {{smallestCost}} seedlings to restore 1m² of land!',
    'explanation-trees-welcome-reward':
      'Awesome! You are rewarded with seedlings for your daily engagement. As a welcome gift, you receive extra seedlings to plant your first tree!',
    'explanation-trees':
      'Awesome! You are rewarded with seedlings for your daily engagement. Earn {{smallestCost}} seedlings to plant one tree!',
    'header-welcome-reward': 'Welcome Reward!',
    header: 'Daily Reward!',
    'explanation-streak':
      'Awesome! You are on a streak and rewarded with extra seedlings for your daily reward.',
    'explanation-impact_one':
      'Awesome! You completed <bold>{{numberOfActions}} Challenge Action</bold> and may even have cut your daily emissions by <bold>{{impact}}gCO₂</bold>.',
    'explanation-impact_other':
      'Awesome! You completed <bold>{{numberOfActions}} Challenge Actions</bold> and may even have cut your daily emissions by <bold>{{impact}}gCO₂</bold>.',
  },
  'review-sheet': {
    heading: "Do Today's Review",
    text: 'Hey, <bold>{{user}}!</bold> Take 10 seconds and complete your <bold>“{{challenge}}”</bold> review. Let’s go!',
    cta: 'Do The Review',
  },
  'tip-of-the-day': { header: 'Tip Of The Day!', 'cta-got-it': 'Got It' },
} as const;
