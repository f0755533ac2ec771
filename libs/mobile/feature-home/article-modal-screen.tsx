import { ComingModal } from '@sylva/ui-kit';

export const ArticleModalScreen = () => <ComingModal title="Article" />;
