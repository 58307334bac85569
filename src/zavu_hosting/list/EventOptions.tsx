/*
 * Shows the menu for one event, with rows that depend on its kind and time. Going live is offered
 * unless eventType is 'video', editing only while isToCome holds, and deleting in every case. Each
 * optional row brings its own dividing line, so a hidden row leaves no stray line behind.
 */
import type { ReactNode } from 'react';

import type { ZavuEvent } from '@/model/records/events';
import { DIMMED } from '@/ui/alerts';
import { Images, Strings } from '@/ui/assets';
import { Line, ListRow } from '@/ui/lists';
import { BaseModal, WText, WView } from '@/ui/widgets';

import { isToCome } from '../eventTimes';

interface EventOptionsProps {
  visible: boolean;
  event: Partial<ZavuEvent>;
  onClose: () => void;
  /**
   * This and the next two handlers get no event. The caller must keep the selected one itself, and
   * must keep it after closing the menu.
   */
  onGoZavu: () => void;
  onEdit: () => void;
  onDelete: () => void;
}

const Option = ({
  icon,
  label,
  onPress,
}: {
  icon: ReactNode;
  label: string;
  onPress: () => void;
}) => (
  <ListRow onPress={onPress}>
    {icon}
    <WView flex>
      <WText type="body">{label}</WText>
    </WView>
    {Images.RightArrowIcon}
  </ListRow>
);

/** What a host can do with an event. A recording begins by itself, and only what is to come changes. */
export function EventOptions({ visible, event, onClose, ...act }: EventOptionsProps) {
  return (
    <BaseModal
      visible={visible}
      modalTitle={Strings.event_options}
      onClose={onClose}
      backgroundColor={DIMMED}
      useCustomHeight
      component={
        <WView>
          {event.eventType !== 'video' && (
            <>
              <Option icon={Images.GoZavuIcon} label={Strings.go_zavu} onPress={act.onGoZavu} />
              <Line />
            </>
          )}
          {isToCome(event) && (
            <>
              <Option icon={Images.EditIcon} label="Edit" onPress={act.onEdit} />
              <Line />
            </>
          )}
          <Option icon={Images.TrashIcon} label={Strings.trash} onPress={act.onDelete} />
        </WView>
      }
    />
  );
}
