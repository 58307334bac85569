import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

import { canRestart, restart } from '@/platform/device/restart';
import { Failure } from '@/ui/cards/Failure';
import { Page } from '@/ui/pages/Page';

interface FailedPageProps {
  reason?: string;
  onRetry: () => void;
}

/** Takes a page's place, and leads back to the one before it. */
export const FailedPage = (props: FailedPageProps) => (
  <Page title="OOPS!" isShowLeftBtn={use(NavigationContext)?.canGoBack() ?? false}>
    <Failure what="This page" {...props} />
  </Page>
);

/** For a page that can't be drawn. Only a new start empties the store of what it is stuck on. */
export const showFailedPage = (onRetry: () => void, isStuck: boolean) => (
  <FailedPage
    reason={isStuck ? 'Trying again starts the app anew.' : undefined}
    onRetry={isStuck ? async () => ((await canRestart()) ? restart() : onRetry()) : onRetry}
  />
);
