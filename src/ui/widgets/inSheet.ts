import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

const sheet = new Map<string, ViewStyle | TextStyle>();

/** Browsers draw a style that is kept in a sheet much quicker than one that is made anew each time. */
export function inSheet<Style extends ViewStyle | TextStyle>(style: Style): Style {
  const name = JSON.stringify(style);
  const kept = sheet.get(name) ?? StyleSheet.create({ style }).style;
  sheet.set(name, kept);
  return kept as Style;
}
