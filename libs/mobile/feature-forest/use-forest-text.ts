import { useTranslation } from 'react-i18next';

export type ForestText = (key: string, values?: Record<string, string | number>) => string;

/** Looks up texts whose keys come from the content service, or end in a project's id. Missing texts are empty. */
export function useForestText(): ForestText {
  const { t, i18n } = useTranslation('forest');
  return (key, values) => (i18n.exists(`forest:${key}`, values) ? t(key as 'title', values) : '');
}
