/*
 * Draws the card that shows whose account is in use, over a decorative picture. `isSeller` decides
 * on both the picture and the texts: a shop shows its logo, name, category and city, a person a
 * round photo and account name. A guest is a person without a token and gets an invitation to sign
 * in instead.
 */
import { StyleSheet } from 'react-native';

import type { LoginRecord } from '@/model/records/accounts';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors, Images, Strings } from '@/ui/assets';
import { Photo } from '@/ui/cards/Photo';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

interface AccountCardProps {
  /** An empty record for a guest. */
  user: LoginRecord;
  isSeller: boolean;
  onPress: () => void;
}

/**
 * A shop without an address just leaves its last line empty.
 */
function StoreTexts({ storeName, mainCategory, storeAddress }: LoginRecord) {
  return (
    <>
      <WText type="name" lines={2}>
        {storeName}
      </WText>
      <WText type="note">{mainCategory}</WText>
      <WText type="note">{storeAddress?.city}</WText>
    </>
  );
}

function UserTexts({ token, name, userName, userId }: LoginRecord) {
  const accountName = userName ? `@${userName}` : userId;
  return (
    <>
      <WText type="name" lines={2}>
        {token ? name || 'NA' : Strings.guest_user}
      </WText>
      <WText type="note" lines={token ? 1 : 2}>
        {token ? accountName : Strings.click_to_login}
      </WText>
    </>
  );
}

/** Who uses the app, or which shop. */
export function AccountCard({ user, isSeller, onPress }: AccountCardProps) {
  // An empty text counts as no picture too, and the card then falls back to the placeholder image.
  const picture = isSeller ? user.storeLogo : user.photo;
  return (
    <WView style={styles.band}>
      <WView style={styles.scenery}>{Images.TopShoppingIcon}</WView>
      <WTouchable onPress={onPress} style={styles.card}>
        <WRow dial={4} style={styles.content}>
          <Photo
            uri={picture || EnvironmentConfig.dummyImgUrl}
            style={[styles.picture, !isSeller && styles.round]}
          />
          <WView flex>{isSeller ? <StoreTexts {...user} /> : <UserTexts {...user} />}</WView>
          {Images.RightArrowGreenIcon}
        </WRow>
      </WTouchable>
    </WView>
  );
}

/**
 * Shared with the `round` style, whose radius is half of it and so gives a circle. `round` comes
 * after `picture` in the style list and overrides its radius.
 */
const PICTURE = Utils.scaleSize(44);

const styles = StyleSheet.create({
  band: { padding: Utils.scaleSize(10), paddingTop: Utils.scaleSize(58) },
  scenery: { position: 'absolute', top: Utils.scaleSize(4), right: Utils.scaleSize(6) },
  card: { borderRadius: Utils.scaleSize(10), backgroundColor: Colors.white },
  content: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(8) },
  picture: { width: PICTURE, height: PICTURE, borderRadius: Utils.scaleSize(8) },
  round: { borderRadius: PICTURE / 2 },
});
