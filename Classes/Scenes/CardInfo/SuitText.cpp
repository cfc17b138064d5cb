/*
 * Counts the worn fight spirits of each type and writes a paragraph for every suit size reached,
 * with the types in the order of their first slots.
 */
#include "Scenes/CardInfo/SuitText.h"

#include <algorithm>

#include "engine/base/text.h"

namespace {

std::string suitParagraph(int type, int pieces) {
  FSSuitVo suit;
  suit.setType(type);
  suit.setCount(pieces);
  FightSpiritData::getInstance()->getSuitInfo(suit, nullptr, 1);
  // Way 1 is a plain number, as in "+50"; the others are percentages, as in "+5%".
  const auto bonus = [](const std::string& name, int value, int way) {
    return format(way == 1 ? " %s +%d" : " %s +%d%%", name, value);
  };
  std::string text = suit.getName() + bonus(suit.getAddName(), suit.getAddValue(), suit.getAddValueType());
  if (suit.getAddType1() > 0) text += bonus(suit.getAddName1(), suit.getAddValue1(), suit.getAddValueType1());
  return text + "\n\n";
}

}  // namespace

std::string suitBonusText(const Dictionary<FightSpiritVo>& worn) {
  constexpr int kSlots = 6;
  std::vector<int> types;
  for (int slot = 1; slot <= kSlots; ++slot)
    if (const FightSpiritVo* spirit = worn.at(slot); spirit && spirit->getType() > 0)
      types.push_back(spirit->getType());

  std::string text;
  for (auto type = types.begin(); type != types.end(); ++type) {
    // Goes on only at a type's first place in the list, so a type worn three times is described
    // once.
    if (std::ranges::find(types, *type) != type) continue;
    const auto count = std::ranges::count(types, *type);
    if (count >= 2) text += suitParagraph(*type, 2);
    if (count >= 4) text += suitParagraph(*type, 4);
    // Six of a type give the paragraphs for 2, 4 and 2 pieces.
    if (count == kSlots) text += suitParagraph(*type, 2);
  }
  return text;
}
