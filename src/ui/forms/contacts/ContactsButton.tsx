/*
 * Draws a button that asks leave to read the phone book and then shows its contacts in a
 * searchable sheet. The contacts aren't kept in state: each successful read goes up through onRead
 * and returns as the contacts prop, which the list filters by the search text. State holds what
 * concerns the sheet alone, its visibility, the text and the loading flag. Choosing a contact
 * passes it to the owner and closes the sheet.
 */
import { Component } from 'react';
import { Image, KeyboardAvoidingView, StyleSheet, type ListRenderItemInfo } from 'react-native';

import type { PhoneContact } from '@/model/records/shops';
import { addContacts, mayReadContacts } from '@/platform/contacts/contacts';
import { Utils } from '@/services/utils';
import { DIMMED } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { SearchInput } from '@/ui/forms';
import { RowList } from '@/ui/lists';
import { ModalLayer, WButton, WRow, WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { ContactRow } from './ContactRow';
import { findContacts, loadContacts } from './phoneContacts';

interface ContactsButtonProps {
  /** What the phone book held when it was last read. Its owner keeps it. */
  contacts: readonly PhoneContact[];
  /**
   * The owner has to store what it gets here and pass it back as contacts, or the list stays as it
   * was.
   */
  onRead: (contacts: PhoneContact[]) => void;
  onChoose: (contact: PhoneContact) => void;
  onPress?: () => void;
}

interface State {
  isContactModalVisible: boolean;
  text: string;
  /**
   * Matters to the display just while the list has no rows, when it decides between the spinner
   * and the "no contacts" text.
   */
  contacts_loading: boolean;
}

const Line = () => <WView style={styles.line} />;

/** Takes somebody's name and number out of the phone book. */
export class ContactsButton extends Component<ContactsButtonProps, State> {
  override state: State = { isContactModalVisible: false, text: '', contacts_loading: false };

  /**
   * The owner's onPress runs before the permission is asked for, so it is called even if reading
   * is then refused. A request that fails counts as a refusal. The sheet opens before the reading
   * starts, so contacts from an earlier read can be used meanwhile.
   */
  requestContactsPermission = async () => {
    this.props.onPress?.();
    if (!(await mayReadContacts().catch(() => false))) return;
    this.setState({ isContactModalVisible: true });
    await this.load();
  };

  close = () => this.setState({ isContactModalVisible: false });

  /**
   * Also clears the search text, so a fresh read is shown in full. It needs the permission, which
   * requestContactsPermission gets before the sheet and its buttons appear.
   */
  load = async () => {
    this.setState({ text: '', contacts_loading: true });
    // Those that were read before stay.
    const contacts = await loadContacts().catch(() => undefined);
    // A failed read gives undefined and leaves the owner's contacts alone. An empty phone book
    // gives [], which is truthy, so it does replace them.
    if (contacts) this.props.onRead(contacts);
    this.setState({ contacts_loading: false });
  };

  /**
   * Where addContacts is undefined, renderList leaves out the button that leads here. The book is
   * read again afterwards because the list shows what the owner holds, which an addition doesn't
   * change by itself.
   */
  add = async () => {
    await addContacts?.();
    await this.load();
  };

  search = (text: string) => this.setState({ text });

  clear = () => this.search('');

  /**
   * The text isn't cleared here, since load empties it at the next opening.
   */
  choose = (contact: PhoneContact) => {
    this.props.onChoose(contact);
    this.close();
  };

  /**
   * As a class field it stays the same function from render to render, so the list isn't handed a
   * new renderItem with each typed letter.
   */
  renderContact = ({ item }: ListRenderItemInfo<PhoneContact>) => (
    <ContactRow contact={item} onChoose={this.choose} />
  );

  /**
   * The empty text serves two cases, a phone book without contacts and a search without a match.
   * During a reload, contacts that are already there stay in view without a spinner.
   */
  renderList() {
    const { isContactModalVisible, text, contacts_loading } = this.state;
    return (
      <ModalLayer
        visible={isContactModalVisible}
        animationType="slide"
        onBack={this.close}
        label="Contacts"
      >
        <KeyboardAvoidingView behavior="padding" style={styles.window}>
          <WView style={styles.panel}>
            <WRow dial={4} spaceBetween>
              <WText type="heading" accessibilityRole="header" color={Colors.primary}>
                CONTACTS
              </WText>
              <WTouchable onPress={this.close} accessibilityLabel="Close">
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
            <RowList
              data={findContacts(this.props.contacts, text)}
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

  /**
   * Both press handlers that start async work use void to mark that their promise isn't awaited.
   */
  override render() {
    return (
      <>
        <WTouchable
          dial={5}
          onPress={() => void this.requestContactsPermission()}
          accessibilityLabel="Choose a contact"
          style={styles.button}
        >
          <Image source={Images.AddStoreContactListIcon} style={styles.icon} />
        </WTouchable>
        {this.renderList()}
      </>
    );
  }
}

/**
 * The window pushes its panel to the bottom edge, where it takes 80% of the height. The add
 * button's radius is half its height, 21 to 42, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  // Level with the text of the line that it fills in.
  button: { top: 8, width: 44, height: 44 },
  icon: { width: Utils.scaleSize(26), height: Utils.scaleSize(26) },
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
