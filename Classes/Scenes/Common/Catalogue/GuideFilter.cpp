/*
 * Decides whether a player or a piece of equipment passes a filter, and gives each kind of filter
 * its number of options. passes() turns the values of an item into option numbers, which the
 * FilterGroups look up; all the criteria it checks must agree. The constructors size the groups
 * that their kind uses; the others keep size 0 and leave nothing out.
 */
#include "Scenes/Common/Catalogue/GuideFilter.h"

#include <algorithm>
#include <span>

#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"

namespace {

constexpr int kFilterClubs[] = {20101, 20508, 20402, 20318, 20506, 20317, 20105,
                                20120, 20502, 20505, 20504, 20404, 20888, 20900};
// With 14 codes in the list there are 15 options, and optionOf() returns 15 for a club that is not
// listed.
constexpr int kClubOptions = std::size(kFilterClubs) + 1;  // the last option is for all other clubs
constexpr int kFilterPositions[] = {1, 3, 2, 6, 4, 8};
constexpr int kCategoryOptions = 6;

// Returns the option for a code, counting from 1. Other codes get the number after the last option.
int optionOf(std::span<const int> codes, int code) {
  return static_cast<int>(std::ranges::find(codes, code) - codes.begin()) + 1;
}

// Turns the order round: of 5 options, 5 stars are option 5 + 1 - 5 = 1, and 1 star is option 5.
bool passesStar(const FilterGroup& stars, int star) { return stars.passes(stars.size() + 1 - star); }

}  // namespace

bool GuideFilter::narrows() const {
  return !(clubs.all() && positions.all() && stars.all() && types.all() && departments.all() && searchName.empty());
}

void GuideFilter::reset() {
  for (FilterGroup* group : {&clubs, &positions, &stars, &types, &departments}) group->setAll(true);
  searchName.clear();
}

// A position that is not listed becomes option 7 of 6, so it passes only while all positions are
// chosen.
bool GuideFilter::passes(const PlayerInstanceVo& player) const {
  return clubs.passes(optionOf(kFilterClubs, player.getClubAdd())) &&
         positions.passes(optionOf(kFilterPositions, player.getSelfPosition())) && passesStar(stars, player.getStar());
}

bool GuideFilter::passes(const EquipmentInstanceVo& piece) const {
  return positions.passes(piece.getCategory()) && passesStar(stars, piece.getInitStar()) &&
         piece.getName().find(searchName) != std::string::npos;
}

GuideFilterPlayer::GuideFilterPlayer() : GuideFilter(kPlayer) {
  clubs = FilterGroup(kClubOptions);
  positions = FilterGroup(std::size(kFilterPositions));
  stars = FilterGroup(5);
}

GuideFilterEquip::GuideFilterEquip() : GuideFilter(kEquip) {
  positions = FilterGroup(kCategoryOptions);
  stars = FilterGroup(7);
}

GuideFilterCoach::GuideFilterCoach() : GuideFilter(kCoach) { types = FilterGroup(3); }

GuideFilterLineupPlayer::GuideFilterLineupPlayer() : GuideFilter(kLineupPlayer) {
  clubs = FilterGroup(kClubOptions);
  positions = FilterGroup(std::size(kFilterPositions));
  stars = FilterGroup(8);
}

GuideFilterClerk::GuideFilterClerk() : GuideFilter(kClerk) { departments = FilterGroup(4); }

GuideFilterJersey::GuideFilterJersey() : GuideFilter(kJersey) { positions = FilterGroup(kCategoryOptions); }
