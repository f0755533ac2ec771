import { useTheme } from '@sylva/data-access';
import { useTranslation } from 'react-i18next';
import { Badge } from './badge';

interface Props {
  /** "article", "video", "podcast", "report", "nudge" or "update". Editors may think of more. */
  type: string;
}

/** Says in the corner of a card what kind of content it is. */
export function ContentTypeTag({ type }: Props) {
  const { t } = useTranslation('home');
  const { tag } = useTheme().colors;
  return (
    <Badge color={tag[`${type}Tag` as keyof typeof tag] ?? tag.articleTag} style={{ left: 16, bottom: 16 }}>
      {t(`article.tag-${type}` as 'article.tag-article', { defaultValue: type })}
    </Badge>
  );
}
