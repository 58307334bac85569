/*
 * Links to each model page in each state, and draws the one that the address names. A link loads
 * the page anew, because `model` and `state` are read from the address once, when the modules
 * load. The sample ticket is put in the store at that time too, before the form is first drawn.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';

import { windowSize } from '@/platform/window/window';
import { store } from '@/state/store';
import { WText } from '@/ui/widgets';

import { Full, Section } from '../Section';
import { DetailModel } from './DetailModel';
import { FormModel, ticket } from './FormModel';
import { ListModel } from './ListModel';
import { SheetModel } from './SheetModel';
import { shownModel, shownState, STATES } from './standIn';

const OpenSheet = () => <SheetModel visible onClose={() => window.history.back()} />;

/**
 * These keys are also the `model` values in the address and part of each `testID`.
 */
const models: Record<string, ComponentType> = {
  List: ListModel,
  Form: FormModel,
  Detail: DetailModel,
  Sheet: OpenSheet,
};

// An address without a state gives null here, so the form is filled then as well.
if (shownState !== 'empty') {
  store.dispatch(
    ticket.start({ name: 'Asha Kulkarni', mobile: '5100000001', message: 'Where is my payout?' }),
  );
}

/** New pages start from these. scripts/gallery.mjs takes a picture of each in all its states. */
export const Models = () => (
  <Section title="Model pages">
    {Object.keys(models).map((name) => (
      <Full key={name}>
        {STATES.map((state) => (
          <WText
            key={state}
            accessibilityRole="link"
            testID={`model-${name}-${state}`}
            onPress={() => window.location.assign(`?model=${name}&state=${state}`)}
          >
            {name}, {state}
          </WText>
        ))}
      </Full>
    ))}
  </Section>
);

/** The model page that the address names. */
export const ShownModel = () => {
  // Without a `model` in the address nothing is found, which the `Record` type does not tell; the
  // check below then leaves the window empty.
  const Model = models[shownModel ?? ''];
  return (
    <Provider store={store}>
      <View style={styles.window}>{Model && <Model />}</View>
    </Provider>
  );
};

const styles = StyleSheet.create({ window: { height: windowSize().height } });
