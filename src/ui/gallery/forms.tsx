import { useState } from 'react';
import { View } from 'react-native';

import { Images } from '@/ui/assets';
import {
  CountryFlag,
  CountryList,
  CountryPickerModal,
  DateTimeSheet,
  DropDownInput,
  LoginWithNumberBtn,
  MultiSelectInput,
  SelectInput,
  TextField,
  useCountries,
} from '@/ui/forms';
import { BaseModal, WButton } from '@/ui/widgets';

import { Section } from './Section';

const fill = { width: '100%', gap: 12 } as const;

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

const choices = ['Groceries', 'Fashion', 'Electronics', 'Health', 'Home'].map((label) => ({
  label,
  value: label,
}));

export function DropDowns() {
  const [one, setOne] = useState<string>();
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

export function Numbers() {
  const [open, setOpen] = useState('');
  const [number, setNumber] = useState('');
  const [date, setDate] = useState(() => new Date());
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
