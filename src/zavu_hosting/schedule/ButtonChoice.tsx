/*
 * Lets the host pick the button of an event and the link that goes with it. The form keeps one
 * name and one link, and what is shown is derived from these two on each render, with no state
 * here. A change of button goes out through onChoose with a fresh link, while edits of the link
 * alone go through the link field. Which radio rows and which input appear depends on the name and
 * on whether the link equals ownLink.
 */
import { union } from 'es-toolkit/array/union';
import { StyleSheet } from 'react-native';

import { optionsOf } from '@/services/options';
import { Colors, Images } from '@/ui/assets';
import { ChoiceField, digitsInput, RadioOption, TextField } from '@/ui/forms';
import { WRow, WText, WView } from '@/ui/widgets';

import { MOBILE_LENGTH } from '../hostForm';
import { BUY_NOW, FOLLOW_ME, WHATSAPP, type UserEventFields } from './userEventForm';

/** What the server says of a link. */
export type Verdict = 'pending' | 'valid' | 'not_valid';

/**
 * Label only: the form never receives it from here, since chooseButton turns it into FOLLOW_ME.
 */
const CONTACT_ME = 'Contact Me';

/**
 * Has no entry for 'valid', so a link that passed shows no note.
 */
const verdicts: Partial<Record<Verdict, { text: string; color: string }>> = {
  pending: { text: 'validating link...', color: Colors.gray },
  not_valid: { text: 'invalid link', color: Colors.red },
};

interface ButtonChoiceProps {
  field: UserEventFields;
  /** The link to the host's own profile in the app. */
  ownLink: string;
  verdict: Verdict | undefined;
  /**
   * Takes name and link together, so that a new button is not left with the link of the old one.
   */
  onChoose: (buttonName: string, buttonLink: string) => void;
}

/** The button that viewers see, and where it leads: to a page, a chat or a profile. */
export function ButtonChoice({ field, ownLink, verdict, onChoose }: ButtonChoiceProps) {
  const name = field('buttonName');
  const link = field('buttonLink');
  const isContact = name.value === FOLLOW_ME || name.value === WHATSAPP;
  // Derived from the link itself: once the second profile option empties the link, this turns
  // false and the input appears.
  const isOwnProfile = name.value === FOLLOW_ME && link.value === ownLink;
  // Both contact names show as one option. 'whatsapp' gives 'Contact Me', and a name outside the
  // two options, say 'Shop', is shown as it is and joins the list as a third.
  const shown = isContact ? CONTACT_ME : name.value;
  const note = verdict && verdicts[verdict];

  /** A second press on what is chosen leaves the link alone. */
  const choose = (chosen: string) => {
    // Only FOLLOW_ME has a link to start from. From 'followme' to 'whatsapp' the link becomes '',
    // so the profile address does not end up in the phone field.
    if (chosen !== name.value) onChoose(chosen, chosen === FOLLOW_ME ? ownLink : '');
  };

  const chooseButton = (button: string) => {
    if (button === BUY_NOW) choose(BUY_NOW);
    else if (!isContact) choose(FOLLOW_ME);
  };

  // Called as a plain function, not rendered as a component: a component defined in here would be
  // a new type on each render, and the field would remount and lose focus while typing.
  const input = () => {
    if (name.value === WHATSAPP) {
      const look = { icon: Images.PhoneIcon, placeholder: 'Phone Number' };
      return <TextField {...link} {...digitsInput(MOBILE_LENGTH)} {...look} />;
    }
    return (
      <TextField
        {...link}
        icon={Images.EventLinkIcon}
        placeholder={name.value === BUY_NOW ? BUY_NOW : 'Link'}
        keyboardType="url"
        autoCapitalize="none"
        maxLength={10_000}
      />
    );
  };

  return (
    <>
      <ChoiceField
        {...name}
        value={shown}
        onChange={chooseButton}
        // Sellers' own form has other names.
        options={optionsOf(union([BUY_NOW, CONTACT_ME], shown ? [shown] : []))}
        placeholder="Button"
        icon={Images.EventButtonIcon}
      />
      <WText type="note" lines={0}>
        * The selected button will appear on the right bottom of your live video
      </WText>
      {isContact && (
        <WRow accessibilityRole="radiogroup">
          {[WHATSAPP, FOLLOW_ME].map((contact) => (
            <WView flex key={contact}>
              <RadioOption
                label={contact === WHATSAPP ? 'Whatsapp' : 'Follow me'}
                isChosen={contact === name.value}
                onPress={() => choose(contact)}
              />
            </WView>
          ))}
        </WRow>
      )}
      {name.value === FOLLOW_ME && (
        <WView accessibilityRole="radiogroup">
          <RadioOption
            label="Use my Tovi profile"
            isChosen={isOwnProfile}
            onPress={() => link.onChange(ownLink)}
          />
          <RadioOption
            label="Use my Instagram/Facebook profile"
            isChosen={!isOwnProfile}
            onPress={() => isOwnProfile && link.onChange('')}
          />
        </WView>
      )}
      {!isOwnProfile && (
        <WView>
          {input()}
          {note && (
            <WText type="tag" right color={note.color} style={styles.verdict}>
              {note.text}
            </WText>
          )}
        </WView>
      )}
    </>
  );
}

const styles = StyleSheet.create({ verdict: { marginTop: 4 } });
