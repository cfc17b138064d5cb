#pragma once
#include <vector>

#include "Data/Players/SelfPlayerRelationAddData.h"
#include "Model/Cards/Relation/RelationModel.h"

// The rules of relation groups, and access to the groups in team state. A player is in one group at most at each stage.
namespace relation {

using Members = RelationModel::Members;
using Membership = SelfPlayerRelationVo;
using Group = SelfRelationListVo;
using Cards = std::vector<long long>;  // ids of the club's cards

constexpr int kStages[] = {1, 2};
constexpr int kCombineItems[] = {744, 745, 746};

struct Terms {
  std::array<int, 3> combineCost;  // number of each of kCombineItems
  int dissolveCost;
  int cap1, cap2;  // highest values of the two bonuses, in tenths of a percent
};
const Terms* termsFor(int size);  // null: no group has this size

Membership* membershipOf(int playerId, int stage);  // null: he is in no group at that stage
Group* groupOf(int playerId, int stage);
Members membersOf(const Group& group);
int groupSize(int playerId, int stage);

Members playerIdsOf(const Cards& cards);  // skips cards that the club no longer has
bool isSpecial(const Members& ids, const SelfPlayerRelationAddData::Groups& specials);
bool isSameClub(const Cards& cards);
// Returns whether a player has kept a bonus from an earlier group that exceeds the limit of this one.
bool wouldLoseBonus(const Cards& cards);

void found(const std::string& name, const Dictionary<Membership>& memberships);
void dissolve(int relationId);  // the members keep their bonuses for their next group

enum class Change { None, Up, Down, Max };
// Returns how a wash would change the first and the second bonus.
std::array<Change, 2> changes(const Membership& stored, const Membership& proposed, int groupSize);

}  // namespace relation
