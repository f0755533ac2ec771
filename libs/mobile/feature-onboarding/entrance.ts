/** The screens for people who are not signed in. A browser loads them with the first part of the app, others later. */
export { CheckEmailScreen } from './sign-in/check-email-screen';
export { SignInScreen } from './sign-in/sign-in-screen';
export { SplashScreen } from './splash/splash-screen';
