/*
 * Shows the inputs of the forms with live state, so that typing, choosing and opening sheets work
 * as in a real form. Each section owns its values in useState and passes them down with a setter,
 * and nothing leaves the section. Fields that demonstrate a fixed condition, such as locked or
 * wrong, get a constant value or an error that stays on.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';

import type { FileField } from '@/model/records/files';
import { store } from '@/state/store';
import { Images } from '@/ui/assets';
import {
  CountryFlag,
  CountryList,
  CountryPickerModal,
  DateTimeSheet,
  DropDownInput,
  FormLine,
  IndianCode,
  LoginWithNumberBtn,
  mobileInput,
  MultiSelectInput,
  pincodeError,
  pincodeInput,
  REQUIRED,
  SelectInput,
  TextField,
  useCountries,
} from '@/ui/forms';
import { PictureField, PortraitField } from '@/ui/forms/pictures';
import { BaseModal, WButton, type FieldError } from '@/ui/widgets';

import { samplePicture } from './samples';
import { Section } from './Section';

/**
 * One full-width child of the section's wrapping row, so the fields stack inside it with an even
 * gap.
 */
const fill = { width: '100%', gap: 12 } as const;

/**
 * Three fields share one text, so typing in one shows in the others. The digits field displays a
 * filtered copy: a1b2 appears there as 12, and adding a 3 sets the shared text to 123, which drops
 * the letters from Name and Message too.
 */
export function TextFields() {
  const [text, setText] = useState('');
  return (
    <Section title="Text fields">
      <View style={fill}>
        <TextField
          placeholder="Name"
          icon={Images.UserAvatarIcon}
          value={text}
          onChange={setText}
        />
        <TextField
          placeholder="Digits only"
          icon={Images.PhoneIcon}
          isCountryPicker
          selectedCountry="+91"
          value={text.replace(/\D/g, '')}
          onChange={setText}
          is_star_required
        />
        <TextField
          placeholder="Locked"
          icon={Images.PhoneIcon}
          value="98765 43210"
          editable={false}
          is_lock_icon
          lockIcon={Images.LockStoreInfo}
        />
        <TextField
          placeholder="name@example.com"
          icon={Images.EmailIcon}
          value="asha@"
          isError={{ status: true, message: 'Please enter a valid e-mail address' }}
        />
        <TextField
          placeholder="Message"
          is_icon={false}
          isMultiple
          value={text}
          onChange={setText}
        />
      </View>
    </Section>
  );
}

/**
 * The presets from mobileInput and pincodeInput are spread first, so that the props written after
 * them win.
 */
export function FormLines() {
  const [name, setName] = useState('');
  const [mobile, setMobile] = useState('9876543210');
  // Four digits, where an Indian pincode has six, so the line starts out with its error. The error
  // status stays on whatever is typed; only the message is worked out again at each render.
  const [pincode, setPincode] = useState('1225');
  return (
    <Section title="Lines of a form">
      <View style={fill}>
        <FormLine placeholder="Name" value={name} onChange={setName} />
        <FormLine
          {...mobileInput()}
          placeholder="Mobile Number"
          prefix={<IndianCode />}
          value={mobile}
          onChange={setMobile}
        />
        <FormLine
          {...pincodeInput}
          placeholder="Pincode"
          value={pincode}
          onChange={setPincode}
          isError={{ status: true, message: pincodeError(pincode) }}
        />
      </View>
    </Section>
  );
}

/**
 * A file as the picker gives it, with a path and no file_url, which stands for a picture that is
 * not uploaded yet.
 */
const UNSENT = { path: samplePicture(), mime: 'image/jpeg', size: 1, width: 300, height: 300 };

/**
 * Gives each sample its own state. As with any useState, start counts at the first render only,
 * and it is taken out of the props so that PictureField does not receive it.
 */
function Picture({ start, ...field }: { start: FileField; label: string; isError?: FieldError }) {
  const [picture, setPicture] = useState(start);
  return <PictureField {...field} hasCamera value={picture} onChange={setPicture} />;
}

export function Pictures() {
  const [portrait, setPortrait] = useState<FileField>('');
  return (
    <Provider store={store}>
      <Section title="Pictures">
        <View style={fill}>
          <PortraitField value={portrait} onChange={setPortrait} />
          <Picture start="" label="Upload PAN Card" />
          <Picture
            start=""
            label="Shop Address Proof"
            isError={{ status: true, message: REQUIRED }}
          />
          <Picture start={samplePicture()} label="Upload GST Certificate" />
          <Picture start={UNSENT} label="Upload Event Photo" />
        </View>
      </Section>
    </Provider>
  );
}

/**
 * Label and value are the same word, so the selected values can be read directly as what is on
 * screen.
 */
const choices = ['Groceries', 'Fashion', 'Electronics', 'Health', 'Home'].map((label) => ({
  label,
  value: label,
}));

/**
 * The inputs differ in what they hold: DropDownInput takes a whole entry, here Electronics at
 * index 2, SelectInput a single value, and MultiSelectInput an array of values.
 */
export function DropDowns() {
  const [one, setOne] = useState<string>();
  // These have to match values in choices, not positions.
  const [several, setSeveral] = useState<string[]>(['Fashion', 'Home']);
  return (
    <Section title="Drop-downs">
      <View style={fill}>
        <DropDownInput categories={choices} placeholder="Category" />
        <DropDownInput categories={choices} placeholder="Held" value={choices[2]} />
        <DropDownInput categories={[]} placeholder="Empty" isError={{ status: true }} />
        <DropDownInput categories={choices} placeholder="Disabled" disabled loading />
        <SelectInput
          items={choices}
          placeholder="Select Concerns"
          value={one}
          onChange={({ value }) => setOne(value)}
        />
        <MultiSelectInput
          items={choices}
          placeholder="Select Preferences"
          values={several}
          onChange={setSeveral}
        />
      </View>
    </Section>
  );
}

/**
 * A single string names the open sheet, so at most one is open and opening another replaces it,
 * unlike the stack in Alerts. The names in the button list must equal the strings compared below;
 * sheet has no button, since the flag opens it.
 */
export function Numbers() {
  const [open, setOpen] = useState('');
  const [number, setNumber] = useState('');
  // The date and the time sheet edit this one Date, so what is set in one is the starting point of
  // the other. The initial function runs once, not at each render.
  const [date, setDate] = useState(() => new Date());
  // Also serves as onSelect of the country list, where it ignores the chosen country: the number
  // field keeps showing IN and +91.
  const close = () => setOpen('');
  return (
    <Section title="Numbers, countries and dates">
      <LoginWithNumberBtn
        selectedCountry="IN"
        selectedCountryCode="+91"
        mobileNumber={number}
        onChangeText={setNumber}
        onFlagPress={() => setOpen('sheet')}
      />
      {['picker', 'date', 'time'].map((name) => (
        <WButton
          key={name}
          label={name}
          color="#7459af"
          btnPadding={14}
          onPress={() => setOpen(name)}
        />
      ))}
      <BaseModal
        visible={open === 'sheet'}
        modalTitle="Select Country"
        onClose={close}
        component={<CountryList onSelect={close} />}
      />
      <CountryPickerModal visible={open === 'picker'} onModalClose={close} />
      {(['date', 'time'] as const).map((mode) => (
        <DateTimeSheet
          key={mode}
          mode={mode}
          visible={open === mode}
          value={date}
          onChange={setDate}
          onDone={close}
        />
      ))}
    </Section>
  );
}

/**
 * While useCountries has nothing to give, only the code none is drawn. It is always added at the
 * end, to show what CountryFlag does with a code outside the list.
 */
export function Flags() {
  const countries = useCountries() ?? [];
  return (
    <Section title="Flags">
      {[...countries.map(({ code }) => code), 'none'].map((code) => (
        <CountryFlag key={code} code={code} />
      ))}
    </Section>
  );
}
