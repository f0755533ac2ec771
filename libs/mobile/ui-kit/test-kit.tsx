import { ThemeContext, themeOf } from '@sylva/data-access';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import { Provider } from 'jotai';
import type { ReactElement, ReactNode } from 'react';

/** The answers that queries get. No query sends a request. */
export const records = new QueryClient({ defaultOptions: { queries: { enabled: false, gcTime: Infinity } } });

/** Draws something in the theme of a company. */
export const draw = (element: ReactElement, theme?: string) =>
  render(element, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider>
        <QueryClientProvider client={records}>
          <ThemeContext value={themeOf({ theme: { id: theme } })}>{children}</ThemeContext>
        </QueryClientProvider>
      </Provider>
    ),
  });
