/*
 * Lists a team's clubs by their position and lets the player exchange two of them. show() adds
 * entries for empty positions, sorts the clubs and resets the choice; each row then takes its look
 * and button from statusOf(). The first tap chooses a row, the second on another row passes both
 * clubs to onExchange. The list does not move them itself: it changes only when show() is called
 * with the new order.
 */
#include "Scenes/Countries/Shared/TeamOrderList.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"

namespace {

constexpr float kOrderRow = 110;

// Returns the sort key of a club: those with a position in the order come before all others.
int orderScore(const PlacedClub& club, int places) {
  // Position 2 at level 30 gives 80030, position 5 at level 30 gives 50030, and a club without a
  // position just 30. This keeps the order only while levels stay below 10000 and there are fewer
  // than 10 positions.
  return club.place >= 1 && club.place <= places ? (10 - club.place) * 10000 + club.level : club.level;
}

}  // namespace

TeamOrderList::TeamOrderList(Size size, const TeamOrderKind& kind) : MixedRowList(size), kind_(kind) {
  setName("order");
  setFill({this, &TeamOrderList::showRow});
}

std::vector<PlacedClub> TeamOrderList::inOrder(std::vector<PlacedClub> clubs, int places) {
  // With 5 positions and clubs at 1 and 3, entries for 2, 4 and 5 are added. They must exist
  // before the sorting, which moves them between the clubs.
  for (int place = 1; place <= places; ++place)
    if (std::ranges::find(clubs, place, &PlacedClub::place) == clubs.end())
      clubs.push_back({.place = place, .vacant = true});
  // Clubs with equal keys keep the order in which they were passed.
  std::ranges::stable_sort(clubs, std::ranges::greater{},
                           [places](const PlacedClub& club) { return orderScore(club, places); });
  return clubs;
}

void TeamOrderList::show(std::vector<PlacedClub> clubs, bool mayExchange) {
  clubs_ = inOrder(std::move(clubs), kind_.places);
  mayExchange_ = mayExchange;
  // The choice is an index into the former order, so it cannot outlive it.
  chosen_ = kNone;
  setRows(clubs_.size(), kOrderRow + kind_.margin);
}

TeamOrderList::Sort TeamOrderList::sortOf(const PlacedClub& club) const {
  // The test for vacant comes first, because such an entry also has a valid position and would
  // count as a holder.
  return club.vacant ? Empty : club.place >= 1 && club.place <= kind_.places ? Holder : Outside;
}

// The order of the tests matters: a club that has played is marked as finished even while another
// row is chosen, so it never gets a button.
TeamOrderList::Status TeamOrderList::statusOf(size_t index) const {
  if (!mayExchange_) return Plain;
  if (clubs_[index].finished) return Finished;
  if (chosen_ == kNone) return Free;
  if (static_cast<int>(index) == chosen_) return Chosen;
  const Sort chosen = sortOf(clubs_[static_cast<size_t>(chosen_)]);
  // Two holders can swap positions. Exchanging two empty positions, or two clubs that both do not
  // play, would change nothing, so those rows are refused.
  return chosen != Holder && chosen == sortOf(clubs_[index]) ? Refused : Target;
}

void TeamOrderList::showRow(Widget& row, size_t index) {
  const PlacedClub& club = clubs_[index];
  const Status status = statusOf(index);
  auto* board =
      row.add(make<ImageView>(status == Chosen ? "listcell2.png" : "listcell1.png"), 320, row.height() - kOrderRow / 2);
  board->setTouchable(true);
  addClub(*board, club);
  constexpr int kThird = 3;
  board->add(make<ImageView>(formatted("t_item_type%d.png", club.place == kThird ? kind_.thirdPicture : club.place)),
             -289, 8);
  if (status == Plain) return;
  if (status == Finished) return void(board->add(make<ImageView>("t_item_end.png"), 258, 0));
  const int look = status == Free ? 1 : status == Chosen ? 3 : 2;
  // The tag carries the row's index to btnCallback().
  auto* button = board->add(make<Button>(), Vec{258, 0}, 0, static_cast<int>(index));
  button->setName("place");
  if (status == Refused)
    button->load("t_item_btn2_3t.png", "t_item_btn2_3t.png");
  else
    button->load(formatted("t_item_btn%d_1t.png", look), formatted("t_item_btn%d_2t.png", look));
  button->onTap(this, &TeamOrderList::btnCallback);
  button->setTouchable(status != Refused);
}

void TeamOrderList::addClub(Widget& board, const PlacedClub& club) const {
  // Entries added for empty positions are never known, so they show only this text.
  if (!club.known)
    return void(addText<TextView>(board, texts::team("matchposnull"), {-183, 0}, {.color = {255, 127, 0}}));
  board.add(make<ImageView>((AuditUtil::getInstance()->*kind_.icons)(club.icon, "icondefault.png")), -260, 0)
      ->setScale(0.44f);
  shrinkToWidth(*addText<TextView>(board, formatted("Lv.%d", club.level), {-183, 26}), 48);
  keepClear(addText<TextView>(board, club.name, {-130, 26}));
  board.addNode(make<CommonZonghe>(), -62, -26)->updateZonghe(club.front, club.middle, club.back);
}

void TeamOrderList::btnCallback(Widget* button) {
  const int index = button->tag();
  if (index >= std::ssize(clubs_)) return;
  // Both clubs are copied, since the handler may call show(), which replaces clubs_ while the
  // references are still in use.
  if (chosen_ != kNone && chosen_ != index)
    return onExchange(PlacedClub(clubs_[static_cast<size_t>(chosen_)]), PlacedClub(clubs_[static_cast<size_t>(index)]));
  // A second tap on the chosen row takes the choice back. The rows are then refreshed, because the
  // choice affects the status of the others as well.
  chosen_ = chosen_ == index ? kNone : index;
  refresh();
}
