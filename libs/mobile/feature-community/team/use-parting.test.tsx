import { setTimeout as wait } from 'node:timers/promises';
import { ScreenName } from '@sylva/navigation';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useParting } from './use-parting';

interface Route {
  name: ScreenName;
  params?: object;
}

let mockRoutes: Route[];
const mockNavigation = {
  getState: () => ({ routes: mockRoutes }),
  isFocused: () => mockRoutes.at(-1)?.name === ScreenName.confirmDeleteTeam,
  popTo: jest.fn(),
  goBack: jest.fn(),
};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

const { mainBottomTabs, editTeam, confirmDeleteTeam, settings } = ScreenName;
const TABS = { name: mainBottomTabs };
const EDIT = { name: editTeam, params: { id: 'owls' } };
const CONFIRMATION = { name: confirmDeleteTeam, params: { groupId: 'owls' } };

/** Deletes a team. By the time of the response, `routes` are open. */
async function partUntil(routes: Route[], isRefused = false) {
  jest.clearAllMocks();
  mockRoutes = [TABS, EDIT, CONFIRMATION];
  const mutationFn = async () => {
    mockRoutes = routes;
    if (isRefused) throw new Error('refused');
  };
  const client = new QueryClient({
    defaultOptions: { queries: { enabled: false, gcTime: Infinity }, mutations: { gcTime: Infinity } },
  });
  const { result } = renderHook(() => useParting('owls', { mutationFn }, [confirmDeleteTeam, editTeam]), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });
  await act(async () => {
    result.current.part();
    await wait(5);
  });
}

it.each([
  ['opens the list of teams from the confirmation', [TABS, EDIT, CONFIRMATION], 1],
  ['opens the list of teams from the form of the same team', [TABS, EDIT], 1],
  ['stays on the tabs', [TABS], 0],
  ['stays at the form for a new team', [TABS, { name: editTeam }], 0],
  ['stays on any other screen', [TABS, { name: settings }], 0],
])('%s', async (_what, routes, times) => {
  await partUntil(routes);
  expect(mockNavigation.popTo).toHaveBeenCalledTimes(times);
});

it.each([
  ['closes the confirmation', [TABS, EDIT, CONFIRMATION], 1],
  ['closes nothing else', [TABS, EDIT], 0],
])('%s after a failure', async (_what, routes, times) => {
  await partUntil(routes, true);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(times);
  expect(mockNavigation.popTo).not.toHaveBeenCalled();
});
