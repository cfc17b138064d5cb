/*
 * Supplies the rules behind the lineup's list: the order of its rows, where empty bench places go,
 * and which button a row offers. Scores pack several criteria into one number, so a plain
 * descending sort is enough. addEmptyPlaces() relies on rows sorted that way, with the starters in
 * front. Nothing here keeps state.
 */
#include "Scenes/Squads/Lineup/LineupRows.h"

#include <algorithm>

#include "Data/Lineup/SubPos.h"

namespace {

// Each criterion has its own decimal digits, so stars must stay below 10 and the rating below 100,
// or they spill into the next one. Outside the lineup, honour 1, 5 stars, a goalkeeper (6) and
// rating 80 give 1,568,000,000,000. The id then fills the lowest eight digits.
long long scoreWithoutId(const PlayerInstanceVo& player, int position) {
  return (position > 0 ? 99 - position : position) * 100'000'000'000'000LL +
         player.getHonourStaus() * 1'000'000'000'000LL + player.getStar() * 100'000'000'000LL +
         frontToGoal(player.getSelfPosition()) * 10'000'000'000LL + player.getCommentBase() * 100'000'000LL;
}

// A rented player may leave the lineup for someone outside, but may not enter it or change places
// within it. An empty place can only be filled from outside.
bool maySwap(const ConfigLineupListCell& row, const ConfigLineupListCell& selected) {
  using Cell = ConfigLineupListCell;
  if (selected.kind == Cell::kOutside) return row.kind != Cell::kOutside && !selected.rented;
  if (row.kind == Cell::kEmptyPlace || row.rented) return false;
  return row.kind == Cell::kOutside || (selected.kind != Cell::kEmptyPlace && !selected.rented);
}

}  // namespace

int frontToGoal(int lines) {
  constexpr int kFromFrontToGoal[] = {1, 3, 2, 6, 4, 8};
  // The rank is the index plus 1: code 6 stands at index 3 and gives 4.
  const int* code = std::ranges::find(kFromFrontToGoal, lines);
  return code == std::end(kFromFrontToGoal) ? 0 : static_cast<int>(code - kFromFrontToGoal) + 1;
}

long long plainLineupScore(const PlayerInstanceVo& player, int position) {
  return scoreWithoutId(player, position) + player.getPlayerId();
}

long long lineupScore(const PlayerInstanceVo& player, int position) {
  // Dividing the ranks by 100 keeps the groups apart: an absent player at position 18 still has
  // about 8.1e15, while the available outsider of the example above reaches only about 1.6e14.
  return plainLineupScore(player, position) * (player.getOutStatus() == 0 ? 100 : 1);
}

bool isStillThere(const PlayerInstanceVo& player) {
  constexpr int kLoanEnded = 3;
  return player.getPosition() != 0 || player.getRentStatus() != kLoanEnded;
}

void addEmptyPlaces(LineupRows& rows, Squad& squad, bool inOrder) {
  auto at = std::ranges::count(rows, ConfigLineupListCell::kStarter, &ConfigLineupListCell::kind);
  for (auto [key, place] : squad.benchPlaces()) {
    if (place.getStatus() == 0) continue;
    const bool taken = squad.lineup().has(place.getPos());
    if (!taken)
      rows.insert(rows.begin() + std::min(at, std::ssize(rows)),
                  {ConfigLineupListCell::kEmptyPlace, place.getPos(), {}});
    // Steps past the row just handled. With 11 starters, place 12 taken and 13 and 14 empty, the
    // new rows go to indexes 12 and 13. If "inOrder" is false, both are inserted at 12, so 14 ends
    // up before 13.
    if (taken || inOrder) ++at;
  }
}

RowButton buttonOf(const ConfigLineupListCell& row, const ConfigLineupListCell* selected, bool takesOff) {
  using Cell = ConfigLineupListCell;
  const bool usable = !row.out;
  // While another row is selected, this one can only offer the swap, disabled if the rules forbid
  // it. Taking off is offered solely on the selected bench row itself.
  if (selected && selected != &row) return {RowButton::kSwap, usable && maySwap(row, *selected)};
  const bool onBench = row.kind == Cell::kSubstitute || row.kind == Cell::kEmptyPlace;
  return {takesOff && selected && onBench ? RowButton::kTakeOff : RowButton::kView,
          usable && row.kind != Cell::kEmptyPlace};
}
