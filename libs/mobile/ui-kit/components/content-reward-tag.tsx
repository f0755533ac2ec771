/*
 * Looks up by `contentId` whether the content has been viewed, and chooses the badge's colour and
 * its text together from that one answer.
 */
import { hasViewedContentQuery, useTheme } from '@sylva/data-access';
import { useQuery } from '@tanstack/react-query';
import { SyTrans } from '../atoms/sy-trans';
import { Badge } from '../molecules/badge';

interface Props {
  contentId: string;
  /** Seedlings. */
  amount?: number;
}

/** Says in the corner of a card what its content earns, or has earned. */
export function ContentRewardTag({ contentId, amount = 1 }: Props) {
  const { podcastTag, videoTag } = useTheme().colors.tag;
  // While the query has no data, the content counts as not rewarded, so the tag may first offer
  // the seedlings and then change to earned.
  const { data: isRewarded = false } = useQuery(hasViewedContentQuery(contentId));
  return (
    <Badge color={isRewarded ? podcastTag : videoTag} style={{ top: 16, right: 16, zIndex: 1 }}>
      <SyTrans
        i18nKey={`challenge.deep-dive-screen.${isRewarded ? 'seedling-earned' : 'earn-seedling'}`}
        count={amount}
        values={{ amount }}
      />
    </Badge>
  );
}
