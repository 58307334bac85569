/*
 * Draws a section heading that screen readers announce as a header, with a red star behind it when
 * the section is required.
 */
import { Colors } from '@/ui/assets';
import { WText } from '@/ui/widgets';

interface BlockTitleProps {
  text: string;
  isRequired?: boolean;
}

export const BlockTitle = ({ text, isRequired }: BlockTitleProps) => (
  <WText type="name" accessibilityRole="header">
    {text}
    {isRequired && <WText color={Colors.red}> *</WText>}
  </WText>
);
