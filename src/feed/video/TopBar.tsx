import { memo, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { CoinsContainer, EdgeShade } from '@/ui/cards';
import { WRow, WTouchable, WView } from '@/ui/widgets';

interface TopBarProps {
  /** The left button opens the side menu; otherwise it goes back. */
  hasMenu?: boolean;
  onPressLeft: () => void;
  onPressLogo?: () => void;
  /** Without it, there is no badge with the coins. */
  onPressCoins?: () => void;
}

/** What lies over the upper edge of a video that fills the screen. */
export const TopBar = memo(function TopBar({
  hasMenu,
  onPressLeft,
  onPressLogo,
  onPressCoins,
}: TopBarProps) {
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <WView pointerEvents="box-none" style={[styles.bar, { top }]}>
      <EdgeShade edge="head" />
      <WRow dial={5} pointerEvents="box-none" style={styles.line}>
        <WTouchable
          dial={5}
          onPress={onPressLeft}
          accessibilityLabel={hasMenu ? 'Menu' : 'Back'}
          style={styles.left}
        >
          {hasMenu ? Images.MenuIcon : Images.BackIcon}
        </WTouchable>
        <WTouchable
          disabled={!onPressLogo}
          onPress={onPressLogo}
          accessibilityLabel={onPressLogo ? 'First video' : 'Tovi'}
        >
          {Images.LogoWithToviWhiteIcon}
        </WTouchable>
      </WRow>
      {onPressCoins && <CoinsContainer onPress={onPressCoins} />}
    </WView>
  );
});

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0 },
  line: { height: Utils.scaleSize(60) },
  left: { position: 'absolute', left: 0, width: Utils.scaleSize(50), height: '100%' },
});
