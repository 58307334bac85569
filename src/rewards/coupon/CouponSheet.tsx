/*
 * Opens a titled modal at half height whose scrolling body holds HTML and, below it, a note. An
 * undefined or empty string leaves its part out, so a sheet without either still opens, with an
 * empty body. Whether it is open is the caller's state: closing only reports through onClose.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { DIMMED } from '@/ui/alerts';
import { BaseModal } from '@/ui/widgets';

import { NoteBox } from '../parts/NoteBox';
import { ServerHtml } from '../parts/ServerHtml';

interface CouponSheetProps {
  title: string;
  html: string | undefined;
  note?: string;
  visible: boolean;
  onClose: () => void;
}

/** The small print of a coupon. */
export const CouponSheet = ({ title, html, note, visible, onClose }: CouponSheetProps) => (
  <BaseModal
    visible={visible}
    modalTitle={title}
    onClose={onClose}
    backgroundColor={DIMMED}
    useCustomHeight
    customHeight="50%"
    component={
      <ScrollView contentContainerStyle={styles.content}>
        {!!html && <ServerHtml html={html} />}
        {!!note && <NoteBox label="NOTE:" text={note} />}
      </ScrollView>
    }
  />
);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
});
