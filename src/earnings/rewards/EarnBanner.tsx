import { ImageBackground, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText } from '@/ui/widgets';

import banner from '../../../assets/images/buddy_rewards_redbanner.png';

/** The most that a buddy can earn a day, in rupees. */
export const EarnBanner = ({ limit = 0 }: { limit?: number }) => (
  <ImageBackground source={banner} style={styles.banner} imageStyle={styles.picture}>
    <WText type="label" allowFontScaling={false} color={Colors.white}>
      Earn Upto
    </WText>
    <WRow dial={5} style={styles.amount}>
      <WText
        type="display"
        allowFontScaling={false}
        fontSize={Utils.scaleSize(28)}
        color={Colors.white}
      >
        ₹ {Number(limit)}
      </WText>
      <WText type="tag" allowFontScaling={false} color={Colors.white} style={styles.chip}>
        Per Day
      </WText>
    </WRow>
    <WText type="label" allowFontScaling={false} center color={Colors.yellow}>
      By Streaming Riri Events
    </WText>
  </ImageBackground>
);

const styles = StyleSheet.create({
  // As the picture, whose coins leave the middle free.
  banner: {
    aspectRatio: 1080 / 390,
    paddingTop: Utils.scaleSize(8),
    paddingLeft: Utils.scaleSize(14),
    paddingRight: '20%',
  },
  // Else it has its own size, however small the banner is.
  picture: { width: '100%', height: '100%', borderRadius: 16 },
  amount: { gap: Utils.scaleSize(8) },
  chip: {
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: Colors.primary,
  },
});
