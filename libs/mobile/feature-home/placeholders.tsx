/*
 * Offers both screens under their usual names as titled `Coming` pages.
 */
import { ComingModal, ComingScreen } from '@sylva/ui-kit';

export const HomeScreen = () => <ComingScreen title="Home" />;
export const ArticleModalScreen = () => <ComingModal title="Article" />;
