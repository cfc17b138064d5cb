/*
 * Adds up, by item id, what a group of players or pieces of equipment would give back. For
 * players, one map passes through the add helpers and each puts in its share, so an item can
 * collect amounts from several sources. Level prices and skill costs are summed over all players
 * and cut to their share once at the end, while the helpers round down for each player. An item
 * can appear with a count of 0, because looking it up in the map creates it.
 */
#include "Model/Cards/Decompose/Refunds.h"

#include "Data/Growth/CommonBreachInfo.h"
#include "Data/Growth/CommonSuperTrain.h"
#include "Data/Growth/PlayerLevelExp.h"
#include "Data/Growth/PlayerSublimeData.h"
#include "Data/Items/EquipmentLevel.h"
#include "Data/Names/Items.h"
#include "Data/Players/PlayerSkillProp.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Model/Cards/Develop/AwakenCost.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Power/Power.h"

namespace refund {

namespace {

using Player = PlayerInstanceVo;

// Returns the gems that a player gives back, or the stones of a piece of equipment.
int stonesOf(int star) {
  constexpr int kByStar[] = {0, 0, 0, 0, 5, 15, 50, 150, 300, 500, 800};
  // Stars outside the table, negative ones included, give 0. Star 4 gives 5 and star 10 gives 800.
  return star >= 0 && star < std::ssize(kByStar) ? kByStar[star] : 0;
}

int gemsOf(const Player& player) {
  constexpr int kFineFiveStar = 82, kFineGems = 18;
  const int star = player.getStar();
  // A five-star player with a base rating of 82 or more gives 18 instead of 15. An eight-star
  // player counts as seven stars here and gives 150, because addAwakening refunds the eighth star
  // separately.
  if (star == 5 && player.getCommentBase() >= kFineFiveStar) return kFineGems;
  return star > AwakenCost::kStarAfter ? 0 : stonesOf(std::min(star, AwakenCost::kStarBefore));
}

// The product comes before the division to lose less: 15 gives 45 / 10 = 4, while 15 / 10 * 3
// would give 3.
long long threeTenths(long long spent) { return spent * 3 / 10; }

void addTraining(const Player& player, Items& items) {
  for (const int addition : power::additionsOf(player)) items[item::kPotential] += addition;
  // The type runs 1, 2, 3 in step with the listed levels, so their order matters. At level 0 there
  // is no lookup and both costs stay 0.
  for (int type = 0; const int level : {player.getDAtkLevel(), player.getDDefLevel(), player.getDGkLevel()}) {
    int first = 0, second = 0;
    ++type;
    if (level > 0) CommonSuperTrain::getInstance()->getTotleCosat(type, level, first, second);
    items[item::kPotential] += first / 2;
    items[item::kSuperDevelop] += second / 2;
  }
}

void addSublimation(const Player& player, Items& items) {
  long long spent = 0;
  for (const int level : {player.getRAtkLevel(), player.getRDefLevel(), player.getRGkLevel()})
    spent += PlayerSublimeData::getInstance()->getPlayerCostRiseGem(level);
  // The share is taken from the sum of the three levels: costs of 5, 5 and 5 give 4, not 1 + 1 +
  // 1.
  items[item::kRiseGem] += threeTenths(spent);
}

void addRemould(const Player& player, Items& items) {
  // One positive level is enough to go on. The counts are then added in full, not as a share.
  if (std::max({player.getReformLevel(), player.getReformLevel7(), player.getReformLevel8(), player.getReformLevel9(),
                player.getReformLevel10()}) <= 0)
    return;
  IntDictionary counts;
  PlayerUtil::getInstance()->getPlayerTotalRemouldProp(player, counts);
  for (auto [item, count] : counts) items[static_cast<int>(item)] += count.value;
}

Items breachItemsIn(const std::string& text) {
  Items items;
  // Other item ids are dropped, and repeated ones are summed: "1128-3#1128-2#5-9" gives 5 of item
  // 1128 and nothing else.
  for (const auto& entry : Util::numbers(text, "#", "-", 2))
    if (entry[0] >= kFirstBreachItem && entry[0] <= kLastBreachItem) items[entry[0]] += entry[1];
  return items;
}

// Adds half of what the player's breakthrough stages have cost, and a fixed refund by the player's class.
void addBreach(const Player& player, Items& items) {
  CommonBreachInfo& table = *CommonBreachInfo::getInstance();
  for (const auto& [item, spent] :
       breachItemsIn(table.getAllBreachPropByLevel(player.getBreachLevel(), player.getPlayerId())))
    items[item] += spent / 2;
  // This part is looked up by the base rating alone, whatever the breakthrough level is.
  for (const auto& [item, count] : breachItemsIn(table.getBreachDecomposeStr(player.getCommentBase())))
    items[item] += count;
}

void addAwakening(Items& items) {
  const AwakenCost cost = AwakenCost::read();
  // The materials count by their position in the row: first the gems, then the awakening items. If
  // the row did not name two, both are 0 and only coins come back.
  items[item::kGem] += threeTenths(cost.materials[0].need);
  items[item::kAwakening] += threeTenths(cost.materials[1].need);
  items[item::kCoin] += threeTenths(cost.coins);
}

}  // namespace

Items ofPlayers(const std::vector<const Player*>& players) {
  Items items;
  long long price = 0, skill1 = 0, skill2 = 0;  // sums over all players, of which shares are refunded at the end
  for (const Player* player : players) {
    int first = 0, second = 0;
    PlayerSkillProp::getInstance()->getTotlePropNumByLevel(player->getSkillBreakLv(), first, second);
    skill1 += first;
    skill2 += second;
    price += PlayerLevelExp::getInstance()->getPriceByLevelAndStar(player->getLevel(), player->getStar());
    items[item::kGem] += gemsOf(*player);
    if (player->getGradation() > 0)
      items[item::kPromotion] += PlayerUtil::getInstance()->getPlayerSellGradeProp(player->getGradation());
    if (player->getStar() == AwakenCost::kStarAfter) addAwakening(items);
    addTraining(*player, items);
    addSublimation(*player, items);
    addRemould(*player, items);
    addBreach(*player, items);
  }
  // Coins are added rather than assigned, since addAwakening may already have put some under this
  // id.
  items[item::kCoin] += price * 7 / 10;
  items[item::kSkillNotes] = skill1 * 6 / 10;
  items[item::kSeniorSkillNotes] = skill2 * 6 / 10;
  return items;
}

Items ofEquipment(const std::vector<const EquipmentInstanceVo*>& pieces) {
  constexpr int kFirstBreakthrough = 8, kMostStars = 10;
  Items items;
  for (const EquipmentInstanceVo* piece : pieces) {
    const int star = piece->getStar();
    const double level = piece->getLevel();
    int spent = 0;
    // A nine-star piece sums the steps to stars 8 and 9. Below star 8 the loop does not run and
    // nothing was spent.
    for (int reached = kFirstBreakthrough; reached <= std::min(star, kMostStars); ++reached)
      spent += EquipmentLevel::getInstance()->getTupoPropNum(piece->getInitStar(), reached, item::kTupo);
    items[item::kEvolveStone] += stonesOf(star);
    // Each star below 8 takes 3% off the level part. Level 10 with star 8 gives 0.7 * (25000 +
    // 56), cut to 17539. The level is a double, so its cube cannot overflow an int.
    items[item::kCoin] +=
        static_cast<long long>(0.7 * (25 * level * level * level * (1 - 0.03 * (8.0 - star)) + 7.0 * star));
    items[item::kTupo] += static_cast<long long>(0.3f * static_cast<float>(spent));
  }
  return items;
}

}  // namespace refund
