/*
 * Puts all sections into one scrolling column, in the order of the array. A new section appears
 * once its component is added there. Gallery sets up no Provider, so a section whose pieces read
 * the store has to bring its own.
 */
import { ScrollView } from 'react-native';

import { Alerts, AlertTypes } from './alerts';
import { EventCards, Rows, SmallPieces, UserCards } from './cards';
import { DropDowns, Flags, FormLines, Numbers, Pictures, TextFields } from './forms';
import { Icons } from './icons';
import { Lists } from './lists';
import { Models } from './models';
import { SignIn, WebPages } from './pages';
import { Palette, Typefaces } from './styles';
import { AppBars, Buttons, Notices, Sheets, Tags } from './widgets';

/** Every piece of the kit, each `Section` in a file of its own. */
const sections = [
  Models,
  Palette,
  Typefaces,
  Icons,
  AppBars,
  Buttons,
  Notices,
  Sheets,
  Tags,
  TextFields,
  FormLines,
  Pictures,
  DropDowns,
  Numbers,
  Flags,
  AlertTypes,
  Alerts,
  EventCards,
  Rows,
  UserCards,
  SmallPieces,
  Lists,
  SignIn,
  WebPages,
];

/**
 * The index is good enough as a key because the array never changes while the app runs.
 */
export function Gallery() {
  return (
    <ScrollView>
      {sections.map((Part, i) => (
        <Part key={i} />
      ))}
    </ScrollView>
  );
}
