/*
 * Shows a plain text, grey and centred, with room around it.
 */
import { Colors } from '@/ui/assets';
import { WText } from '@/ui/widgets';

export const ListMessage = ({ children }: { children: string }) => (
  <WText type="body" center color={Colors.gray} padding={[14, 10]}>
    {children}
  </WText>
);
