/*
 * Shows the cards and rows of the app in several variants, fed with fixed sample data. Each group
 * of samples is one object that is spread into several cards, and the props written after the
 * spread make the variant. Cards that take their size from their surroundings stand in a Box,
 * while rows take a full line.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';

import { store } from '@/state/store';
import { Colors } from '@/ui/assets';
import {
  BlockUserItem,
  CategoryItemIcon,
  CoinsContainer,
  FollowList,
  ListComponent,
  StoreComponent,
  UpComingEventCard,
  UserCard,
  VideosCard,
  VideosInReview,
  type FollowButtonProps,
} from '@/ui/cards';
import { WButton } from '@/ui/widgets';

import { samplePicture } from './samples';
import { edgeToEdge, Full, Section } from './Section';

/**
 * Gives a card a definite size inside the wrapping row of Section. Widths leave room for the gap
 * of 8 between boxes: in a row 336 wide, two of 48% take about 323 plus 8, and three of 31% about
 * 312 plus 16, so both sets fit on one line.
 */
const Box = ({
  width,
  height,
  children,
}: {
  /**
   * Has to be a percentage such as 48%. The cast below silences the compiler, so another string
   * would get through unnoticed.
   */
  width: string;
  height: number;
  children: ReactNode;
}) => <View style={{ width: width as `${number}%`, height }}>{children}</View>;

/**
 * Has no zone in its time, which Date takes as local, and a name long enough to test how a card
 * cuts or wraps it.
 */
const event = {
  eventName: 'Festive sarees from Surat, live from the loom',
  imageLink: samplePicture('#ff6486', '#2a0ecb'),
  eventTime: '2027-03-05T15:05:00',
  eventOwnerName: 'Meera Sarees and Fabrics',
};

export const EventCards = () => (
  <Section title="Event and video cards">
    <Box width="48%" height={190}>
      <UpComingEventCard {...event} isZavuEvent views_counts={1500} userImg={samplePicture()} />
    </Box>
    <Box width="48%" height={190}>
      <UpComingEventCard {...event} sessionType="once" />
    </Box>
    <Box width="31%" height={150}>
      <VideosCard imgUrl={samplePicture()} status="approved" />
    </Box>
    <Box width="31%" height={150}>
      <VideosInReview thumbImage={samplePicture('#00ffbd')} status="pending" />
    </Box>
    <Box width="31%" height={150}>
      <VideosInReview thumbImage={samplePicture('#f2a205')} status="rejected" />
    </Box>
  </Section>
);

/**
 * Handed over as a component, so FollowList and UserCard supply its props. Without a followStatus
 * it reads Follow, and without fromProfile it fills the width. It has no onPress, as the gallery
 * follows nobody.
 */
const FollowListBtn = ({ followStatus, fromProfile }: FollowButtonProps) => (
  <WButton
    label={followStatus ? 'Following' : 'Follow'}
    containerStyle={{
      width: fromProfile ? '47%' : '100%',
      height: 34,
      borderRadius: 8,
      backgroundColor: Colors.purpleButton,
    }}
  />
);

/**
 * The second shop row below overrides source and storeName after the spread; put before it, they
 * would be lost.
 */
const shop = {
  source: samplePicture('#ffd700', '#0d885d'),
  storeName: 'Shree Ganesh Kirana and General Stores',
  storeCategories: 'Grocery, Dairy, Household supplies, Stationery',
  storeLocation: 'Pune-411038',
};

/**
 * Serves two components that name the photo differently: FollowList takes profilePic,
 * BlockUserItem takes photo inside data.
 */
const people = { name: 'Asha Kulkarni', userName: 'asha_kulkarni' };

export const Rows = () => (
  <Section title="Rows">
    <Full>
      <StoreComponent
        {...shop}
        verified
        nearby
        storeTagline="Flat 10% off on your first order by video call"
        storeData={{ isFavorite: true }}
      />
    </Full>
    <Full>
      <StoreComponent {...shop} source="" storeName="Cake Corner" nearby />
    </Full>
    <Full>
      <FollowList {...people} profilePic={samplePicture()} FollowListBtn={FollowListBtn} />
      <FollowList {...people} isShowFollowBtn={false} FollowListBtn={FollowListBtn} />
      <BlockUserItem data={{ ...people, photo: samplePicture() }} />
      <BlockUserItem data={{ ...people, photo: samplePicture() }} loading />
    </Full>
  </Section>
);

/**
 * Here the userName carries its own @, unlike the one in people.
 */
const profile = { name: 'Asha Kulkarni', userName: '@asha_kulkarni', userImgUrl: samplePicture() };

/**
 * The wrapper undoes the padding of the section, so that the cards get the full width of the
 * window. Each line switches one more state of the same profile: own or other, seller, calling,
 * loading.
 */
export const UserCards = () => (
  <Section title="User cards">
    <View style={edgeToEdge}>
      <UserCard {...profile} />
      <UserCard {...profile} isMyProfile={false} FollowListBtn={FollowListBtn} />
      <UserCard {...profile} isSellerProfileOn isMyStoreProfile />
      <UserCard {...profile} isSellerProfileOn callingStatus />
      <UserCard {...profile} isSellerProfileOn callType="audio" />
      <UserCard {...profile} isSellerProfileOn callingStatus loading />
    </View>
  </Section>
);

/**
 * The one section here with a Provider. A piece that reads the store belongs in it or needs a
 * Provider of its own.
 */
export const SmallPieces = () => (
  <Provider store={store}>
    <Section title="Badge, tiles and empty lists">
      <Full>
        <CoinsContainer />
      </Full>
      <View style={{ width: '100%', flexDirection: 'row' }}>
        {['Grocery', 'Fashion and accessories', 'Health'].map((name) => (
          <CategoryItemIcon key={name} categoryName={name} CategoryImage={samplePicture()} />
        ))}
      </View>
      <Box width="100%" height={220}>
        <ListComponent
          label="YOU HAVE NOT SHARED ANY VIDEOS"
          placeText="Upload your first video now"
          ButtonText="Upload"
        />
      </Box>
    </Section>
  </Provider>
);
