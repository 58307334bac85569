/*
 * Lets the host pick a name for the button, then asks for the one value that goes with it: a phone
 * number when isWhatsapp accepts the name, a link for any other name.
 */
import { Images } from '@/ui/assets';
import { ChoiceField, digitsInput, TextField } from '@/ui/forms';

import { buttonNames, isWhatsapp, MOBILE_LENGTH, type EventFields } from './hostForm';

/** The button that viewers see, and where it leads: to a chat or to a page. */
export function ButtonFields({ field }: { field: EventFields }) {
  // The `!!` further down turns an empty name into false, since React Native cannot draw a bare
  // string outside a text.
  const name = field('buttonName');
  return (
    <>
      <ChoiceField
        {...name}
        options={buttonNames}
        placeholder="Button Name"
        icon={Images.EventButtonIcon}
      />
      {isWhatsapp(name.value) ? (
        <TextField
          {...field('number')}
          {...digitsInput(MOBILE_LENGTH)}
          icon={Images.PhoneIcon}
          placeholder="Mobile Number"
        />
      ) : (
        !!name.value && (
          <TextField
            {...field('buttonLink')}
            icon={Images.EventLinkIcon}
            keyboardType="url"
            autoCapitalize="none"
            maxLength={10_000}
            placeholder="Button Link"
          />
        )
      )}
    </>
  );
}
