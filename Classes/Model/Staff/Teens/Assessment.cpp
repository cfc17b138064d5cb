/*
 * Translates between the codes of an assessment row, the options offered for it and the values on
 * a player's card. offerOf() turns a row into options, itemOfOption() writes the chosen one as a
 * code, and itemOfCode() reads a code back. itemOfPlayer() and give() read and change the card
 * itself. The kind decides the form: club, equipment and bonus codes are pairs of numbers, the
 * others single ids.
 */
#include "Model/Staff/Teens/Assessment.h"

#include <algorithm>
#include <map>

#include "Model/Staff/Teens/TeensRules.h"
#include "Util/Helpers/Util.h"
#include "Util/Power/Power.h"
#include "engine/base/text.h"

namespace assess {
namespace {

bool isEquipment(int kind) { return kind == kFirstEquipment || kind == kSecondEquipment; }
bool isBonus(int kind) { return kind == kFirstBonus || kind == kSecondBonus; }
bool isPair(int kind) { return kind == kClub || isEquipment(kind) || isBonus(kind); }
// The first equipment and the first bonus share relation 1, the second ones relation 2. Other
// kinds give 2 as well, so give() tests the kind before it writes to a relation.
int relationOf(int kind) { return kind == kFirstEquipment || kind == kFirstBonus ? 1 : 2; }

std::string nameOf(int kind, int id) {
  if (id <= 0) return "";
  if (kind == kPosition) return positionName(id);
  Dictionary<ReformItemVo> names;
  TeensData::getInstance()->getReformItemName(std::to_string(id), kind, names);
  return names.empty() ? "" : names.first()->getName();
}

Offer offerOfPositions(const std::string& positions) {
  Offer offer;
  for (const std::string& position : Util::split(positions, "#")) {
    ReformItemVo& option = offer.options.need(offer.options.count());
    // The new entry is already counted here, so the first option has key 0 but id 1.
    option.setId(offer.options.count());
    option.setItemId(toInt(position));
    option.setName(positionName(option.getItemId()));
  }
  return offer;
}

}  // namespace

std::string Item::caption() const { return percent > 0 ? formatted("%s+%d%%", name, percent) : name; }

std::string positionName(int position) {
  // The index is a sum of flags: 1 for FW, 2 for MF, 4 for DF and 8 for GK, so 6 gives MF/DF. Sums
  // without a name, such as 5, and values outside the table give an empty text.
  constexpr const char* kNames[] = {"", "FW", "MF", "FW/MF", "DF", "", "MF/DF", "", "GK"};
  return position >= 0 && position < std::ssize(kNames) ? kNames[position] : "";
}

Item itemOfCode(int kind, const std::string& code) {
  Item item{.code = code};
  const auto pairs = teens::pairsOf(code);
  if (pairs.empty()) {
    item.id = toInt(code);
  } else if (isPair(kind)) {
    const auto [first, second] = pairs.front();
    // Equipment has the club in front, so "7-31" is item 31 for club 7. A bonus has its id in
    // front, so "31-5" is item 31 with 5 percent.
    item.id = isEquipment(kind) ? second : first;
    item.percent = isBonus(kind) ? second : 0;
  }
  // The name is looked up only if the code has the form of its kind, a pair or a single number.
  if (pairs.empty() != isPair(kind)) item.name = nameOf(kind, item.id);
  return item;
}

// The option's club id holds the second number that offerOf() put there: the percentage of a bonus
// or the club of equipment.
Item itemOfOption(int kind, const ReformItemVo& option) {
  const int id = option.getItemId(), other = option.getCLubId();
  return {.id = id,
          .percent = isBonus(kind) ? other : 0,
          .name = option.getName(),
          .code = isEquipment(kind) ? formatted("%d-%d", other, id)
                  : isPair(kind)    ? formatted("%d-%d", id, other)
                                    : std::to_string(id)};
}

Item itemOfPlayer(int kind, const PlayerInstanceVo& player) {
  if (isEquipment(kind) || isBonus(kind)) {
    const PlayerRelationVo* relation = player.relationDic.at(relationOf(kind));
    if (!relation) return {};
    if (isEquipment(kind)) return {.id = relation->getRelation1Id(), .name = relation->getName()};
    if (relation->getAddType1() <= 0) return {};
    // These values are matched by position, so they depend on the order id, percent, name in Item.
    return {relation->getAddType1(), relation->getAddValue1(), relation->getAddType1Name()};
  }
  const int id = kind == kClub         ? player.getClub()
                 : kind == kPosition   ? player.getSelfPosition()
                 : kind == kSkill      ? player.getSkillId1()
                 : kind == kPlayerType ? player.getPlayerType()
                                       : 0;
  return {.id = id, .name = nameOf(kind, id)};
}

// A club or a position changes nothing on the card. Equipment and bonuses need an existing
// relation; a missing one is not created.
void give(PlayerInstanceVo& player, int kind, const Item& item) {
  if (kind == kSkill) player.setSkillId1(item.id);
  if (kind == kPlayerType) player.setPlayerType(item.id);
  PlayerRelationVo* relation = player.relationDic.at(relationOf(kind));
  if (relation && isEquipment(kind)) {
    relation->setRelation1Id(item.id);
    relation->setName(item.name);
  }
  if (relation && isBonus(kind)) {
    relation->setAddType1(item.id);
    relation->setAddValue1(item.percent);
    relation->setAddType1Name(item.name);
  }
}

Offer offerOf(const TeensPlayerAssessVo& row, int teamIcon) {
  const int kind = row.getMinType();
  const std::string& values = row.getAssessmentValue();
  if (kind == kPosition) return offerOfPositions(values);

  Offer offer;
  std::map<int, int> others;  // by item id: the second number of the item's code
  if (kind == kClub) others[teamIcon] = teamIcon;
  if (isPair(kind))
    for (const auto& [first, second] : teens::pairsOf(values)) {
      // For team 7, the equipment "7-31" and "0-40" is offered but "9-52" is not, as a club of 0
      // fits every team.
      if (!isEquipment(kind))
        others[first] = second;
      else if (first == 0 || first == teamIcon)  // other equipment is for other clubs
        others[second] = first;
      if (isBonus(kind)) offer.percent = second;
    }
  // Single ids only change their separator, so "3#5" becomes "3,5". Pairs take their ids from the
  // map, which sorts them and merges repeats.
  std::string ids = isPair(kind) ? "" : replaceAll(values, "#", ",");
  for (const auto& [id, other] : others) ids += formatted(ids.empty() ? "%d" : ",%d", id);
  TeensData::getInstance()->getReformItemName(ids, kind, offer.options);
  // All bonus options share the offer's one percentage. For kinds without pairs the map is empty,
  // so the lookup gives 0.
  for (auto [key, option] : offer.options) option.setCLubId(isBonus(kind) ? offer.percent : others[option.getItemId()]);
  return offer;
}

size_t choicesOf(const TeensPlayerAssessVo& row, int teamIcon) {
  // The player's own club is an additional option.
  if (row.getMinType() == kClub) return offerOf(row, teamIcon).options.keys().size();
  return Util::split(row.getAssessmentValue(), "#").size();
}

TeensPlayerAttInfoVo::Eight targets(int total, int ofMain, int mainKind) {
  constexpr size_t kLine = 3;  // attributes in a line; the goalkeeper's line has only two
  const auto& kinds = power::kShownKinds;
  // For a kind that is not shown, find() gives the end, and the modulo turns that into index 0.
  const size_t main = static_cast<size_t>(std::ranges::find(kinds, mainKind) - kinds) % std::size(kinds);
  TeensPlayerAttInfoVo::Eight slots{};
  int rest = total, outside = 0;
  for (size_t i = 0; i < slots.size(); ++i) {
    if (i / kLine == main / kLine)
      rest -= slots[i] = i == main ? ofMain : static_cast<int>(ofMain * 0.7);
    else
      ++outside;
  }
  int shared = 0;
  // Zero marks a slot outside the main line, so ofMain must be at least 2; with 1, the neighbours
  // would round down to 0 and be shared out too.
  for (int& slot : slots)
    if (slot == 0) slot = rest / outside + (++shared == outside ? rest % outside : 0);
  return slots;
}

}  // namespace assess
