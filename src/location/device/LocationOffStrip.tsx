import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, textSize } from '@/ui/assets';
import { WButton, WRow, WSpinner, WText, WView } from '@/ui/widgets';

/** The pin, or a spinner while the position is being asked for. */
export const LocationSign = ({ isLoading }: { isLoading?: boolean | undefined }) => (
  <WView dial={5} style={styles.sign}>
    {isLoading ? <WSpinner color={Colors.primary} /> : Images.CurrentPinIcon}
  </WView>
);

interface LocationOffStripProps {
  /** The position is being asked for all the same. */
  isLoading?: boolean;
  onTurnOn: () => void;
}

/** Says that Android's location service is off, with the button that turns it on. */
export const LocationOffStrip = ({ isLoading, onTurnOn }: LocationOffStripProps) => (
  <WRow style={styles.strip}>
    <LocationSign isLoading={isLoading} />
    <WText type="label" style={styles.text}>
      Device Location is turned off
    </WText>
    <WButton
      label="TURN ON"
      onPress={onTurnOn}
      color={Colors.primary}
      fontSize={textSize(11)}
      containerStyle={styles.button}
    />
  </WRow>
);

const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    gap: Utils.scaleSize(8),
    minHeight: 56,
    paddingHorizontal: Utils.scaleSize(15),
    backgroundColor: Colors.backgroundPurple,
  },
  sign: { width: 22 },
  text: { flex: 1 },
  button: {
    paddingHorizontal: Utils.scaleSize(10),
    paddingVertical: Utils.scaleSize(5),
    borderRadius: Utils.scaleSize(5),
    backgroundColor: Colors.white,
  },
});
