import { ScrollView } from 'react-native';

import { DropDowns, Flags, Numbers, TextFields } from './forms';
import { Icons } from './icons';
import { Palette, Typefaces } from './styles';
import { AppBars, Buttons, Notices, Sheets, Tags } from './widgets';

/** Every piece of the kit, each `Section` in a file of its own. */
const sections = [
  Palette,
  Typefaces,
  Icons,
  AppBars,
  Buttons,
  Notices,
  Sheets,
  Tags,
  TextFields,
  DropDowns,
  Numbers,
  Flags,
];

export function Gallery() {
  return (
    <ScrollView>
      {sections.map((Part, i) => (
        <Part key={i} />
      ))}
    </ScrollView>
  );
}
