import { CommonActions, type NavigationState } from '@react-navigation/native';

interface Closable {
  dispatch: (action: (state: Readonly<NavigationState>) => CommonActions.Action) => void;
}

/** Takes a page out of its stack, also from below another page, and never takes another. */
export const closePage = (navigation: Closable): void =>
  navigation.dispatch((state) => ({ ...CommonActions.goBack(), target: state.key }));
