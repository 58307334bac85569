/*
 * Picks what stands in for a page of videos: a spinner, a failure with a retry, or a plain note.
 * Loading is checked first, so the spinner wins over an earlier failure.
 */
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { WSpinner, WText, WView } from '@/ui/widgets';

interface NoVideosProps {
  height: number;
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
}

/** Fills the screen while the feed has no videos. */
export const NoVideos = ({ height, isLoading, hasFailed, onRetry }: NoVideosProps) => (
  <WView dial={5} style={{ height }}>
    {isLoading ? (
      <WSpinner size="large" />
    ) : hasFailed ? (
      <Failure what="The feed" color={Colors.white} onRetry={onRetry} />
    ) : (
      <WText type="label" color={Colors.white}>
        There are no videos yet.
      </WText>
    )}
  </WView>
);
