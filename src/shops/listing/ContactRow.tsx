/*
 * Draws one phone contact as a pressable row with a picture, a name and a number, and hands the
 * whole contact to onChoose when pressed. It keeps no state.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import type { PhoneContact } from '@/state/records/shops';
import { Colors, Fonts } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WText, WTouchable, WView } from '@/ui/widgets';

import { firstNumber, fullName } from './phoneContacts';

interface ContactRowProps {
  contact: PhoneContact;
  onChoose: (contact: PhoneContact) => void;
}

/**
 * The photo needs both the has_picture mark and an address to load from. Otherwise a coloured disc
 * shows the first letter in upper case, so "meera" gives "M", and a contact without a first name
 * gets an empty disc.
 */
export const ContactRow = ({ contact, onChoose }: ContactRowProps) => (
  <WTouchable onPress={() => onChoose(contact)} style={styles.row}>
    {contact.has_picture && contact.photo ? (
      <Photo uri={contact.photo} style={styles.disc} />
    ) : (
      <WView dial={5} style={styles.disc}>
        <WText style={styles.letter}>{contact.first_name?.charAt(0).toUpperCase()}</WText>
      </WView>
    )}
    <WView flex>
      <WText style={styles.name}>{fullName(contact)}</WText>
      <WText style={styles.number}>{firstNumber(contact)}</WText>
    </WView>
  </WTouchable>
);

/**
 * Photo and letter share the disc style, so names line up whichever of the two is shown.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(12),
    paddingVertical: Utils.scaleSize(8),
  },
  disc: { ...circle(46), backgroundColor: Colors.primary },
  letter: { fontFamily: Fonts.Bold, fontSize: Utils.scaleSize(18), color: Colors.white },
  name: { fontFamily: Fonts.Bold, fontSize: Utils.scaleSize(14), color: Colors.primary },
  number: { fontFamily: Fonts.Regular, fontSize: Utils.scaleSize(12), color: Colors.gray },
});
