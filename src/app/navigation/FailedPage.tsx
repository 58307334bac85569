import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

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
