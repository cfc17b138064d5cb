/*
 * Picks out the spirits that one player wears, and turns such a set into a text of suit bonuses.
 * spiritsWornBy() keys its result by position, and suitTextOf() relies on that when it looks up
 * slots 1 to 6.
 */
#include "Scenes/Cards/FightSpirit/WornSpirits.h"

#include "Scenes/Cards/FightSpirit/SpiritView.h"

namespace {

std::string suitParagraph(long long type, int count) {
  const FSSuitVo suit = spirits::suit(static_cast<int>(type), count);
  return suit.getName() + " " + spirits::bothBonuses(suit) + "\n\n";
}

}  // namespace

Dictionary<FightSpiritVo> spiritsWornBy(long long playerId, const Dictionary<FightSpiritVo>& all) {
  Dictionary<FightSpiritVo> worn;
  for (auto [id, spirit] : all)
    if (playerId > 0 && spirit.getPlayerId() == playerId) worn.set(spirit.getPosition(), Ref(&spirit));
  return worn;
}

std::string suitTextOf(const Dictionary<FightSpiritVo>& worn) {
  IntDictionary counts;
  for (int slot = 1; slot <= kSpiritSlots; ++slot)
    if (const FightSpiritVo* spirit = worn.at(slot); spirit && spirit->getType() > 0) {
      // The first spirit of a type creates its counter, which the next line dereferences.
      if (!counts.has(spirit->getType())) counts.set(spirit->getType(), make<Box<int>>(0));
      ++counts.at(spirit->getType())->value;
    }
  std::string text;
  for (auto [type, count] : counts) {
    // Levels add up: four spirits of a type give the paragraphs for 2 and for 4.
    if (count.value >= 2) text += suitParagraph(type, 2);
    if (count.value >= 4) text += suitParagraph(type, 4);
    if (count.value == kSpiritSlots) text += suitParagraph(type, 2);
  }
  return text;
}
