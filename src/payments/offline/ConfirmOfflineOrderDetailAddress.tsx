/*
 * Asks the buyer whether to use a saved address or choose a new one, then opens the matching page.
 * The radio list writes the choice into state, and submit reads it and passes on the order's
 * fields from the route. A map without a region fills the upper part of the page.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';

import { StillMap } from '@/location/map/StillMap';
import { AppConstants } from '@/model/constants';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { RadioList } from '@/ui/forms';
import { MainButton, WText, WView } from '@/ui/widgets';

/**
 * These texts are at once the labels shown, the values kept in state and the basis of its type, so
 * a new wording needs changing only here.
 */
const SAVED = 'Use saved addresses';
const NEW = 'Choose a new address';

interface State {
  chosen: typeof SAVED | typeof NEW;
}

/** The buyer of an order by link says where its address comes from. */
export class ConfirmOfflineOrderDetailAddress extends Component<
  ScreenProps<'ConfirmOfflineOrderDetailAddress'>,
  State
> {
  /**
   * One option is chosen from the start, so PROCEED has a target without any check for an empty
   * choice.
   */
  override state: State = { chosen: SAVED };

  handleRadio = (chosen: State['chosen']) => this.setState({ chosen });

  submit = () => {
    const { navigation, route } = this.props;
    // The route may carry no parameters; both fields are then undefined and the next page opens
    // all the same.
    const { addressAddedBy, OrderID } = route.params ?? {};
    const order = { addressAddedBy, OrderID };
    if (this.state.chosen === SAVED) {
      // Replacing takes this page off the stack, so going back from the saved addresses skips it.
      // The map below is opened on top instead, and going back from there returns to this choice.
      navigation.replace('ChangeAddress', { from: AppConstants.OFFLINE_ORDER, ...order });
    } else {
      navigation.navigate('AddressMapView', {
        screenType: AppConstants.OFFLINE_ORDER,
        ...order,
        headerTitle: 'ADD DELIVERY ADDRESS',
        selectTitle: 'SELECT DELIVERY LOCATION',
      });
    }
  };

  override render() {
    return (
      <WView flex backgroundColor={Colors.white}>
        <WView flex={4}>
          <StillMap region={undefined} />
        </WView>
        <WView flex={6}>
          <WView style={styles.strip}>
            <WText type="heading" color={Colors.white} accessibilityRole="header">
              SELECT:
            </WText>
          </WView>
          <WView flex style={styles.choice}>
            <RadioList
              options={[SAVED, NEW]}
              value={this.state.chosen}
              onChange={this.handleRadio}
            />
          </WView>
          <WView style={styles.foot}>
            <MainButton label="PROCEED" color={Colors.greenType2} onPress={this.submit} />
          </WView>
        </WView>
      </WView>
    );
  }
}

/**
 * The strip is pulled up by the same length that rounds its corners. With a smaller pull, the
 * white page would show behind them in place of the map.
 */
const CORNER = Utils.scaleSize(20);

const styles = StyleSheet.create({
  // Its corners lie on the map.
  strip: {
    marginTop: -CORNER,
    padding: Utils.scaleSize(16),
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: Colors.primary,
  },
  choice: { padding: Utils.scaleSize(16) },
  foot: { padding: Utils.scaleSize(16), paddingBottom: Utils.scaleSize(32) },
});
