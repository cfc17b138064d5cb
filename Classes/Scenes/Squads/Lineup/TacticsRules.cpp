/*
 * Turns a tactic into a table of four values for each area of play and back, and applies the rules
 * of the zone boxes that set the first value. Attack and organisation take their rules from tables
 * indexed by box; defence has plain levels and branches off before a table is read. These
 * functions keep no state: a caller passes in the current value and gets the next one from
 * afterTap.
 */
#include "Scenes/Squads/Lineup/TacticsRules.h"

#include <span>

namespace tactics {
namespace {

using Option = TacticsAttInfoTwoVo;
// The rows follow the order of Area and the columns that of AreaValues. Both conversions use this
// table, so a changed order moves values to other fields.
constexpr int Option::*kMembers[kAreas][4] = {
    {&Option::mAtkPosition, &Option::mAtkXt, &Option::mAtkZyd, &Option::mAtkJz},
    {&Option::mDefPosition, &Option::mDefMs, &Option::mDefYpd, &Option::mDefCqqd},
    {&Option::mOrgPosition, &Option::mOrgFs, &Option::mOrgDq, &Option::mOrgFj}};

// Boxes count from 1, so box 1 is 1, box 3 is 4 and box 5 is 16.
constexpr int bit(int box) { return 1 << (box - 1); }

struct BoxRule {
  int together, against;  // bits of the boxes that change together with this one, and of those that it excludes
};
constexpr BoxRule kWings{bit(1) | bit(3), bit(5)}, kHalfSpaces{bit(4) | bit(6), bit(2)}, kFlanks{bit(2) | bit(4), 0};
// Entry 0 belongs to box 1. The number of entries is also the number of boxes, which boxCount
// reads.
constexpr BoxRule kAttackRules[] = {kWings,      {bit(2), kHalfSpaces.together}, kWings,
                                    kHalfSpaces, {bit(5), kWings.together},      kHalfSpaces};
constexpr BoxRule kOrganisationRules[] = {{bit(1), bit(5)}, kFlanks, {bit(3), 0}, kFlanks, {bit(5), bit(1)}};
constexpr int kDefenceLevels = 4;

// Anything but attack gets the organisation rules, so callers handle defence first.
std::span<const BoxRule> rulesOf(Area area) {
  return area == kAttack ? std::span<const BoxRule>(kAttackRules) : kOrganisationRules;
}

}  // namespace

Values valuesOf(const Option& option) {
  Values values;
  for (size_t area = 0; area < values.size(); ++area)
    for (size_t item = 0; item < values[area].size(); ++item) values[area][item] = option.*kMembers[area][item];
  return values;
}

Option optionOf(int type, const Values& values) {
  Option option;
  option.setType(type);
  for (size_t area = 0; area < values.size(); ++area)
    for (size_t item = 0; item < values[area].size(); ++item) option.*kMembers[area][item] = values[area][item];
  return option;
}

int boxCount(Area area) { return area == kDefence ? kDefenceLevels : static_cast<int>(rulesOf(area).size()); }

bool isValid(Area area, int value) {
  // Six attack boxes allow 0 to 63, five organisation boxes 0 to 31. Only the range is checked,
  // not whether ticked boxes exclude each other.
  return area == kDefence ? value >= 1 && value <= kDefenceLevels : value >= 0 && value < bit(boxCount(area) + 1);
}

bool isTicked(Area area, int value, int box) { return area == kDefence ? box <= value : (value & bit(box)) != 0; }

bool isExcluded(Area area, int value, int box) {
  return area != kDefence && (value & rulesOf(area)[static_cast<size_t>(box - 1)].against) != 0;
}

// In attack, a tap on box 1 with only box 5 ticked turns 16 into (16 | 5) & ~16 = 5, which is
// boxes 1 and 3. A tap on box 3 then clears both. In defence the tapped level becomes the value,
// so a second tap on it changes nothing.
int afterTap(Area area, int value, int box) {
  if (area == kDefence) return box;
  const BoxRule& rule = rulesOf(area)[static_cast<size_t>(box - 1)];
  return isTicked(area, value, box) ? value & ~rule.together : (value | rule.together) & ~rule.against;
}

}  // namespace tactics
