/*
 * Draws one person who takes a shop's calls, with the name, an optional category in capitals and a
 * round button that hands the agent back through onPress. The photo comes from the configuration
 * and is the same for each agent.
 */
import { StyleSheet } from 'react-native';

import type { AgentRecord } from '@/model/records/shops';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors, Images, Strings } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WRow, WText, WTouchable, WView } from '@/ui/widgets';

interface AgentRowProps {
  agent: AgentRecord;
  /** What he sells. */
  category?: string;
  /**
   * Changes just the icon on the button. How the call is really made is up to onPress, so the
   * parent has to decide both from the same value.
   */
  isPhoneCall: boolean;
  onPress: (agent: AgentRecord) => void;
}

/** One of a shop's call-takers. */
export const AgentRow = ({ agent, category, isPhoneCall, onPress }: AgentRowProps) => (
  <WRow dial={4} style={styles.row}>
    <Photo uri={EnvironmentConfig.dummyImgUrl} style={styles.photo} />
    <WView flex>
      <WText type="name">{agent.name}</WText>
      {!!category && <WText type="note">{category.toUpperCase()}</WText>}
    </WView>
    <WTouchable
      dial={5}
      accessibilityLabel={`Call ${agent.name ?? ''}`.trim()}
      onPress={() => onPress(agent)}
      style={styles.go}
    >
      <WText type="tag" color={Colors.white}>
        {Strings.go}
      </WText>
      {isPhoneCall ? Images.PhoneWhite : Images.VidCallIcon}
    </WTouchable>
  </WRow>
);

const styles = StyleSheet.create({
  row: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(12) },
  photo: {
    width: Utils.scaleSize(50),
    height: Utils.scaleSize(50),
    borderRadius: Utils.scaleSize(8),
  },
  go: {
    ...circle(46),
    backgroundColor: Colors.red,
  },
});
