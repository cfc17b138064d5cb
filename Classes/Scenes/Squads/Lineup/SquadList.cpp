/*
 * Turns the squad's players into sorted rows and sends swaps and take-offs to the server. Entering
 * the page loads a stale squad if the mode has a request for that, then updateCellList() rebuilds
 * rows_; a new filter takes the same path. A change has two halves: the request notes its seats in
 * sent_, and the callback applies them to the squad once the server has accepted. While change_ is
 * waiting, further changes are refused. selected_ is an index into rows_, so code that rebuilds
 * the rows has to find it again or clear it.
 */
#include "Scenes/Squads/Lineup/SquadList.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Catalogue/GuideFilterPop.h"
#include "Scenes/Common/Goods/CardPackageInfo.h"
#include "Scenes/Squads/Lineup/LineupListCell.h"
#include "Scenes/Squads/Lineup/TutorQuestion.h"
#include "Util/Helpers/LayoutHelp.h"

bool SquadList::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  list_ = addRows("lineupListCell.json", {this, &SquadList::showRow});
  list_->setPosition(6, layout.getMidLayoutBottom());
  list_->setSize(width(), layout.getMidLayoutTop() - layout.getMidLayoutBottom() - 65);
  list_->setName("players");
  list_->onRow(this, &SquadList::select);
  list_->onButton("view", this, &SquadList::view);
  list_->onButton("swap", this, &SquadList::swapWithSelected);
  list_->onButton("off", this, &SquadList::takeOff);
  list_->onButton("booking", this, &SquadList::explainBooking);
  if (mode_.filters) {
    auto* button = add(GmControl::createImageButton("btn_text_sx.png", {this, &SquadList::showFilter}), 560,
                       layout.getOffsetBottom() + 32);
    button->setName("filter");
  }
  return true;
}

void SquadList::onEnter() {
  ScreenPage::onEnter();
  observe("updatePlayer", &SquadList::refresh);
  observe("GuideLineupPanel", &SquadList::applyFilter);
  if (mode_.requests.load && squad().isStale())
    load_.ask(this, &SquadList::onLoaded, &SquadLineupModel::load, mode_.requests);
  else
    fill();
}

void SquadList::fill() {
  const Call<> then(this, &SquadList::updateCellList);
  mode_.freshSquad ? fresh_.need(then, then) : then();
}

void SquadList::onLoaded() {
  squad().loaded();
  fill();
}

// ---- rows

void SquadList::updateCellList() {
  using Cell = ConfigLineupListCell;
  // Gathering comes first because it may add players to the squad, and the loop below can list
  // just those that are in it by then.
  if (mode_.gather) mode_.gather();
  squad().regroup();
  const auto score = mode_.score ? mode_.score : &lineupScore;
  // Remembers the player instead of the index, since the rows are about to be made and sorted
  // anew. kNobody is the largest size_t, so it fails the comparison and gives null, as does a
  // selected empty place.
  const auto chosen = selected_ < rows_.size() ? rows_[selected_].player : nullptr;
  rows_.clear();
  for (auto [id, player] : squad().players()) {
    if (!isListed(player) || (mode_.lists && !mode_.lists(player)) || (passed_ && !passed_->contains(id))) continue;
    const int position = squad().positionOf(player), rent = player.getRentStatus();
    const Cell::Kind kind = isStarter(position) ? Cell::kStarter : position > 0 ? Cell::kSubstitute : Cell::kOutside;
    rows_.push_back({kind, position, Ref(&player), mode_.rents && (rent == 2 || rent == 3),
                     mode_.appointments && player.getOutStatus() == 1});
  }
  // Equal scores keep the squad's order. The empty places are added after sorting, because the
  // sort key dereferences the player of each row.
  std::ranges::stable_sort(rows_, std::greater(), [&](const Cell& row) { return score(*row.player, row.position); });
  addEmptyPlaces(rows_, squad(), mode_.emptyPlacesInOrder);
  selected_ = chosen ? rowOf(squad().idOf(*chosen)) : kNobody;
  list_->setCount(rows_.size());
  if (isOnStage()) listed();
}

void SquadList::showRow(Widget& cell, size_t index) {
  showLineupCell(cell, rows_[index], selected_ < rows_.size() ? &rows_[selected_] : nullptr, mode_);
}

size_t SquadList::rowOf(long long id) const {
  for (size_t index = 0; index < rows_.size(); ++index)
    if (rows_[index].player && squad().idOf(*rows_[index].player) == id) return index;
  return kNobody;
}

void SquadList::select(size_t index) {
  if (!rows_[index].out) toggle(index);
}

void SquadList::toggle(size_t index) {
  selected_ = index == selected_ ? kNobody : index;
  refresh();
}

void SquadList::view(size_t index) {
  const SetBonus bonus = squad().bonus();
  const auto card = make<ShownCard>(*rows_[index].player);
  card->canManage = true;
  card->addClubId = bonus.club;
  card->addClubValue = bonus.value;
  card->formationId = squad().formation();
  card->showSkinEnable = card->tiliBtEnabled = mode_.ownCards;
  show(card);
}

void SquadList::show(const Ref<ShownCard>& card) { openScreen(mode_.cardScreen, card); }

void SquadList::explainBooking(size_t index) { CardPackageInfo::show("", bookingText(*rows_[index].player), 3); }

// ---- the filter. Players who passed it stay listed, even when they leave the lineup.

void SquadList::showFilter() { GuideFilterPop::show(filter_); }

// Players in the lineup are put into passed_ whatever the filter says, so filtering thins out the
// others alone. A filter that doesn't narrow leaves passed_ at nullopt, which lets everybody
// through; an empty set would hide everybody.
void SquadList::applyFilter() {
  passed_.reset();
  selected_ = kNobody;
  if (filter_.narrows()) {
    passed_.emplace();
    for (auto [id, player] : squad().players())
      if (squad().positionOf(player) != 0 || filter_.passes(player)) passed_->insert(id);
  }
  updateCellList();
  list_->scrollToTop();
}

void SquadList::dropFilter() {
  filter_.reset();
  passed_.reset();
}

// ---- changes

void SquadList::swapWithSelected(size_t index) { requestSwap(index, selected_); }

// With 12 rows, the first step selects row 11 and the second requests its swap with row 10. The
// second depends on the first: with nothing selected, requestSwap() returns false.
bool SquadList::followLesson(int step) {
  constexpr int kSelect = 404, kSwap = 405;
  const size_t count = rows_.size();
  if (count < 2) return false;
  if (step == kSwap) swapWithSelected(count - 2);
  if (step == kSelect) toggle(count - 1);
  return step == kSelect;
}

bool SquadList::requestSwap(size_t pressed, size_t selected) {
  if (change_.waiting() || pressed >= rows_.size() || selected >= rows_.size()) return false;
  const auto seatOf = [&](const ConfigLineupListCell& row) {
    return Squad::Seat{row.player ? squad().sentIdOf(*row.player) : 0, row.position};
  };
  const Squad::Seat seats[] = {seatOf(rows_[pressed]), seatOf(rows_[selected])};
  // Makes sure that sent_[1] has a player, as exchangeRows() relies on it. Player 7 at position 0
  // pressed, with the empty place 14 selected, gives sent_[0] = {0, 14} and sent_[1] = {7, 0}. Two
  // empty places are refused.
  if (!rows_[selected].player) std::swap(pressed, selected);
  const ConfigLineupListCell &first = rows_[pressed], &second = rows_[selected];
  if (!second.player) return false;
  sent_[0] = {first.player ? squad().idOf(*first.player) : 0, first.position};
  sent_[1] = {squad().idOf(*second.player), second.position};
  return change_.send(this, &SquadList::onSwapped, &SquadLineupModel::swap, mode_.requests, seats[0], seats[1]);
}

void SquadList::onSwapped(SquadLineupModel& model) {
  // Called before the failure check, so that subclasses hear of refusals too.
  answered(model.getCode() == code::kSuccess);
  if (tutorQuestion::showFailure(model)) return;
  // Loading after a save may have replaced the squad's players since the rows were made.
  if (mode_.gather) mode_.gather();
  squad().swap(sent_[0], sent_[1], model.getNumber());
  selected_ = kNobody;
  mode_.sortsAfterSwap ? updateCellList() : exchangeRows();
  // sent_ still has the positions from before the swap, so position 0 marks the player who was
  // outside and has now come in. A swap between positions 3 and 14 finds none and passes null.
  const Squad::Seat* outsider = std::ranges::find(sent_, 0, &Squad::Seat::position);
  swapped(outsider == std::end(sent_) ? nullptr : squad().players().at(outsider->id));
}

// Swaps the players of the two rows. A row outside the lineup that has no player afterwards is removed.
void SquadList::exchangeRows() {
  using Cell = ConfigLineupListCell;
  const auto placeRow = std::ranges::find(rows_, sent_[0].position, &Cell::position) - rows_.begin();
  // An empty place has no id, so its row is found by its position. If either row has gone since
  // the request, the rows are rebuilt instead.
  const size_t first = sent_[0].id ? rowOf(sent_[0].id) : static_cast<size_t>(placeRow), second = rowOf(sent_[1].id);
  if (first >= rows_.size() || second >= rows_.size()) return updateCellList();
  // Kind and position belong to the row and stay; the player takes his loan and appointment marks
  // with him.
  std::swap(rows_[first].player, rows_[second].player);
  std::swap(rows_[first].rented, rows_[second].rented);
  std::swap(rows_[first].out, rows_[second].out);
  if (rows_[first].kind == Cell::kEmptyPlace) rows_[first].kind = Cell::kSubstitute;
  if (!rows_[second].player) rows_.erase(rows_.begin() + static_cast<long>(second));
  selected_ = kNobody;
  list_->setCount(rows_.size());
}

bool SquadList::requestTakeOff(size_t index) {
  if (change_.waiting() || !mode_.requests.takeOff || index >= rows_.size()) return false;
  sent_[0] = {squad().idOf(*rows_[index].player), rows_[index].position};
  return change_.send(this, &SquadList::onTakenOff, &SquadLineupModel::takeOff, mode_.requests,
                      squad().sentIdOf(*rows_[index].player));
}

void SquadList::onTakenOff(SquadLineupModel& model) {
  answered(model.getCode() == code::kSuccess);
  if (CommonTip::showFailure(model)) return;
  squad().takeOff(sent_[0].id);
  selected_ = kNobody;
  // Rebuilds the rows even in modes that merely exchange two of them after a swap.
  updateCellList();
}
