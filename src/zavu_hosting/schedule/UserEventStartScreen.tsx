/*
 * Offers two ways to the event form, scheduling or going live, on a card above a dimmed backdrop.
 * A user who skipped the login gets a notice on the same card instead, with going back as the only
 * action. The choice travels as headerType in the route, which the form screen reads to decide
 * whether a start is needed.
 */
import { Image, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { deviceSlice } from '@/state/slices';
import { AlertCross, DIMMED } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { MainButton, SideButton, WText, WView } from '@/ui/widgets';

/** The way to an event of one's own: planned for later, or live at once. */
export function UserEventStartScreen({ navigation }: ScreenProps<'UserEventStartScreen'>) {
  const isGuest = useSelector(deviceSlice.read)[AppConstants.DEVICE_IS_LOGIN_SKIPPED];
  const leave = () => navigation.goBack();
  // Returns a handler, so open('GoZavu') can be passed as onPress without navigating during
  // render. Replacing this screen means that going back from the form does not land on the choice
  // again.
  const open = (headerType: 'ScheduleEvent' | 'GoZavu') => () =>
    navigation.replace('ScheduleZavuEvent', { headerType });

  const choices = (
    <>
      <AlertCross onPress={leave} />
      <WView dial={5}>{Images.UserEventWhatsPlanIcon}</WView>
      <WText type="title" center lines={0} accessibilityRole="header">
        So what&apos;s the plan?
      </WText>
      <MainButton label="SCHEDULE AN EVENT" onPress={open('ScheduleEvent')} />
      <SideButton label="GO ZAVU NOW" onPress={open('GoZavu')} />
    </>
  );

  // Takes the place of the choices as a whole, so a guest has no button here that leads to the
  // form.
  const notice = (
    <>
      <WView dial={5}>{Images.ErrorImageIcon}</WView>
      <WText type="title" center lines={0} accessibilityRole="header">
        YOU ARE NOT SIGNED IN!
      </WText>
      <WText type="label" center lines={0}>
        Kindly sign in to proceed
      </WText>
      <MainButton label="OK" onPress={leave} />
    </>
  );

  // The shade comes after the first half and fills the page, with the card raised above it. The
  // two halves share the height left over and keep the card between them.
  return (
    <WView flex dial={5} backgroundColor={Colors.white} style={styles.page}>
      <WView flex dial={2} style={styles.half}>
        <WText type="display" lines={0}>
          Hi there!
        </WText>
        <WText type="heading" center lines={0}>
          Have something exciting to share?
        </WText>
        <Image source={Images.EntertainmentImage} resizeMode="contain" style={styles.picture} />
      </WView>
      <WView style={styles.shade} />
      <WView style={styles.card}>{isGuest ? notice : choices}</WView>
      <WView flex dial={8} style={styles.half}>
        <WText type="label" center lines={0}>
          Schedule events or Go Riri instantly only on{' '}
          <WText type="name" color={Colors.primary}>
            TOVI ZAVU !!
          </WText>
        </WText>
      </WView>
    </WView>
  );
}

/**
 * The order depends on zIndex: shade 1, card 2. Without the card's value the shade would cover it
 * and take its presses.
 */
const styles = StyleSheet.create({
  page: { padding: Utils.scaleSize(16) },
  half: { width: '100%', gap: Utils.scaleSize(8) },
  picture: { flex: 1, width: '90%', marginBottom: Utils.scaleSize(8) },
  /** Over all but the card. */
  shade: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: DIMMED },
  card: {
    zIndex: 2,
    width: '100%',
    gap: Utils.scaleSize(14),
    padding: Utils.scaleSize(20),
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.white,
  },
});
