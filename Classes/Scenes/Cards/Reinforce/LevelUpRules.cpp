/*
 * Works out what raising a player's level uses up: the price for each source, the number of books,
 * or the players to give away. The pickers go on until the need is reached or passed, so what they
 * choose may give more than was asked.
 */
#include "Scenes/Cards/Reinforce/LevelUpRules.h"

#include <algorithm>

#include "Scenes/Cards/Reinforce/PlayerUse.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

namespace levelUp {
namespace {

bool isSpare(const PlayerInstanceVo& player) {
  return player.getRecruit() != 1 && player.getHonourStaus() == 0 && player.getStar() < 4 &&
         player.getOutStatus() == 0 && !isBusy(player) && isEdible(player);
}

long long booksToCover(long long need, int experience) { return (need + experience - 1) / experience; }

}  // namespace

int priceOfSource(int star) {
  constexpr int kPrices[] = {0, 150, 350, 500, 800, 1500, 2000, 3000, 10000};
  return star >= 0 && star < std::ssize(kPrices) ? kPrices[star] : 0;
}

// Take a need of 1250, small books of 100 and large ones of 500, with enough large ones: two large
// leave 250, which rounds up to three small. If only two small ones are owned, a third large book
// replaces them all.
std::pair<int, int> booksFor(long long need, const Books& small, const Books& large) {
  if (need <= 0 || small.experience <= 0 || large.experience <= 0) return {};
  const long long largeOnes = std::min<long long>(need / large.experience, large.owned);
  const long long smallOnes = booksToCover(need - largeOnes * large.experience, small.experience);
  if (smallOnes > small.owned && largeOnes < large.owned) return {0, static_cast<int>(largeOnes + 1)};
  return {static_cast<int>(std::min<long long>(smallOnes, small.owned)), static_cast<int>(largeOnes)};
}

Materials materialsFor(long long targetId, long long need) {
  std::vector<const PlayerInstanceVo*> spare;
  for (auto [id, player] : user().playerDic)
    if (player.getId() != targetId && isSpare(player)) spare.push_back(&player);
  // A high score stands for a player of little value, so greater puts those first.
  std::ranges::stable_sort(spare, std::greater(), [](const PlayerInstanceVo* player) {
    return PlayerUtil::getPrividedExpScore(player->getSex(), player->getLevel(), player->getStar());
  });

  Materials taken;
  for (const PlayerInstanceVo* player : spare) {
    taken.ids.push_back(player->getId());
    // isSpare admits only players below four stars, so the index stays within 0 to 2; those
    // without a star are not counted.
    if (player->getStar() >= 1) ++taken.byStar[static_cast<size_t>(player->getStar() - 1)];
    need -= PlayerUtil::getInstance()->getProvidedExp(*player);
    if (need <= 0) break;
  }
  return taken;
}

}  // namespace levelUp
