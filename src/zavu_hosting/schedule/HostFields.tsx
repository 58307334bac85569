/*
 * Shows the host's portrait with the name below it, either as a heading with an edit button or as
 * a text field with a done button. Typing goes straight to the form through the field's own
 * handlers, so the done button saves nothing and only brings the heading back.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Images } from '@/ui/assets';
import { TextField, type Field } from '@/ui/forms';
import { PortraitField, type PictureUploadProps } from '@/ui/forms/pictures';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

interface HostFieldsProps {
  image: PictureUploadProps;
  name: Field<string | undefined>;
}

/** Who viewers see as the host. The name is a heading until somebody wants to change it. */
export function HostFields({ image, name: { value: name = '', ...field } }: HostFieldsProps) {
  // An empty name shows the input even while this is false. Focus on the input sets it to true.
  // Otherwise the first letter typed, say 'A', would make the name non-empty and swap the input
  // for the heading in the middle of typing.
  const [isEditing, setEditing] = useState(false);
  return (
    <WView style={styles.host}>
      <PortraitField {...image} name={name} />
      {isEditing || !name ? (
        <WRow dial={4}>
          <WView flex>
            <TextField
              {...field}
              value={name}
              onFocus={() => setEditing(true)}
              icon={Images.UserAvatarIcon}
              placeholder="Name"
            />
          </WView>
          <WTouchable
            dial={5}
            disabled={!name}
            onPress={() => setEditing(false)}
            accessibilityLabel="Keep the name"
            style={styles.edit}
          >
            {Images.DoneIcon}
          </WTouchable>
        </WRow>
      ) : (
        <WRow dial={5} style={styles.name}>
          <WText type="heading" center lines={2} style={styles.text}>
            {name}
          </WText>
          <WTouchable
            dial={5}
            onPress={() => setEditing(true)}
            accessibilityLabel="Edit the name"
            style={styles.edit}
          >
            {Images.EditIcon}
          </WTouchable>
        </WRow>
      )}
    </WView>
  );
}

const styles = StyleSheet.create({
  host: { gap: 8 },
  name: { minHeight: 40 },
  text: { flexShrink: 1 },
  edit: { width: 40, height: 40 },
});
