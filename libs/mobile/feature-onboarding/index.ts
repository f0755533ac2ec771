export * from './placeholders';
export { SignInScreen } from './sign-in-screen';
export { SplashScreen } from './splash/splash-screen';
