/*
 * Keeps the rules on group size, cost and bonus limits, and reads and changes the groups and
 * memberships in team state. A membership is stored by player and stage and points to its group by
 * relation id; an id of 0 marks a record that outlived its group. Lookups go from player to
 * membership to group and give null, or a size of 0, if a link is missing. found writes both sides
 * of this link, and dissolve unties the members before it removes the group.
 */
#include "Scenes/Cards/Relation/RelationGroups.h"

#include <algorithm>
#include <climits>

#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Team/UserData.h"

namespace relation {
namespace {

constexpr int kSmallestGroup = 2;
// Indexed by size minus kSmallestGroup. Size 4 takes the third row: 3, 1 and 0 items to combine,
// 13 to dissolve, and limits of 250 and 100, which are 25% and 10%.
constexpr Terms kTerms[] = {{{2, 0, 0}, 2, 200, 0},
                            {{2, 1, 0}, 12, 200, 100},
                            {{3, 1, 0}, 13, 250, 100},
                            {{3, 1, 1}, 83, 300, 150},
                            {{3, 2, 1}, 93, 350, 200}};
constexpr int Group::*kGroupPlaces[] = {&Group::mPlayerId1, &Group::mPlayerId2, &Group::mPlayerId3,
                                        &Group::mPlayerId4, &Group::mPlayerId5, &Group::mPlayerId6};

Membership* recordOf(int playerId, int stage) { return user().playerRelationDic.at(pairKey(playerId, stage)); }

Change changeOf(int stored, int proposed, int cap) {
  // Equality comes first, so a bonus that stays at its limit is None, not Max. With a limit of
  // 250, going from 200 to 250 is Max, to 230 is Up and to 180 is Down.
  if (proposed == stored) return Change::None;
  return proposed < stored ? Change::Down : proposed >= cap ? Change::Max : Change::Up;
}

}  // namespace

const Terms* termsFor(int size) {
  return size >= kSmallestGroup && size < kSmallestGroup + std::ssize(kTerms) ? &kTerms[size - kSmallestGroup]
                                                                              : nullptr;
}

Membership* membershipOf(int playerId, int stage) {
  Membership* record = recordOf(playerId, stage);
  // Filters out records with relation id 0, which hold only kept bonuses. Code that needs those
  // calls recordOf.
  return record && record->getRelationId() > 0 ? record : nullptr;
}

Group* groupOf(int playerId, int stage) {
  const Membership* membership = membershipOf(playerId, stage);
  return membership ? user().relationDic.at(membership->getRelationId()) : nullptr;
}

Members membersOf(const Group& group) {
  Members ids;
  std::ranges::transform(kGroupPlaces, ids.begin(), [&](auto place) { return group.*place; });
  return ids;
}

int groupSize(int playerId, int stage) {
  const Group* group = groupOf(playerId, stage);
  // Places without a player hold no positive id, so counting the positive ones gives the size.
  return group ? static_cast<int>(std::ranges::count_if(membersOf(*group), [](int id) { return id > 0; })) : 0;
}

Members playerIdsOf(const Cards& cards) {
  Members ids{};
  size_t place = 0;
  // Ids are packed from the front: a skipped card leaves no gap, and the unused places stay 0.
  for (const long long card : cards)
    if (const auto* player = user().playerDic.at(card); player && place < ids.size())
      ids[place++] = player->getPlayerId();
  return ids;
}

bool isSpecial(const Members& ids, const SelfPlayerRelationAddData::Groups& specials) {
  for (auto [id, special] : specials) {
    const Members named{special.getPlayerId1(), special.getPlayerId2(), special.getPlayerId3(),
                        special.getPlayerId4(), special.getPlayerId5(), special.getPlayerId6()};
    // All six places are compared in any order, zeros included. Players 5 and 7 match a special
    // group of 7 and 5, but not one that also names a third player.
    if (special.getNum() > 0 && std::ranges::is_permutation(named, ids)) return true;
  }
  return false;
}

bool isSameClub(const Cards& cards) {
  int club = 0;
  for (const long long card : cards) {
    const auto* player = user().playerDic.at(card);
    // A club of 0 means none has been seen yet, so the first player sets it. One unknown card
    // makes the answer false.
    if (!player || (club != 0 && player->getClub() != club)) return false;
    club = player->getClub();
  }
  return !cards.empty();
}

bool wouldLoseBonus(const Cards& cards) {
  const Terms* terms = termsFor(static_cast<int>(cards.size()));
  if (!terms) return false;
  // Only records without a group count. A kept first bonus of 280 is lost in a pair, whose limit
  // is 200, but fits a group of five with its limit of 300.
  for (const int playerId : playerIdsOf(cards))
    for (const int stage : kStages)
      if (const Membership* kept = recordOf(playerId, stage);
          kept && kept->getRelationId() == 0 &&
          (kept->getAddValue1() > terms->cap1 || kept->getAddValue2() > terms->cap2))
        return true;
  return false;
}

void found(const std::string& name, const Dictionary<Membership>& memberships) {
  const auto group = make<Group>();
  group->setName(name);
  group->setUid(user().getUid());
  size_t place = 0;
  // The group's id is taken from its memberships, and without a positive one no group is stored.
  // Players beyond the sixth would get a record but no place in the group.
  for (auto [playerId, membership] : memberships) {
    user().playerRelationDic.set(pairKey(membership.getPlayerId(), membership.getType()), Ref(&membership));
    group->setRelationId(membership.getRelationId());
    if (place < std::size(kGroupPlaces)) (*group).*kGroupPlaces[place++] = membership.getPlayerId();
  }
  if (group->getRelationId() > 0) user().relationDic.set(group->getRelationId(), group);
}

void dissolve(int relationId) {
  const Group* group = user().relationDic.at(relationId);
  if (!group) return;
  // Both stages are searched, but a record changes only if it has this relation id, so a member's
  // group at the other stage survives. The group goes last because its places name the members.
  for (const int playerId : membersOf(*group))
    for (const int stage : kStages)
      if (Membership* member = recordOf(playerId, stage); member && member->getRelationId() == relationId)
        member->setRelationId(0);
  user().relationDic.remove(relationId);
}

std::array<Change, 2> changes(const Membership& stored, const Membership& proposed, int groupSize) {
  const Terms* terms = termsFor(groupSize);
  // Without terms the limit is INT_MAX, so an ordinary rise is reported as Up rather than Max.
  const Change first = changeOf(stored.getAddValue1(), proposed.getAddValue1(), terms ? terms->cap1 : INT_MAX);
  const bool had = stored.getAddType2() > 0, has = proposed.getAddType2() > 0;
  if (had && has)
    return {first, changeOf(stored.getAddValue2(), proposed.getAddValue2(), terms ? terms->cap2 : INT_MAX)};
  // A second bonus that appears counts as Up and one that disappears as Down, whatever its value.
  return {first, has ? Change::Up : had ? Change::Down : Change::None};
}

}  // namespace relation
