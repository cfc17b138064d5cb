#include "Data/Lineup/ClubAdd.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/ClubIcons.h"
#include "Util/Team/UserData.h"

// The lineup, and the bonus for the club from which most starters come.

namespace {

struct Group {
  int club = 0;
  std::vector<int> players;  // template ids, each once
  int honours = 0;
};

// Special players of the eleven join the largest of three groups: the own club's, then the two general ones.
int clubOfSpecials(const int (&counts)[3], const int (&clubs)[3]) {
  int best = -1;
  for (int group = 0; group < 3; ++group)
    if (counts[group] > 0 && (best < 0 || counts[group] > counts[best])) best = group;
  return best < 0 ? 0 : clubs[best];
}

void placeSpecials(const Dictionary<PlayerInstanceVo>& players, int ownClub) {
  const int clubs[] = {ownClub, 20888, 21000};
  int counts[3] = {};
  std::vector<PlayerInstanceVo*> starters;
  for (auto [id, player] : players) {
    if (PlayerUtil::getIsVipPlayer(player.getPlayerId(), player.getBindPlayer())) {
      if (isStarter(player))
        starters.push_back(&player);
      else
        player.setClubAdd(ownClub);
    } else if (isStarter(player)) {
      const auto* club = std::ranges::find(clubs, player.getClubAdd());
      if (club != std::end(clubs)) ++counts[club - clubs];
    }
  }
  const int club = clubOfSpecials(counts, clubs);
  for (PlayerInstanceVo* player : starters)
    if (club > 0) player->setClubAdd(club);
}

// The first groups stand in this order whether or not anyone is in them; it decides ties.
std::vector<Group> firstGroups() {
  std::vector<Group> groups;
  for (const int club : kClubIcons) groups.push_back({club, {}, 0});
  groups.push_back({21000, {}, 0});
  groups.push_back({20888, {}, 0});
  return groups;
}

Group& groupOf(std::vector<Group>& groups, int club) {
  const auto found = std::ranges::find(groups, club, &Group::club);
  return found != groups.end() ? *found : groups.emplace_back(Group{club, {}, 0});
}

const Group& largest(const std::vector<Group>& groups, int ownClub) {
  const Group* best = nullptr;
  size_t most = 0;
  bool settled = false;
  for (const Group& group : groups) {
    const size_t count = group.players.size();
    if (count > most) {
      best = &group;
      most = count;
      settled = settled || group.club == ownClub;
    } else if (count == most && !settled) {
      best = &group;
      settled = true;
    }
  }
  return *best;
}

bool applies(const ClubAddVo& row, const Group& group) {
  const int named[] = {row.getPlayerId1(), row.getPlayerId2(), row.getPlayerId3(), row.getPlayerId4()};
  int names = 0;
  for (const int id : named) names += id / 10'000'000;
  const int count = static_cast<int>(group.players.size());
  if (names <= 2) return row.getMinNum() <= count && count <= row.getMaxNum();
  const auto present =
      std::ranges::count_if(named, [&](int id) { return std::ranges::find(group.players, id) != group.players.end(); });
  return count > 2 && present + group.honours > 2;
}

}  // namespace

void UserData::updatePlayerBattleDic() {
  if (!getPlayerBattleSyncFlag()) return;
  const int ownClub = teamInfo.getIcon();
  placeSpecials(playerDic, ownClub);

  std::vector<Group> groups = firstGroups();
  playerBattleDic.clear();
  bool wound = false;
  for (auto [id, player] : playerDic) {
    if (player.getPosition() > 0) playerBattleDic.set(player.getPosition(), Ref(&player));
    if (!isStarter(player)) continue;
    Group& group = groupOf(groups, player.getClubAdd());
    if (std::ranges::find(group.players, player.getPlayerId()) == group.players.end())
      group.players.push_back(player.getPlayerId());
    group.honours += player.getHonourStaus() == 1;
    wound = wound || player.getWound() > 0;
  }
  setTeamWound(wound);

  const Group& best = largest(groups, ownClub);
  Dictionary<ClubAddVo> rows;
  ClubAdd::getInstance()->getClubAddDic(best.club, rows);
  int value = 0;
  std::string name;
  for (auto [id, row] : rows) {
    if (!applies(row, best)) continue;
    value += row.getAddValue();
    name = row.getClubname();
  }
  const bool any = value > 0;
  setMaxNumClub(any ? static_cast<int>(best.players.size()) : 0);
  setMaxNumClubId(any ? best.club : 0);
  setClubAddValue(any ? value : 0);
  setClubAddName(any ? name : "");
  setPlayerBattleSyncFlag(0);
}
