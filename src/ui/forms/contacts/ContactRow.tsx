/*
 * Draws a contact as a pressable row: a round picture or initial, then the full name above the
 * first number. A press hands the whole contact back to the list.
 */
import { StyleSheet } from 'react-native';

import type { PhoneContact } from '@/model/records/shops';
import { firstLetter } from '@/platform/firstLetter';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WText, WTouchable, WView } from '@/ui/widgets';

import { firstNumber, fullName } from './phoneContacts';

interface ContactRowProps {
  contact: PhoneContact;
  onChoose: (contact: PhoneContact) => void;
}

/**
 * The picture needs both the flag and an address to load from; lacking either, the capital initial
 * of the first name fills the disc. A contact without numbers gets an empty second line.
 */
export const ContactRow = ({ contact, onChoose }: ContactRowProps) => (
  <WTouchable onPress={() => onChoose(contact)} style={styles.row}>
    {contact.has_picture && contact.photo ? (
      <Photo uri={contact.photo} style={styles.disc} />
    ) : (
      <WView dial={5} style={styles.disc}>
        <WText type="title" color={Colors.white}>
          {firstLetter(contact.first_name).toUpperCase()}
        </WText>
      </WView>
    )}
    <WView flex>
      <WText type="name" color={Colors.primary}>
        {fullName(contact)}
      </WText>
      <WText type="body" color={Colors.gray}>
        {firstNumber(contact)}
      </WText>
    </WView>
  </WTouchable>
);

/**
 * Picture and initial share the disc style, so names line up whichever is drawn.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(12),
    paddingVertical: Utils.scaleSize(8),
  },
  disc: { ...circle(46), backgroundColor: Colors.primary },
});
