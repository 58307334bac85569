/*
 * Draws the six inputs of the buddy application and keeps no values of its own. The caller hands
 * in `field`, and what `field(name)` returns is spread first into each TextField, so a prop
 * written after it wins where both set the same one. The names given to `field` are the keys of
 * the form in applicationForm.ts, so the two have to change together.
 */
import { Colors } from '@/ui/assets';
import { Artwork } from '@/ui/assets/images/Artwork';
import { glyph, type GlyphName } from '@/ui/assets/images/drawing';
import { mobileInput, TextField, type FieldsOf } from '@/ui/forms';

import type { ApplicationValues } from './applicationForm';

const icon = (name: GlyphName) => <Artwork drawing={glyph(name, Colors.primary, 18)} />;

/**
 * Made once when the module loads, so each render passes on the same elements.
 */
const icons = {
  name: icon('mdi:account'),
  phone: icon('mdi:phone'),
  instagram: icon('mdi:instagram'),
  facebook: icon('mdi:facebook'),
  youtube: icon('mdi:youtube'),
  reason: icon('mdi:comment-text'),
};

/**
 * `as const` keeps the literal types 'none' and 'url', which a plain object would widen to string.
 */
const link = { autoCapitalize: 'none', keyboardType: 'url' } as const;

export const ApplicationFields = ({ field }: { field: FieldsOf<ApplicationValues> }) => (
  <>
    <TextField
      {...field('name')}
      icon={icons.name}
      placeholder="Full Name"
      autoCapitalize="words"
    />
    <TextField
      {...field('phone')}
      {...mobileInput()}
      icon={icons.phone}
      placeholder="Mobile Number"
      returnKeyType="done"
    />
    <TextField
      {...field('instagram')}
      {...link}
      icon={icons.instagram}
      placeholder="Enter your Instagram link"
      label="Instagram link"
    />
    <TextField
      {...field('facebook')}
      {...link}
      icon={icons.facebook}
      placeholder="Enter your FaceBook link "
      label="FaceBook link"
    />
    <TextField
      {...field('youtube')}
      {...link}
      icon={icons.youtube}
      placeholder="Enter your YouTube link"
      label="YouTube link"
    />
    <TextField
      {...field('reason')}
      icon={icons.reason}
      placeholder="Describe why you want to be a tovi buddy..."
      label="Why you want to be a tovi buddy"
      isMultiple
    />
  </>
);
