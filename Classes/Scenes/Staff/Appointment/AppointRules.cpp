/*
 * Works out who can be sent on a task and how likely they are to succeed. The chance is a sum of
 * shares for stars, level and position, added up over the players. Ids are looked up in the club's
 * own dictionary, whose out status decides who is still a candidate.
 */
#include "Scenes/Staff/Appointment/AppointRules.h"

#include <algorithm>

#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerScores.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"
#include "engine/ui/widget.h"

namespace appoint {
namespace {

constexpr int kFewestStars = 4, kMostStars = 8;

bool hasBonusStars(const PlayerInstanceVo& player) {
  return player.getStar() >= kFewestStars && player.getStar() <= kMostStars;
}

// The limits are inclusive: level 50 gets the first bonus, 51 the second, and 81 or more gets
// nothing.
int levelBonus(int level, const TaskaAditionVo& bonus) {
  if (level <= 50) return bonus.getLevel50();
  if (level <= 60) return bonus.getLevel60();
  if (level <= 70) return bonus.getLevel70();
  return level <= 80 ? bonus.getLevel80() : 0;
}

bool canBeSent(const PlayerInstanceVo& player) {
  return player.getRecruit() != 1 && player.getHonourStaus() == 0 && hasBonusStars(player) &&
         player.getPosition() == 0 && player.getOutStatus() == 0 && player.getWound() == 0;
}

}  // namespace

// Empty pieces are skipped, so an empty text gives no ids.
Ids playersOf(const std::string& joined) {
  Ids ids;
  for (const std::string& id : Util::split(joined, "#"))
    if (!id.empty()) ids.push_back(toLong(id));
  return ids;
}

// Ids the club doesn't have are skipped. A player marked away is no longer among the candidates.
void markAway(const Ids& players, bool away) {
  for (const long long id : players)
    if (PlayerInstanceVo* player = user().playerDic.at(id)) player->setOutStatus(away);
}

// The table starts at four stars, so six stars read entry 2; hasBonusStars() keeps the index
// inside it. Positions are bit masks, and one shared bit is enough for the higher position bonus.
int rateOf(const PlayerInstanceVo& player, const TaskaAditionVo& bonus) {
  const int byStars[] = {bonus.getStar4(), bonus.getStar5(), bonus.getStar6(), bonus.getStar7(), bonus.getStar8()};
  const bool favoured = player.getSelfPosition() & bonus.getPosition();
  return (hasBonusStars(player) ? byStars[player.getStar() - kFewestStars] : 0) + levelBonus(player.getLevel(), bonus) +
         (favoured ? bonus.getSpecifcPosition() : bonus.getOtherPosition());
}

// Shares of 45, 40 and 30 make 115, which is cut to 100. Unknown ids add nothing.
int rateOf(const Ids& players, const TaskaAditionVo& bonus) {
  int sum = 0;
  for (const long long id : players)
    if (const PlayerInstanceVo* player = user().playerDic.at(id)) sum += rateOf(*player, bonus);
  return std::min(sum, 100);
}

Ids candidates(int positions) {
  Ids ids;
  for (auto [id, player] : user().playerDic)
    if (canBeSent(player)) ids.push_back(id);
  // The highest score comes first, and equal scores keep the dictionary's order. The ids were just
  // taken from that dictionary, so the lookup can't fail.
  std::ranges::stable_sort(ids, std::greater(), [positions](long long id) {
    const PlayerInstanceVo& player = *user().playerDic.at(id);
    return PlayerScores::getOutSidePlayerScore(false, player.getSelfPosition(), positions, player.getStar(),
                                               player.getLevel(), player.getPlayerId());
  });
  return ids;
}

void showStars(Widget& panel, int stars) {
  constexpr int kStars = 6;
  for (int star = 1; star <= kStars; ++star) panel.get(formatted("star%d", star))->setVisible(stars >= star);
}

}  // namespace appoint
