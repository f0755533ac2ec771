/** What somebody who is not signed in sees. It comes with the first part of the app, all else after it. */
export { CheckEmailScreen } from './sign-in/check-email-screen';
export { SignInScreen } from './sign-in/sign-in-screen';
export { SplashScreen } from './splash/splash-screen';
