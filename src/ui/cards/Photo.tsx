import { Image, StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

import { Colors } from '@/ui/assets';

interface PhotoProps {
  uri?: string;
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain';
}

/**
 * A picture from a server, on a light ground that shows while it loads or when there is none. One
 * that is shown whole has no ground, which would frame it on two sides.
 */
export const Photo = ({ uri, style, resizeMode = 'cover' }: PhotoProps) => (
  <Image
    source={uri ? { uri } : undefined}
    resizeMode={resizeMode}
    // Photos are often far larger than the place where they are shown.
    resizeMethod="resize"
    style={[!(uri && resizeMode === 'contain') && styles.ground, style]}
  />
);

const styles = StyleSheet.create({ ground: { backgroundColor: Colors.lightGray } });
