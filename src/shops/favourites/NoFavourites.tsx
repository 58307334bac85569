/*
 * Fills the favourites page when there are no shops to show, with a button that leaves the way to
 * the shops to its parent.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { WButton, WText, WView } from '@/ui/widgets';

export const NoFavourites = ({ onShop }: { onShop: () => void }) => (
  <WView dial={5} style={styles.band}>
    <WText type="title" fontSize={textSize(15)} center lines={0} color={Colors.primary}>
      Your Favourites section is empty!
    </WText>
    <WText type="name" fontSize={textSize(13)} center lines={0}>
      Save shops that you like in your Favourites. View them anytime and easily place orders with
      them.
    </WText>
    <WButton label="SHOP NOW" onPress={onShop} containerStyle={styles.button} />
  </WView>
);

/**
 * The negative margin of 8 offsets the horizontal padding of 8 in the grid of
 * FavouriteSellerScreen, so the band can reach the screen's edges. Change both together. The
 * button's radius is half its minimum height, 18 of 36, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  band: {
    gap: Utils.scaleSize(8),
    marginHorizontal: Utils.scaleSize(-8),
    padding: Utils.scaleSize(20),
    backgroundColor: Colors.whiteType,
  },
  button: {
    minHeight: Utils.scaleSize(36),
    marginTop: Utils.scaleSize(6),
    paddingHorizontal: Utils.scaleSize(20),
    borderRadius: Utils.scaleSize(18),
    backgroundColor: Colors.primary,
  },
});
