/*
 * Draws the upper part of a person's page: a card with a follow button, and two counts that open
 * the matching lists. Until the person is known, a loader or a failure with a retry stands in its
 * place. It keeps no state; the page decides what is known and what has failed.
 */
import { StyleSheet } from 'react-native';

import type { ProfileRecord } from '@/model/records/profiles';
import { Utils } from '@/services/utils';
import { CustomLoader } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { Failure, UserCard } from '@/ui/cards';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { FollowListBtn } from '../follow';
import { cardOf } from '../profileFacts';

export type FollowKind = 'follower' | 'following';

interface PersonHeadProps {
  /**
   * Handed over apart from `person`, because the page settles which spelling of the id is used for
   * following.
   */
  userId: string;
  /** Nobody until the person is known. */
  person: ProfileRecord | undefined;
  /**
   * Has an effect just while `person` is undefined; a person already known stays visible when a
   * later load fails.
   */
  hasFailed: boolean;
  onRetry: () => void;
  onCount: (kind: FollowKind) => void;
}

/** Who the person is, with the ways to follow him and to his followers. */
export function PersonHead({ userId, person, hasFailed, onRetry, onCount }: PersonHeadProps) {
  if (!person) {
    return (
      <WView style={styles.unknown}>
        {hasFailed ? <Failure what="The profile" onRetry={onRetry} /> : <CustomLoader />}
      </WView>
    );
  }
  // `as const` keeps each `kind` a literal type, so it can be passed to `onCount` as a FollowKind
  // instead of a plain string.
  const counts = [
    { kind: 'follower', count: person.followers_count, label: Strings.Follower },
    { kind: 'following', count: person.followings_count, label: Strings.Followings },
  ] as const;
  return (
    <>
      <UserCard
        {...cardOf(person)}
        isMyProfile={false}
        FollowListBtn={FollowListBtn}
        otherUserId={userId}
      />
      <WRow style={styles.counts}>
        {counts.map(({ kind, count, label }) => (
          <WTouchable key={kind} flex dial={5} onPress={() => onCount(kind)} style={styles.count}>
            <WText type="title">{count}</WText>
            <WText type="note">{label}</WText>
          </WTouchable>
        ))}
      </WRow>
    </>
  );
}

/**
 * The fixed height of `unknown` keeps the tabs below in the same place when the loader gives way
 * to the failure.
 */
const styles = StyleSheet.create({
  unknown: { height: Utils.scaleSize(180) },
  counts: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.light_color },
  count: { minHeight: Utils.scaleSize(56) },
});
