import { StyleSheet } from 'react-native';

/** Close the seams that rounding to whole pixels leaves where a bar meets the page. */
export const fixStyles = StyleSheet.create({
  unexpectedHeaderWhiteLineFix: { marginTop: -StyleSheet.hairlineWidth },
  unexpectedBottomTabGutterFix: { bottom: -1 },
});
