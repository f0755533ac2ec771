/**
 * Holds the English wording shared across the app: general errors, spoken names for controls, date
 * patterns, the picture cropper and the permission dialogs. It is plain data with no logic. A
 * screen looks up a text by its path of keys, and the parts in double braces are filled in when
 * the text is shown. The closing const assertion makes the whole tree readonly and keeps each key
 * and text as a literal type, so code typed against it notices a renamed key when it is compiled.
 */
export const common = {
  errors: {
    unhandled: 'Oops, something went wrong.',
    'no-internet': 'Oops, your internet seems down. Try to reconnect?',
    'try-again': 'Try Again',
  },
  // What screen readers say of controls that show only a sign.
  controls: {
    back: 'Back',
    next: 'Next',
    close: 'Close',
    open: 'Open',
    loading: 'Loading',
    explain: 'What does this mean?',
    'change-picture': 'Change the picture',
    'your-name': 'Your name',
    'about-you': 'About you',
    play: 'Play',
    pause: 'Pause',
    'step-back': 'Back 5 seconds',
    'step-forward': 'Forward 5 seconds',
    sound: 'Sound',
    'video-controls': 'Show or hide the video’s buttons',
    seedlings: 'Seedlings',
    progress: 'Progress',
    'streak-day': '{{day}}, part of your streak',
    map: 'Map',
    planting_one: '{{count}} tree planted on {{date}} in {{project}}',
    planting_other: '{{count}} trees planted on {{date}} in {{project}}',
  },
  // How the date library is to write them.
  dates: { day: 'MMMM DD', 'short-day': 'MMM DD', 'whole-day': 'D MMMM YYYY', figures: 'DD.MM.YY' },
  'image-picker': { 'toolbar-title': 'Crop Picture', choose: 'Save' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: 'Allow sylva to send you notifications?',
        message:
          'Receive nudges that guide you towards positive behavior change. Configure notifications in settings.',
        'dismiss-button': 'Don’t allow',
        'grant-button': 'Allow in settings',
      },
      'ios-blocked': {
        title: '“sylva” Would Like to Send You Notifications',
        message:
          'Receive nudges that guide you towards positive behavior change. Configure notifications in Settings.',
        'dismiss-button': 'Don’t Allow',
        'grant-button': 'Allow in Settings',
      },
    },
    camera: {
      'android-blocked': {
        title: 'Allow sylva to take pictures and record video?',
        message:
          'This facilitates purchases by scanning your credit card. Configure camera permission in settings.',
        'dismiss-button': 'Don’t Allow',
        'grant-button': 'Allow in settings',
      },
      'ios-blocked': {
        title: '“sylva” Would Like to Access the Camera',
        message:
          'This facilitates purchases by scanning your credit card. Configure camera access in Settings.',
        'dismiss-button': 'Don’t Allow',
        'grant-button': 'Allow in Settings',
      },
      android: {
        title: 'Allow sylva to take pictures and record video?',
        message: 'This facilitates purchases by scanning your credit card.',
        'dismiss-button': 'Don’t Allow',
        'grant-button': 'Allow',
      },
    },
    photos: {
      'android-blocked': {
        title: 'Allow sylva to access photos and videos on this device?',
        message:
          'This allows you to select a profile/team picture. Configure photos and video permission in settings.',
        'dismiss-button': 'Don’t allow',
        'grant-button': 'Allow in settings',
      },
      'ios-blocked': {
        title: '“sylva” Would Like to Access Your Photos',
        message: 'This allows you to select a profile/team picture. Configure photos access in Settings.',
        'dismiss-button': 'Don’t Allow',
        'grant-button': 'Allow in Settings',
      },
      android: {
        title: 'Allow sylva to access photos and videos on this device?',
        message: 'This allows you to select a profile/team picture.',
        'dismiss-button': 'Don’t allow',
        'grant-button': 'Allow',
      },
    },
  },
} as const;
