import {
  appState,
  customerIdState,
  hasQueriedCustomerHasSitesState,
  initialLinkState,
  isFollowingLinkState,
  keepInvitation,
  mainGroupQuery,
  profileState,
  projectProviderQuery,
  refreshTeams,
  signInProcessingState,
  signInWithMagicLink,
  UNTIL_KNOWN,
  useAuth,
  useOTAUpdates,
  useProfile,
  useRemoteConfig,
} from '@sylva/data-access';
import { analytics, errorReports, isRefusal, links } from '@sylva/platform';
import { ProjectProvider } from '@sylva/types';
import { useKitFonts } from '@sylva/ui-kit';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useAtom, useAtomValue, useStore } from 'jotai';
import { useEffect, useState } from 'react';
import { textsReady } from './begin';
import { isSignInDone, isStartDone } from './start-gate';

/** Follows the link that opened the app, and says when that is done. */
function useOpeningLink(): boolean {
  const store = useStore();
  const [isFollowed, setFollowed] = useState(false);
  useEffect(() => {
    void links
      .openingLink((link) => signInWithMagicLink(link, store))
      .then((link) => {
        if (!link) return;
        store.set(initialLinkState, link);
        keepInvitation(link);
      })
      .catch(errorReports.reportError)
      .finally(() => setFollowed(true));
  }, [store]);
  return isFollowed;
}

/** Says when the texts have arrived, or can be waited for no longer. */
function useTexts(): boolean {
  const [isWaiting, setWaiting] = useState(true);
  useEffect(() => void textsReady.then(() => setWaiting(false)), []);
  return !isWaiting;
}

/** Starts the app. Returns whether the first screen can be drawn; once true, this stays true. */
export function useStart(hasScreens: boolean): boolean {
  // These give nothing back: each keeps its part of the shared state up to date.
  useOTAUpdates();
  useAuth();
  useProfile();
  useRemoteConfig();

  const isLinkFollowed = useOpeningLink();
  const areFontsLoaded = useKitFonts();
  const areTextsKnown = useTexts();
  const [isOver, setOver] = useState(false);

  const customer = useAtomValue(customerIdState);
  // There is no first screen without the company, so this query retries until it has an answer.
  const group = useQuery({ ...mainGroupQuery(customer), ...UNTIL_KNOWN });
  const provider = group.data && (group.data.projectProvider ?? ProjectProvider.zuze);
  const [hasGroup, setHasGroup] = useAtom(hasQueriedCustomerHasSitesState);
  // Missing or refused. Trying again would not help.
  const isGroupMissing = isRefusal(group.error);
  const [isSigningIn, setSigningIn] = useAtom(signInProcessingState);
  const known = {
    state: useAtomValue(appState),
    hasProfile: Boolean(useAtomValue(profileState)),
    customer,
    mainGroup: hasGroup ? 'there' : isGroupMissing ? 'missing' : 'awaited',
    isSigningIn,
    hasScreens,
  } as const;
  const isSignedIn = isSignInDone(known);
  if (!isOver && isLinkFollowed && areFontsLoaded && areTextsKnown && isStartDone(known)) setOver(true);

  useEffect(() => {
    if (customer) analytics.setUserProperty('customer', customer);
  }, [customer]);

  // The user may have changed the company on another device.
  const isFormerCompany = customer !== undefined && group.data && group.data.customer !== customer;
  useEffect(() => {
    if (isFormerCompany) void refreshTeams();
  }, [isFormerCompany]);

  const queryClient = useQueryClient();
  useEffect(() => {
    if (!provider) return;
    setHasGroup(true);
    // The forest tab will need the provider.
    void queryClient.prefetchQuery(projectProviderQuery(provider));
  }, [provider, setHasGroup, queryClient]);

  const isFollowing = useAtomValue(isFollowingLinkState);
  useEffect(() => {
    if (isSignedIn && isSigningIn && !isFollowing) setSigningIn(false);
  }, [isSignedIn, isSigningIn, isFollowing, setSigningIn]);

  return isOver;
}
