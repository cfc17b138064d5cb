/*
 * Turns cards and pieces into sort scores and decides what may be sold. A score packs several
 * criteria into one number, each on its own power of ten, so that comparing two numbers compares
 * the criteria in order of weight. The sale checks build on each other: isSpare() is the
 * narrowest, and adds a limit on stars to the conditions for a sale.
 */
#include "Scenes/Cards/Card/CardRules.h"

#include <algorithm>

#include "Model/Equipment/Wardrobe/Wardrobe.h"
#include "Scenes/Cards/Reinforce/PlayerUse.h"
#include "Util/Players/PlayerScores.h"

namespace cardRules {
namespace {

constexpr long long e9 = 1'000'000'000, e11 = 100 * e9, e13 = 100 * e11, e14 = 10 * e13, e18 = e9 * e9;

// Players who are away get a smaller factor, so that they are listed after the others.
long long weightOf(const PlayerInstanceVo& player) { return player.getOutStatus() == 0 ? 1000 : 1; }

bool isFree(const PlayerInstanceVo& player) { return !isBusy(player) && isEdible(player); }

// A star count of 0 doesn't qualify.
bool hasFewStars(int star) { return star >= 1 && star <= kMostSpareStars; }

}  // namespace

long long squadScore(const PlayerInstanceVo& player) {
  const int place = player.getPosition() < 1 ? 0 : isStarter(player.getPosition()) ? 2 : 1;
  const long long common = place * e14 + (1 - player.getSex()) * e13 + player.getLevel() * e9 + player.getPlayerId();
  if (player.getOutStatus() != 0) return common + player.getStar() * 11 * e11;
  // After the factor 100, a star weighs 1e13 and a level 1e11, so one star outweighs up to 99
  // levels. A present starter with sex 0, level 50, 5 stars, id 1001 and no honour gets
  // 21,055,000,000,100,100.
  return common * 100 + player.getHonourStaus() * e14 + player.getStar() * e13;
}

long long saleScore(const PlayerInstanceVo& player) {
  return PlayerScores::getMinorPlayerScore(player.getSex(), player.getStar(), player.getPlayerId()) * weightOf(player);
}

long long wearerScore(const PlayerInstanceVo& player, bool wears) {
  const long long score = PlayerScores::getPlayerScore(player.getPosition(), player.getStar(), player.getSelfPosition(),
                                                       player.getPlayerId(), player.getCommentBase());
  // The bonus of 1e18 puts a wearer first as long as the weighted score stays below it, and still
  // fits in a long long.
  return wears * e18 + score * weightOf(player);
}

bool isForSale(const PlayerInstanceVo& player) { return player.getHonorId() == 0 && isFree(player); }

bool isForSale(const EquipmentInstanceVo& piece) {
  return piece.getPid() == 0 && piece.getLockStatus() == 0 && piece.getSoulEquipId() == 0;
}

bool isIdle(const EquipmentInstanceVo& piece) { return isForSale(piece) && !wardrobe::hasPiece(piece.getId()); }

bool isSpare(const PlayerInstanceVo& player) {
  return hasFewStars(player.getStar()) && player.getSex() == 0 && player.getOutStatus() == 0 &&
         player.getHonourStaus() == 0 && isFree(player);
}

bool isSpare(const EquipmentInstanceVo& piece) { return hasFewStars(piece.getStar()) && isIdle(piece); }

long long priceOf(const EquipmentInstanceVo& piece) {
  constexpr int kBeyondAnyLevel = 1000, kBeyondAnyStar = 100;
  // The clamps keep the cube in range, and level is a long long because 25 * 1000^3 is too large
  // for 32 bits.
  const long long level = std::clamp(piece.getLevel(), 0, kBeyondAnyLevel);
  const int star = std::clamp(piece.getStar(), 0, kBeyondAnyStar);
  // Each star below 8 takes 3% off the part that grows with the level. Level 10 with 8 stars costs
  // 56 + 25000 = 25056.
  return star * 7 + static_cast<long long>(static_cast<double>(25 * level * level * level) * (1 - (8 - star) * 0.03));
}

}  // namespace cardRules
