/*
 * Computes what a training should yield and whether its players are fit for it. Attributes are
 * summed over the players, averaged over those that the item trains, turned into a base gain, and
 * varied by random percentages into the ends of a range. The functions keep no state and look
 * players up by id at each call, so a changed stamina counts at once.
 */
#include "Scenes/Grounds/PreTrain/PreTrainRules.h"

#include <algorithm>
#include <cmath>

#include "Data/Growth/PlayerSublimeData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Team/UserData.h"

namespace pretrain {
namespace {

using Player = PlayerInstanceVo;
// Each row belongs to the kind at the same position in power::kKinds, and indexesOf() relies on
// that order, too.
constexpr struct {
  int Player::*base, Player::*added, Player::*sublimation;
} kValues[std::size(power::kKinds)] = {{&Player::mSheMen, &Player::mAddShemen, &Player::mRAtkLevel},
                                       {&Player::mDaiQiu, &Player::mAddGuoren, &Player::mRAtkLevel},
                                       {&Player::mChuanQiu, &Player::mAddChuanqiu, &Player::mRAtkLevel},
                                       {&Player::mJieWei, &Player::mAddJiewei, &Player::mRDefLevel},
                                       {&Player::mDingRen, &Player::mAddDingren, &Player::mRDefLevel},
                                       {&Player::mQiangDuan, &Player::mAddQiangduan, &Player::mRDefLevel},
                                       {&Player::mPuJiu, &Player::mAddPujiu, &Player::mRGkLevel},
                                       {&Player::m1VS1, &Player::mAdd1VS1, &Player::mRGkLevel}};

std::vector<const Player*> owned(const Ids& ids) {
  std::vector<const Player*> players;
  for (const long long id : ids)
    if (const Player* player = user().playerDic.at(id)) players.push_back(player);
  return players;
}

}  // namespace

int indexOf(int type) {
  const auto found = std::ranges::find(power::kKinds, type);
  return found == std::end(power::kKinds) ? -1 : static_cast<int>(found - power::kKinds);
}

std::vector<int> indexesOf(int attType) {
  if (attType == 1) return {0, 1, 2};
  if (attType == 2) return {3, 4, 5};
  if (attType == 3) return {6, 7};
  if (const int index = indexOf(attType); index >= 0) return {index};
  return {};
}

Sums sumsOf(const Ids& players) {
  Sums sums{};
  for (const Player* player : owned(players)) {
    for (size_t i = 0; i < sums.size(); ++i) {
      const auto [base, added, level] = kValues[i];
      PlayerSublimeVo sublimation;
      PlayerSublimeData::getInstance()->getPlayerSublimeData(player->*level, sublimation);
      // With base 100, added 20, a sublimation value of 10 and a rate of 50, a player adds 130 *
      // 1.05 = 136.5.
      sums[i] +=
          (player->*base + player->*added + sublimation.getAdd_Value()) * (1 + sublimation.getAdd_Value_Pre() / 1000.0);
    }
  }
  return sums;
}

double averageOf(const Sums& sums, int attType) {
  const std::vector<int> indexes = indexesOf(attType);
  double sum = 0;
  for (const int index : indexes) sum += sums[index];
  // Divides by the number of attributes, not of players: sums of 300, 330 and 360 give 330.
  return indexes.empty() ? 0 : sum / static_cast<double>(indexes.size());
}

double baseGain(double average, int players, int itemRate, const PreTrainStartVo& terms) {
  if (average <= terms.getMinAttValue()) return 0;
  const double power = std::pow(average - terms.getMinValue(), terms.getCurvature() / 10.0);
  const double plain = power * terms.getRate() / 100000 + terms.getBaoDi() / 100.0;
  const double gain = plain * numberIn(terms.countDic.at(players)) / 100 * itemRate / 10;
  // std::pow gives NaN for a negative base with a fractional exponent, which ends as 0 here. Other
  // gains are rounded to three decimals: 0.0123 becomes 0.012.
  return std::isfinite(gain) && gain > 0 ? std::floor(gain * 1000 + 0.5) / 1000 : 0;
}

double rangeEnd(double gain, int low, int high, int chance) {
  const long long span = std::max(0LL, static_cast<long long>(high) - low);
  const float share = static_cast<float>(chance) * 0x1p-31f;
  // The remainder keeps the steps within 0 to span, even when share rounds up to 1. For low -10,
  // high 10 and chance 2^30: 0.5 * 20 * 100 = 1000, 1000 % 21 = 13, so the gain is multiplied by
  // 1.03.
  const auto steps = static_cast<long long>(share * static_cast<float>(span) * 100);
  return gain * (1 + static_cast<double>(low + steps % (span + 1)) / 100);
}

Stamina staminaOf(const Ids& players) {
  // With no players, this stays 100 and the answer is Fit.
  int least = 100;
  for (const Player* player : owned(players)) least = std::min(least, player->getTili());
  return least <= 20 ? Stamina::Exhausted : least <= 40 ? Stamina::Tired : Stamina::Fit;
}

int drinksNeeded(const Ids& players) {
  constexpr int kPerDrink = 5;
  int drinks = 0;
  // Rounds up for each player separately: stamina 88 lacks 12 and takes 3 drinks.
  for (const Player* player : owned(players))
    drinks += (std::max(0, 100 - player->getTili()) + kPerDrink - 1) / kPerDrink;
  return drinks;
}

const char* staminaBar(int stamina) {
  return stamina > 80 ? "tx_tl_green.png" : stamina >= 40 ? "tx_tl_yellow.png" : "tx_tl_red.png";
}

// Items that train two attributes are the keeper's. Their trainings never count as gone well.
bool wentWell(const IntDictionary& granted, float baseGain) {
  int hits = 0;
  // Granted gains are in tenths of a percent, so a baseGain of 0.012 is compared as 12: gains of
  // 11, 13 and 14 make two hits.
  for (auto [type, gain] : granted) hits += static_cast<float>(gain.value) >= baseGain * 1000;
  return (granted.count() == 1 && hits == 1) || (granted.count() == 3 && hits >= 2);
}

int percentOf(int reached, int needed) {
  if (needed <= 0) return 0;
  return static_cast<int>(std::clamp(static_cast<float>(reached) / static_cast<float>(needed) * 100, 0.0f, 100.0f));
}

}  // namespace pretrain
