import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WRow, WText, WView } from '@/ui/widgets';

/**
 * Photo, name and balance may be missing while the account is not known. A missing balance shows
 * as ₹ 0.
 */
interface AccountCardProps {
  photo?: string;
  name?: string;
  /** Stand under the name. */
  facts: (string | undefined)[];
  /** "Available balance :" */
  label: string;
  /** Rupees. */
  balance?: number;
}

/** Whose rewards a page shows, and what of them can be withdrawn. */
export const AccountCard = ({ photo, name, facts, label, balance }: AccountCardProps) => (
  <LinearGradient
    colors={[Colors.primary, Colors.purpleButton]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.card}
  >
    <WRow dial={4} style={styles.row}>
      <Photo uri={photo} style={styles.photo} />
      <WView flex style={styles.texts}>
        <WText type="heading" color={Colors.white}>
          {name}
        </WText>
        {facts.filter(Boolean).map((fact) => (
          <WText key={fact} type="body" color={Colors.white}>
            {fact}
          </WText>
        ))}
      </WView>
    </WRow>
    <WText type="label" lines={0} color={Colors.white}>
      {`${label} `}
      <WText type="title" color={Colors.lightGreenType}>
        ₹ {balance || 0}
      </WText>
    </WText>
  </LinearGradient>
);

/**
 * Gaps and padding follow the screen through `scaleSize`, while the photo and the corners keep
 * fixed sizes.
 */
const styles = StyleSheet.create({
  card: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(16), borderRadius: 16 },
  row: { gap: Utils.scaleSize(14) },
  photo: { width: 64, height: 64, borderRadius: 12 },
  texts: { gap: Utils.scaleSize(2) },
});
