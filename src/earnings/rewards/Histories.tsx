import { useState, type ComponentProps, type ReactElement } from 'react';

import { Line, type PagedList } from '@/ui/lists';
import { Tabs } from '@/ui/widgets';

/** What the list of a history gets from its page. */
type HistoryProps = Pick<
  ComponentProps<typeof PagedList>,
  'ItemSeparatorComponent' | 'ListHeaderComponent' | 'onRefresh'
>;

export interface History {
  title: string;
  /** The length of the dotted line. */
  line: number;
  list: (props: HistoryProps) => ReactElement;
}

interface HistoriesProps {
  histories: readonly [History, ...History[]];
  /** Scrolls away with the rows. */
  top: ReactElement;
  /** Reads anew what stands at the top. */
  onRefresh: () => void;
}

/** The histories of a reward account, one at a time, under what is known of the account itself. */
export function Histories({ histories, top, onRefresh }: HistoriesProps) {
  const [activeTab, setActiveTab] = useState(0);
  const { list } = histories[activeTab] ?? histories[0];
  return list({
    onRefresh,
    ItemSeparatorComponent: Line,
    ListHeaderComponent: (
      <>
        {top}
        <Tabs isFilled tabs={histories} active={activeTab} onPress={setActiveTab} />
      </>
    ),
  });
}
