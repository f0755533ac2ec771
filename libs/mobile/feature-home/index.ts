export { ArticleModalScreen } from './article-modal-screen';
export { HomeScreen } from './home-screen';
