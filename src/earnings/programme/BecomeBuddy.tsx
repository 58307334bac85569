/*
 * Shows a fixed page of texts and pictures about the buddy programme, with no state and nothing
 * read from the store. Its one action leads on to the ToviBuddy screen, where the application is
 * filled in. The button is given to Page as `foot` and not put into the ScrollView, so it does not
 * scroll with the texts.
 */
import { ScrollView, StyleSheet } from 'react-native';

import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { Colors, Images, Strings } from '@/ui/assets';
import { Page } from '@/ui/pages';
import { MainButton, WText, WView } from '@/ui/widgets';

import banner from '../../../assets/images/apply_for_buddy_banner.png';
import { Banner, Benefit } from './programmeParts';

/**
 * An entry has the very props of Benefit, so it can be spread into it. The title is also the React
 * key, so no two entries may share one. The order here is the order on the page.
 */
const benefits = [
  {
    picture: Images.BuddyCoinsIcon,
    title: Strings.benefit_1_header,
    text: Strings.benefit_1_value,
  },
  {
    picture: Images.BuddyZavuIcon,
    title: Strings.benefit_2_header,
    text: Strings.benefit_2_value,
  },
  {
    picture: Images.BuddyUploadIcon,
    title: Strings.benefit_3_header,
    text: Strings.benefit_3_value,
  },
  {
    picture: Images.BuddyGraphIcon,
    title: Strings.benefit_4_header,
    text: Strings.benefit_4_value,
  },
];

/** Invites to the buddy programme. */
export const BecomeBuddy = ({ navigation }: ScreenProps<'BecomeBuddy'>) => (
  <Page
    title="TOVI BUDDY"
    hasMenu
    foot={
      <MainButton
        label="APPLY NOW"
        color={Colors.green}
        onPress={() => navigation.navigate('ToviBuddy')}
      />
    }
  >
    <ScrollView>
      <Banner source={banner} />
      <WView style={styles.content}>
        <WText type="heading" lines={0}>
          {Strings.all_you_need_to_know}
        </WText>
        <WText type="body" lines={0} color={Colors.gray}>
          {Strings.becoming_a_tovi_buddy}
        </WText>
        <WText type="heading" lines={0}>
          {Strings.enjoy_the_following_benefits}
        </WText>
        {benefits.map((benefit) => (
          <Benefit key={benefit.title} {...benefit} />
        ))}
        <WText type="label" lines={0} color={Colors.primary}>
          {Strings.to_know_about_buddy}
        </WText>
        <WText type="name" center lines={0}>
          {Strings.to_start_uploading}
        </WText>
        <WView dial={5}>{Images.ToviBuddyIcon}</WView>
      </WView>
    </ScrollView>
  </Page>
);

/**
 * `gap` parts the children, so none of them needs a margin of its own here.
 */
const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(16) },
});
