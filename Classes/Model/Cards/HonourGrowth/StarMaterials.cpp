/*
 * Chooses the honour players that are used up for raising stars. pickFor fills a single need of
 * one receiver. BatchPlan adds up the needs of several main cards, searches cards for each sum,
 * and shares deals the finds out to the main cards. A plan stores ids found when it was built, so
 * it has to be built again after the user's cards change.
 */
#include "Model/Cards/HonourGrowth/StarMaterials.h"

#include <algorithm>

#include "Data/Names/Items.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"

namespace honourGrowth {
namespace {

// The strictest needs choose first. Otherwise a need for any card could take the copies that a
// need for the same player depends on.
constexpr std::array kScarcestFirst{kSamePlayer, kSameClub, kAnyCard};

bool holds(const Ids& ids, long long id) { return std::ranges::find(ids, id) != ids.end(); }

bool isFree(const Card& card) {
  const HonourPlayerVo* record = user().honourRecordDic.at(card.getId());
  // A card without a record counts as not being in the hall.
  return canGrow(card) && card.getBindStatus() == 0 && (!record || record->getHallStatus() == 0);
}

bool isUntouched(const Card& card) {
  // This is checked only for automatic choices. isMaterial does not ask for it, so a card that has
  // grown still counts as material there.
  return card.getFocusStatus() == 0 && card.getLevel() <= 1 && card.getGradation() <= 1;
}

// Cards with the lowest worth are used up first: cards of clubs outside "dearerClubs" before those of the listed clubs,
// field players before goalkeepers, then players with the fewest copies.
std::array<int, 3> worth(const Card& card, const std::array<int, 3>& dearerClubs, int copies) {
  constexpr int kKeeperLine = 8;
  int club = 0;
  for (size_t i = 0; i < dearerClubs.size(); ++i)
    if (card.getClubAdd() == dearerClubs[i]) club = static_cast<int>(i) + 1;
  // The numbers are compared from left to right, so the club outweighs the rest: {0, 1, 5} goes
  // before {1, 0, 1}. If a club is listed twice, its later and dearer place counts.
  return {club, card.getSelfPosition() == kKeeperLine, copies};
}

constexpr int kLegendsClub = 20888, kFreeAgentsClub = 21000;

Ids firstIds(const std::vector<const Card*>& cards, int count) {
  Ids ids;
  // Too few cards give a shorter list, which callers recognise by its size. A count of 0 gives
  // none.
  for (const Card* card : cards)
    if (std::ssize(ids) < count) ids.push_back(card->getId());
  return ids;
}

}  // namespace

std::vector<Need> needsOf(std::string_view condition) {
  std::vector<Need> needs;
  for (const std::string& entry : Util::split(condition, "#")) {
    const auto parts = Util::split(entry, "-");
    const auto part = [&](size_t i) { return std::atoi(parts[i].c_str()); };
    // An entry without three parts becomes an empty need instead of being skipped, so the needs
    // keep the positions of the entries.
    needs.push_back(parts.size() == 3 ? Need{part(0), part(1), part(2)} : Need{});
  }
  return needs;
}

bool canGrow(const Card& card) {
  return card.getRecruit() != 1 && card.getAcademyId() == 0 && card.getHonourStaus() != 0;
}

bool isMaterial(const Card& card, const Need& need, const Card& receiver) {
  // For cards, "what" is the star, and it has to match exactly; a higher star does not serve.
  if (!isFree(card) || card.getId() == receiver.getId() || card.getStar() != need.what) return false;
  if (need.kind == kSameClub) return card.getClubAdd() == receiver.getClubAdd();
  return need.kind != kSamePlayer || card.getPlayerId() == receiver.getPlayerId();
}

AutoPick pickFor(const Card& receiver, const Need& need, const Ids& taken) {
  std::vector<const Card*> cards;
  std::map<int, int> copies;
  bool ownSpared = false;
  for (auto [id, card] : user().honourCardDic) {
    if (!isMaterial(card, need, receiver) || !isUntouched(card)) continue;
    // Copies of the receiver's own player are kept for needs that accept nothing else. The flag
    // lets the result tell that the pick fell short while such copies were held back.
    if (need.kind != kSamePlayer && card.getPlayerId() == receiver.getPlayerId()) {
      ownSpared = true;
      continue;
    }
    // Copies are counted before the check for taken cards, so these still raise the worth of their
    // player.
    ++copies[card.getPlayerId()];
    if (!holds(taken, id)) cards.push_back(&card);
  }
  std::ranges::stable_sort(cards, {}, [&](const Card* card) {
    return worth(*card, {kFreeAgentsClub, kLegendsClub, receiver.getClubAdd()}, copies[card->getPlayerId()]);
  });
  return {firstIds(cards, need.count), ownSpared && std::ssize(cards) < need.count};
}

BatchPlan::BatchPlan(Ids mainCards, int club, int targetStar) : mains(std::move(mainCards)), star(targetStar) {
  // Ids without a card go first, because the code below uses the result of cardOf for the main
  // cards unchecked.
  std::erase_if(mains, [](long long id) { return !cardOf(id); });
  for (const long long id : mains)
    for (const Need& need : needsUpToStar(id)) {
      // Needs for the same player stay separate by player, and other kinds share player 0. Two
      // different players who each need 2 of their own and 1 of any card make demands of 2, 2 and
      // 2.
      if (need.isCards())
        addDemand(need.kind, need.kind == kSamePlayer ? cardOf(id)->getPlayerId() : 0, need.count);
      else if (need.what == item::kCoin)
        coins += need.count;
    }
  for (const int kind : kScarcestFirst)
    for (Demand& demand : demands)
      if (demand.kind == kind) find(demand, club);
}

std::vector<Need> BatchPlan::needsUpToStar(long long id) const {
  std::vector<Need> needs;
  const Card* card = cardOf(id);
  // The row of a star holds the cost of leaving it: from star 3 to 5, rows 3 and 4 are read. A
  // card that has reached the target needs nothing.
  for (int from = card ? std::max(0, card->getStar()) : star; from < star; ++from)
    if (const auto row = starRow(from)) std::ranges::copy(needsOf(row->getCondition()), std::back_inserter(needs));
  return needs;
}

void BatchPlan::addDemand(int kind, int playerId, int count) {
  auto place = demands.end();  // demands of one kind are kept together
  for (auto it = demands.begin(); it != demands.end(); ++it) {
    if (it->kind != kind) continue;
    if (it->playerId == playerId) return void(it->count += count);
    place = it + 1;
  }
  demands.insert(place, {kind, playerId, count, {}});
}

void BatchPlan::find(Demand& demand, int club) {
  // The demand's own list is still empty here, so these are the finds of earlier searches, which
  // must not be used twice.
  const Ids taken = materials();
  std::vector<const Card*> cards;
  std::map<int, int> copies;
  for (auto [id, card] : user().honourCardDic) {
    if (!isFree(card) || !isUntouched(card) || card.getStar() != materialStar()) continue;
    if (holds(mains, id) || holds(taken, id)) continue;
    const int player = card.getPlayerId();
    const auto isHis = [player](long long main) { return cardOf(main)->getPlayerId() == player; };
    // For the same club, copies of any main card's player are left out. Needs for any card have no
    // such limit and may take them.
    if (demand.kind == kSameClub && (card.getClubAdd() != club || std::ranges::any_of(mains, isHis))) continue;
    if (demand.kind == kSamePlayer && player != demand.playerId) continue;
    ++copies[player];
    cards.push_back(&card);
  }
  std::ranges::stable_sort(cards, {}, [&](const Card* card) {
    const int player = card->getPlayerId();
    // The player id breaks ties, so copies of one player stand together among cards of equal
    // worth. The first two clubs rank the other way round than in pickFor.
    return std::pair(worth(*card, {kLegendsClub, kFreeAgentsClub, club}, copies[player]), player);
  });
  demand.found = firstIds(cards, demand.count);
}

bool BatchPlan::enough() const {
  // A plan without demands is enough as well. Coins are not checked here.
  return std::ranges::all_of(demands, [](const Demand& demand) { return std::ssize(demand.found) >= demand.count; });
}

Ids BatchPlan::materials() const {
  Ids ids;
  for (const int kind : kScarcestFirst)
    for (const Demand& demand : demands)
      if (demand.kind == kind) ids.insert(ids.end(), demand.found.begin(), demand.found.end());
  return ids;
}

std::map<long long, Ids> BatchPlan::shares() const {
  std::map<long long, Ids> shares;
  // Cards are dealt from a copy, so the plan keeps its finds.
  std::vector<Demand> left = demands;
  for (const long long id : mains) {
    std::map<int, int> wanted;
    for (const Need& need : needsUpToStar(id)) wanted[need.kind] += need.count;
    for (const int kind : kScarcestFirst)
      for (Demand& demand : left) {
        if (demand.kind != kind || wanted[kind] <= 0) continue;
        if (kind == kSamePlayer && demand.playerId != cardOf(id)->getPlayerId()) continue;
        // Main cards are served in their order. If 3 cards were found and two main cards want 2
        // each, the first gets 2 and the second 1. A main card that gets nothing has no entry.
        for (; wanted[kind] > 0 && !demand.found.empty(); --wanted[kind]) {
          shares[id].push_back(demand.found.front());
          demand.found.erase(demand.found.begin());
        }
      }
  }
  return shares;
}

}  // namespace honourGrowth
