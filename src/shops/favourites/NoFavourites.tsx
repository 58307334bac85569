import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Fonts } from '@/ui/assets';
import { WButton, WText, WView } from '@/ui/widgets';

export const NoFavourites = ({ onShop }: { onShop: () => void }) => (
  <WView dial={5} style={styles.band}>
    <WText center lines={0} style={styles.title}>
      Your Favourites section is empty!
    </WText>
    <WText center lines={0} style={styles.text}>
      Save shops that you like in your Favourites. View them anytime and easily place orders with
      them.
    </WText>
    <WButton label="SHOP NOW" onPress={onShop} containerStyle={styles.button} />
  </WView>
);

const styles = StyleSheet.create({
  band: {
    gap: Utils.scaleSize(8),
    marginHorizontal: Utils.scaleSize(-8),
    padding: Utils.scaleSize(20),
    backgroundColor: Colors.whiteType,
  },
  title: { fontFamily: Fonts.ExtraBold, fontSize: Utils.scaleSize(15), color: Colors.primary },
  text: { fontFamily: Fonts.Bold, fontSize: Utils.scaleSize(13), color: Colors.appleBlack },
  button: {
    minHeight: Utils.scaleSize(36),
    marginTop: Utils.scaleSize(6),
    paddingHorizontal: Utils.scaleSize(20),
    borderRadius: Utils.scaleSize(18),
    backgroundColor: Colors.primary,
  },
});
