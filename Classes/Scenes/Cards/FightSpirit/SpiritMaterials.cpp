/*
 * Keeps the list of what can be fed to a spirit and how much of each entry is chosen. gather()
 * must run first, as it builds the list with nothing chosen; oneKey() then fills the choice in
 * list order, and the sums and ids are computed from it on demand.
 */
#include "Scenes/Cards/FightSpirit/SpiritMaterials.h"

#include "Data/Items/Property.h"
#include "Util/Team/UserData.h"

void SpiritMaterials::gather(long long evolvedId, int lower, int higher) {
  entries.clear();
  for (const auto& [itemId, held] : {std::pair{kLowerItem, lower}, std::pair{kHigherItem, higher}}) {
    PropertyVo item;
    Property::getInstance()->getPropertyByType(itemId, item);
    // A negative count becomes 0, but the entry stays, so the two items keep places 0 and 1.
    entries.push_back({.itemId = itemId, .held = std::max(0, held), .exp = item.getPrice()});
  }
  for (auto [id, spirit] : user().fightSpiritDic)
    if (id != evolvedId && spirit.getPlayerId() <= 0)
      entries.push_back(
          {.held = 1,
           .exp = FightSpiritData::getInstance()->getProvideExpByStar(spirit.getQuality(), spirit.getStar()),
           .spirit = Ref(&spirit)});
  // Skips the two items, which have no spirit for the sort key to read.
  std::ranges::stable_sort(entries.begin() + 2, entries.end(), {}, [](const Entry& entry) {
    const FightSpiritVo& spirit = *entry.spirit;
    return std::tuple(spirit.getQuality(), spirit.getStar(), spirit.getType(), spirit.getPosition());
  });
}

void SpiritMaterials::clear() {
  for (Entry& entry : entries) entry.chosen = 0;
}

// Going in list order uses up items before spirits, and low qualities before higher ones.
void SpiritMaterials::oneKey(long long neededExp) {
  constexpr int kBestSpent = 2;  // highest quality; better spirits are only chosen by hand
  clear();
  // Even if no experience is needed, one unit is chosen where available.
  long long missing = std::max(1LL, neededExp);
  for (Entry& entry : entries) {
    if (missing <= 0) break;
    // Also keeps the division below from dividing by 0.
    if (entry.exp <= 0 || (entry.spirit && entry.spirit->getQuality() > kBestSpent)) continue;
    // Rounds up: 250 missing at 100 each gives (250 + 99) / 100 = 3. If only 2 are held, 50 stays
    // missing for the next entry.
    entry.chosen = static_cast<int>(std::min<long long>(entry.held, (missing + entry.exp - 1) / entry.exp));
    missing -= 1LL * entry.chosen * entry.exp;
  }
}

long long SpiritMaterials::exp() const {
  long long sum = 0;
  for (const Entry& entry : entries) sum += 1LL * entry.chosen * entry.exp;
  return sum;
}

long long SpiritMaterials::units() const {
  long long sum = 0;
  for (const Entry& entry : entries) sum += entry.chosen;
  return sum;
}

int SpiritMaterials::chosenOf(int itemId) const {
  const auto entry = std::ranges::find(entries, itemId, &Entry::itemId);
  return entry == entries.end() ? 0 : entry->chosen;
}

std::string SpiritMaterials::spiritIds() const {
  std::string ids;
  for (const Entry& entry : entries)
    if (entry.spirit && entry.chosen) ids += (ids.empty() ? "" : "-") + std::to_string(entry.spirit->getId());
  return ids;
}
