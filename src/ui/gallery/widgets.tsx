/*
 * Lays out the app bar, buttons, notices, sheets and tag input in several variants each, to be
 * compared by eye. Three ways of control meet here: fixed props for looks, refs whose methods open
 * the toast and the tooltip, and local state that names the open sheet. The app bars are the one
 * section wrapped in a `Provider`.
 */
import { useRef, useState } from 'react';
import { Provider } from 'react-redux';

import { Utils } from '@/services/utils';
import { store } from '@/state/store';
import { Colors, Fonts } from '@/ui/assets';
import { Header, type HeaderProps } from '@/ui/pages/Header';
import {
  BaseModal,
  MultipleTextInput,
  Tabs,
  Toast,
  Tooltip,
  WButton,
  WRow,
  WSpinner,
  WText,
  WTouchable,
  WView,
} from '@/ui/widgets';

import { Full, Section } from './Section';

/**
 * Each object is the full set of props for one bar. The first is empty and shows the defaults of
 * `Header`; the others name just what departs from them. The array never changes, so its index
 * will do as the key.
 */
const bars: HeaderProps[] = [
  {},
  { logoWithTovi: false, HeaderTitle: 'EVENTS' },
  { logoWithTovi: false, showToviIcon: false, HeaderTitle: 'PAYMENT', showShareIcon: true },
  {
    isShowMenuIcon: false,
    logoWithTovi: false,
    HeaderTitle: 'PROFILE',
    showRightTxtButton: true,
    rightBtnTxt: 'Update',
  },
  {
    isShowMenuIcon: false,
    logoWithTovi: false,
    showToviIcon: false,
    showVeryLagerLabel: true,
    HeaderTitle: 'SEARCH ANY SHOP IN ALL OF MAHARASHTRA',
  },
  { isShowTxtBtn: true, leftBtnTxt: 'Logout', showCartIcon: true },
  { logoWithTovi: false, HeaderTitle: 'RIRI', showOptionIcon: true, showToviIconOnRight: true },
  { logoWithTovi: false, HeaderTitle: '', showToviIcon: true, searchBarEnable: true },
];

/**
 * Without `as const` the width would widen to `string`, which the type of a style does not accept.
 */
const strip = { width: '100%', height: Utils.scaleSize(54) } as const;

export const AppBars = () => (
  <Provider store={store}>
    <Section title="App bar">
      {bars.map((bar, index) => (
        <WView key={index} backgroundColor={Colors.primary} style={strip}>
          <Header {...bar} />
        </WView>
      ))}
    </Section>
  </Provider>
);

const button = { minHeight: 44, minWidth: 120, borderRadius: 22, backgroundColor: Colors.primary };

/**
 * Each of the nine squares prints its own `dial`, so the place of the figure shows what that value
 * does.
 */
export const Buttons = () => (
  <Section title="Buttons and placement">
    <WButton label="PROCEED" containerStyle={button} />
    <WButton label="PROCEED" isLoading containerStyle={button} />
    <WButton label="PROCEED" disabled containerStyle={button} />
    <WSpinner color={Colors.primary} size="large" />
    {[1, 2, 3, 4, 5, 6, 7, 8, 9].map((dial) => (
      <WRow key={dial} dial={dial} backgroundColor={Colors.lightPurple2} style={square}>
        <WText fontFamily={Fonts.Bold} fontSize={16}>
          {dial}
        </WText>
      </WRow>
    ))}
    <WTouchable dial={5} style={square}>
      <WText>Press</WText>
    </WTouchable>
  </Section>
);

/**
 * `Buttons` stands above this and may still use it, since its body runs when it is drawn, after
 * the module has loaded. Calling it while the module loads would throw.
 */
const square = { width: 70, height: 50 };

const tabs = [
  { title: 'CALLS', line: 45 },
  { title: 'MISSED CALLS', line: 90 },
];

export function Notices() {
  // Both refs are null until the section is mounted, hence the `?.` in the handlers.
  const toast = useRef<Toast>(null);
  const tooltip = useRef<Tooltip>(null);
  // The tabs are here for their two looks: `active` is fixed and a press does nothing, so the
  // first tab stays chosen.
  return (
    <Section title="Toast, tooltip and tabs">
      <WButton
        label="Toast"
        containerStyle={button}
        onPress={() => toast.current?.ShowToastFunction('Copied to clipboard')}
      />
      <WButton label="Tooltip" containerStyle={button} onPress={() => tooltip.current?.fadeIn()} />
      {[false, true].map((isFilled) => (
        <Full key={`${isFilled}`}>
          <Tabs tabs={tabs} active={0} onPress={() => undefined} isFilled={isFilled} />
        </Full>
      ))}
      <Full>
        <Tooltip ref={tooltip} arrowDown right={false} />
      </Full>
      <Toast ref={toast} />
    </Section>
  );
}

export function Sheets() {
  // One name at a time, so opening a sheet by its button replaces the one named before.
  const [open, setOpen] = useState('');
  // Kept apart from `open`, so that the short sheet can lie over the comments without closing
  // them.
  const [above, setAbove] = useState(false);
  const close = () => setOpen('');
  // The short sheet opens in two ways, and its `onClose` undoes the one in force. Opened from the
  // comments, `above` is true and becomes false, while `open` stays "Comments" and that sheet
  // remains. Opened by its own button, `above` is false and `close` clears `open`.
  return (
    <Section title="Sheets">
      {['Comments', 'Short', 'Full'].map((name) => (
        <WButton key={name} label={name} containerStyle={button} onPress={() => setOpen(name)} />
      ))}
      <BaseModal
        visible={above || open === 'Short'}
        modalTitle="Delete order"
        onClose={() => (above ? setAbove(false) : close())}
        useCustomHeight
        backgroundColor="rgba(0, 0, 0, 0.5)"
        component={<WText padding={20}>The sheet is as tall as this.</WText>}
      />
      <BaseModal
        visible={open === 'Comments'}
        modalTitle="Comments"
        onClose={close}
        component={
          <WButton label="ONE ABOVE" onPress={() => setAbove(true)} containerStyle={button} />
        }
      />
      <BaseModal
        visible={open === 'Full'}
        isFullScreen
        onClose={close}
        component={<WButton label="CLOSE" containerStyle={button} onPress={close} />}
      />
    </Section>
  );
}

export const Tags = () => (
  <Section title="Tag input">
    <Full>
      <MultipleTextInput placeholder="Enter PIN codes" isError={{ status: true }} />
    </Full>
  </Section>
);
