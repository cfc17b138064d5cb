/*
 * Converts the pair of chosen skin bonuses between text and structure, and keeps the rules for
 * choosing them. SkinPicks holds its bonuses with the main one in front, and attr() turns that
 * order into main and second.
 */
#include "Model/Cards/PlayerSkin/SkinAttr.h"

#include <algorithm>

#include "Data/Players/PlayerSkin.h"
#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

SkinBonus SkinBonus::of(const PlayerSkinVo& skin, int slot) {
  if (slot == 1) return {{skin.getId(), 1}, skin.getAddType1(), skin.getAddValue1()};
  return {{skin.getId(), 2}, skin.getAddType2(), skin.getAddValue2()};
}

SkinAttr SkinAttr::parse(std::string_view text) {
  const auto slotOf = [](const std::string& part) {
    const auto pieces = Util::split(part, "-");
    return pieces.size() == 2 ? SkinSlot{toInt(pieces[0]), toInt(pieces[1])} : SkinSlot{};
  };
  const auto parts = Util::split(text, "#");
  // "12-2#15-1" gives main {12, 2} and second {15, 1}. Without exactly two parts, as in "12-2",
  // both stay empty.
  return parts.size() == 2 ? SkinAttr{slotOf(parts[0]), slotOf(parts[1])} : SkinAttr{};
}

std::string SkinAttr::text() const {
  return formatted("%d-%d#%d-%d", main.skinId, main.slot, second.skinId, second.slot);
}

SkinPicks::Outcome SkinPicks::toggle(const SkinBonus& bonus) {
  // Comes before the check for a full choice, so a picked bonus can still be taken back when there
  // are two.
  if (std::erase_if(picked_, [&](const SkinBonus& one) { return one.place == bonus.place; })) return Done;
  if (isComplete()) return Full;
  if (!picked_.empty() && picked_.front().type == bonus.type) return SameAttribute;
  // With 5 percent picked, a bonus of 8 goes in front and becomes the main one. An equal one goes
  // behind.
  const bool isHigher = !picked_.empty() && picked_.front().percent < bonus.percent;
  picked_.insert(isHigher ? picked_.begin() : picked_.end(), bonus);
  return Done;
}

bool SkinPicks::has(const SkinSlot& place) const { return std::ranges::count(picked_, place, &SkinBonus::place) > 0; }

SkinAttr SkinPicks::attr() const {
  const auto at = [this](size_t index) { return index < picked_.size() ? picked_[index].place : SkinSlot{}; };
  return {at(0), at(1)};
}
