/*
 * Slides up a panel with the phone's contacts, lets the buyer search them and passes the chosen
 * one on. Being shown triggers load, which has the contacts read into the store, and the connected
 * prop brings them back for the list. The search text stays in the component and is applied while
 * rendering, so the stored list is never cut down. The owner controls visibility: choosing or
 * closing just calls its callbacks.
 */
import { Component } from 'react';
import { FlatList, KeyboardAvoidingView, StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { addContacts } from '@/platform/outside/contacts';
import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import type { PhoneContact } from '@/state/records/shops';
import { userAddNewStoreSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { DIMMED } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { SearchInput } from '@/ui/forms';
import { ModalLayer, WButton, WRow, WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { ContactRow } from './ContactRow';
import { findContacts, loadContacts } from './phoneContacts';

/**
 * loadContacts gives its result through the store and not through its promise, so the list has to
 * be read from the slice.
 */
const connector = connect(
  (state: RootState) => ({
    user_contacts_list:
      userAddNewStoreSlice.read(state)[AppConstants.USER_ADD_NEW_STORE_CONTACTS_LIST],
  }),
  { loadContacts },
);

/**
 * The owner has to set visible to false itself, since neither callback hides the panel from
 * within.
 */
interface ContactsPickerProps extends ConnectedProps<typeof connector> {
  visible: boolean;
  onChoose: (contact: PhoneContact) => void;
  onClose: () => void;
}

interface State {
  text: string;
  /**
   * True from the start of load until its contacts have been read. It decides between the spinner
   * and the "no contacts" text.
   */
  contacts_loading: boolean;
}

const Line = () => <WView style={styles.line} />;

/** Takes a shop's name and number out of the phone book. */
class ContactsPickerView extends Component<ContactsPickerProps, State> {
  override state: State = { text: '', contacts_loading: false };

  override componentDidUpdate({ visible }: ContactsPickerProps) {
    // Loads just on the change from hidden to shown. Without the check of the earlier value, the
    // state that load sets would cause another update, which would load again without end. As this
    // method does not run on mount, the picker has to be mounted hidden and shown afterwards.
    if (this.props.visible && !visible) void this.load();
  }

  load = async () => {
    // Clears the search of the last visit, so the list does not open filtered by an old text.
    this.setState({ text: '', contacts_loading: true });
    await this.props.loadContacts();
    this.setState({ contacts_loading: false });
  };

  /**
   * Reads the phone book again after adding, as the stored list does not yet hold the new contact.
   * load also clears the search, which might otherwise hide it.
   */
  add = async () => {
    await addContacts?.();
    await this.load();
  };

  search = (text: string) => this.setState({ text });

  /**
   * Goes through search, so typing and clearing change the text in one place.
   */
  clear = () => this.search('');

  renderContact = ({ item }: ListRenderItemInfo<PhoneContact>) => (
    <ContactRow contact={item} onChoose={this.props.onChoose} />
  );

  /**
   * The spinner belongs to the empty list, so contacts from an earlier visit stay visible while
   * they are read again. The button for adding appears just where the platform module provides
   * addContacts. Taps are kept as "handled" because otherwise the first tap on a row would merely
   * close the search keyboard.
   */
  override render() {
    const { visible, user_contacts_list, onClose } = this.props;
    const { text, contacts_loading } = this.state;
    return (
      <ModalLayer visible={visible} animationType="slide" onBack={onClose} label="Contacts">
        <KeyboardAvoidingView behavior="padding" style={styles.window}>
          <WView style={styles.panel}>
            <WRow dial={4} spaceBetween>
              <WText type="heading" accessibilityRole="header" color={Colors.primary}>
                CONTACTS
              </WText>
              <WTouchable onPress={onClose} accessibilityLabel="Close">
                {Images.CloseBtnIcon}
              </WTouchable>
            </WRow>
            <SearchInput
              placeholder="Search"
              value={text}
              onChangeText={this.search}
              onClear={this.clear}
              icon={Images.AddStoreLocationSearchIcon}
              style={styles.search}
            />
            <FlatList
              data={findContacts(user_contacts_list, text)}
              keyExtractor={({ recordID }) => recordID}
              renderItem={this.renderContact}
              ItemSeparatorComponent={Line}
              keyboardShouldPersistTaps="handled"
              ListEmptyComponent={
                contacts_loading ? (
                  <WSpinner size="large" color={Colors.primary} />
                ) : (
                  <WText type="name" center style={styles.nothing}>
                    NO CONTACTS!
                  </WText>
                )
              }
            />
            {addContacts && (
              <WButton
                label="ADD A CONTACT"
                onPress={() => void this.add()}
                containerStyle={styles.add}
              />
            )}
          </WView>
        </KeyboardAvoidingView>
      </ModalLayer>
    );
  }
}

export const ContactsPicker = connector(ContactsPickerView);

/**
 * The window fills the layer and pushes the panel to its lower edge, which is why just the upper
 * corners are rounded.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', backgroundColor: DIMMED },
  panel: {
    height: '80%',
    padding: Utils.scaleSize(16),
    borderTopLeftRadius: Utils.scaleSize(20),
    borderTopRightRadius: Utils.scaleSize(20),
    backgroundColor: Colors.white,
  },
  search: { marginVertical: Utils.scaleSize(12) },
  line: { height: 1, backgroundColor: Colors.lightPurple2 },
  nothing: { padding: Utils.scaleSize(30), color: Colors.gray },
  add: {
    height: Utils.scaleSize(42),
    marginTop: Utils.scaleSize(10),
    borderRadius: Utils.scaleSize(21),
    backgroundColor: Colors.primary,
  },
});
