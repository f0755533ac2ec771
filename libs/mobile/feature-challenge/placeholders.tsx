/*
 * Provides simple screens that show just a title, so that the routes for actions, lessons and
 * history have something to render.
 */
import { ComingModal, ComingScreen } from '@sylva/ui-kit';

export const ChallengeCurrentActionsScreen = () => <ComingScreen title="Actions" />;
export const ChallengeDeepDiveScreen = () => <ComingScreen title="Deep Dive" />;
export const ChallengeHistoryScreen = () => <ComingScreen title="History" />;
/**
 * Details of a past challenge are modals, unlike the screens above.
 */
export const ChallengeHistoryDetailsScreen = () => <ComingModal title="A past challenge" />;
export const ChallengeHistoryDetailsScreenNew = () => <ComingModal title="The challenge has ended" />;
