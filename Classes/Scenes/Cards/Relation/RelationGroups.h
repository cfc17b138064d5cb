#pragma once
#include <vector>

#include "Data/Players/SelfPlayerRelationAddData.h"
#include "Model/Cards/Relation/RelationModel.h"

// The rules of relation groups, and their place in team state. A player is in one group at most at each stage.
namespace relation {

using Members = RelationModel::Members;
using Membership = SelfPlayerRelationVo;
using Group = SelfRelationListVo;
using Cards = std::vector<long long>;  // instance ids

constexpr int kStages[] = {1, 2};
constexpr int kCombineItems[] = {744, 745, 746};

struct Terms {
  std::array<int, 3> combineCost;  // of kCombineItems
  int dissolveCost;
  int cap1, cap2;  // of the two bonuses, in tenths of a percent
};
const Terms* termsFor(int size);  // none: no group has so many players

Membership* membershipOf(int playerId, int stage);  // none unless he is in a group at that stage
Group* groupOf(int playerId, int stage);
Members membersOf(const Group& group);
int groupSize(int playerId, int stage);

Members playerIdsOf(const Cards& cards);  // without those that the club no longer has
bool isSpecial(const Members& ids, const SelfPlayerRelationAddData::Groups& specials);
bool isSameClub(const Cards& cards);
// One of them has kept a bonus from an earlier group that is above what this one allows.
bool wouldLoseBonus(const Cards& cards);

void found(const std::string& name, const Dictionary<Membership>& memberships);
void dissolve(int relationId);  // the members keep their bonuses for their next group

enum class Change { None, Up, Down, Max };
// How a wash would change the first and the second bonus.
std::array<Change, 2> changes(const Membership& stored, const Membership& proposed, int groupSize);

}  // namespace relation
