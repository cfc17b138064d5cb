/*
 * Rules shared by the palace's screens for goals, bonuses, lent cards and cards in slots. They
 * work largely on the user's data in memory: setLit and moveHomeBonus change the bonuses, and
 * rebind changes the marks of cards in use. sortedLoans also writes to the loans while it sorts
 * them. lentCard relies on the honour flag set there, so a loan should pass through sortedLoans
 * before its card is looked up.
 */
#include "Scenes/Collections/Palace/PalaceRules.h"

#include <algorithm>
#include <map>

#include "Data/Records/TeamRecords.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace palace {
namespace {

// Maps a player's id to the star that is required. If an id occurs twice, the last star wins.
std::map<int, int> starsByPlayer(std::string_view requirements) {
  std::map<int, int> stars;
  for (const std::vector<int>& one : Util::numbers(requirements, "$@#", "-", 2)) stars[one[0]] = one[1];
  return stars;
}

}  // namespace

int activationNum(std::string_view condition, const Dictionary<PlayerInstanceVo>& placed) {
  int best = 0;
  for (const std::string& alternative : Util::split(condition, "$")) {
    const std::map<int, int> stars = starsByPlayer(alternative);
    // Each alternative is counted by itself and the counts aren't added up. If one needs player 11
    // with star 3 and player 12 with star 4, and both are placed with star 3, it counts 1; if
    // another counts 2, the result is 2.
    int count = 0;
    for (auto [slot, player] : placed) {
      const auto needed = stars.find(player.getPlayerId());
      count += needed != stars.end() && player.getStar() >= needed->second;
    }
    best = std::max(best, count);
  }
  return best;
}

bool setLit(const GuideGloryGoalVo& goal, bool lit, int homeTeam) {
  const long long key = pairKey(goal.getId(), goal.getGoalLevel());
  // Read before the dictionary changes, since the result tells whether this call made a
  // difference.
  const bool wasLit = user().gloryAddDic.has(key);
  if (!lit) return user().gloryAddDic.remove(key), wasLit;
  GuideGloryAddVo& bonus = user().gloryAddDic.need(key);
  // The values are also written for a level that was already active, so its bonus is brought up to
  // date although the result is false.
  bonus.setId(goal.getId());
  bonus.setGoalLevel(goal.getGoalLevel());
  bonus.setAddition(goal.getAddition());
  bonus.setMainAddition(goal.getMainAddition());
  bonus.setPos(goal.getPos());
  bonus.setMainPos(goal.getMainPos());
  bonus.setIsHomeTeam(homeTeam);
  return !wasLit;
}

void moveHomeBonus(int goalId) {
  // Sets the flag in every bonus, so the former home team's levels lose it in the same pass.
  for (auto [key, bonus] : user().gloryAddDic) bonus.setIsHomeTeam(bonus.getId() == goalId);
  clubChanged();
}

std::set<int> askedForPlayers() {
  TextDictionary<GuideGloryGoalVo> goals;
  CommonHallHonorLevel::getInstance()->getAllHonorLevelData(goals);
  std::set<int> players;
  for (auto [key, goal] : goals) {
    if (goal.getOpenStatus() == 0) continue;
    // Takes the whole condition with all its alternatives. Their stars may overwrite each other in
    // the map, so only the ids are used.
    for (const auto& [player, star] : starsByPlayer(goal.getCondition())) players.insert(player);
  }
  return players;
}

void rebind(const CardIds& before, const CardIds& now) {
  // kTwice: the card is both lent and in a slot, so it stays bound until the server sends all marks again.
  constexpr int kInPalace = 16, kTwice = 1 << 16;
  auto& committed = ClanUserData::getInstance()->corpsTypeDic;
  const auto holds = [](const CardIds& ids, const std::string& id) { return std::ranges::find(ids, id) != ids.end(); };
  for (const std::string& id : before) {
    const int mark = numberIn(committed.at(id));
    // A card that stays in use keeps its mark, and one bound twice is still needed by its other
    // use.
    if (holds(now, id) || mark & kTwice) continue;
    // Other uses of the card are kept: mark 20 leaves 4, which is stored again, while mark 16
    // leaves 0 and the entry disappears.
    const int elsewhere = mark & ~kInPalace;
    committed.remove(id);
    if (elsewhere) committed.set(id, make<Box<int>>(elsewhere));
  }
  // A card without a mark gets 16. If a newly added card already has the 16, its other use in the
  // palace set it, so the second bit is added: 16 becomes 65552.
  for (const std::string& id : now) {
    if (Box<int>* mark = committed.at(id); !mark)
      committed.set(id, make<Box<int>>(kInPalace));
    else if (!holds(before, id) && mark->value & kInPalace)
      mark->value |= kTwice;
  }
  user().setHpSyncFlag(1);  // loads the honour players again, since the server reports which of them are free
}

void rateByTable(PlayerInstanceVo& player) {
  // Uses the rating from the table if it is above 0, and otherwise calculates the player's power.
  player.setZonghe(player.getCommentBase() > 0 ? player.getCommentBase() : user().getNackedPlayerZhanli(player));
}

Loans sortedLoans(const TextDictionary<GuideGloryRentVo>& loans) {
  Loans sorted;
  for (auto [key, loan] : loans) {
    const long long id = toLong(key);
    const PlayerInstanceVo* owned = user().playerDic.at(id);
    // An id may be found among both the squad and the honour cards. The squad card counts only if
    // it is the loan's player; otherwise an honour card with this id is taken. This must be set
    // before lentCard, which reads it.
    loan.setHonStatus((!owned || owned->getPlayerId() != loan.getPlayerId()) && user().honourCardDic.has(id));
    const PlayerInstanceVo* card = lentCard(loan);
    // Being in use outweighs the honour card's 1. With rent status 1 an honour card scores 10001
    // and another card 10000; with status 0 they score 1 and 0.
    loan.setScore(loan.getRentStatus() * 10000 + (card && card->getHonourStaus() == 1));
    sorted.emplace_back(&loan);
  }
  // Loans with equal scores keep the dictionary's order, so rows don't jump about when the list is
  // filled again.
  std::ranges::stable_sort(sorted, [](const auto& a, const auto& b) { return a->getScore() > b->getScore(); });
  return sorted;
}

const PlayerInstanceVo* lentCard(const GuideGloryRentVo& loan) {
  return (loan.getHonStatus() ? user().honourCardDic : user().playerDic).at(toLong(loan.getRendPlayId()));
}

}  // namespace palace
