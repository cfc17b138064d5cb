/*
 * Lists starters, bench, empty bench places and the remaining players, and lets two rows change
 * places. choose marks a row, and showRow works out which buttons every row offers in relation to
 * it. A swap or removal is sent to the server first, with the pressed index kept in pressed_; the
 * callback finds its rows through that index, updates the player records and has the whole list
 * rebuilt. The tutorial goes through the same choose and requestSwap as the player does.
 */
#include "Scenes/Lineup/NewLineupList.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Data/Records/DisplayRecords.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kLesson = 4;

std::string word(const char* key) { return StringHelp::get("lineup.xml", key); }

}  // namespace

bool NewLineupList::init() {
  list_ = addRows("lineupRow.json", {this, &NewLineupList::showRow});
  list_->setMargin(4);
  list_->onRow(this, &NewLineupList::choose);
  list_->onButton("view", this, &NewLineupList::view);
  list_->onButton("swap", this, &NewLineupList::requestSwap);
  list_->onButton("off", this, &NewLineupList::takeOff);
  return true;
}

void NewLineupList::onEnter() {
  ScreenPage::onEnter();
  observe("lineuplist", &NewLineupList::notificationCallback);
  updateCellList();
  goOnWithLesson();
}

void NewLineupList::updateCellList() {
  rows_.clear();
  // Both are indices into the old rows, so they lose their meaning with the rebuild.
  selected_ = pressed_ = kNobody;
  user().setPlayerBattleSyncFlag(1);
  user().updatePlayerBattleDic();
  // Positions up to 11 are starters: 11 still is one, 12 is a substitute.
  for (auto [position, player] : user().playerBattleDic)
    rows_.push_back({position <= 11 ? Row::Starter : Row::Substitute, static_cast<int>(position), Ref(&player)});
  // A bench place is listed as empty if its status is 1 and nobody in playerBattleDic holds its
  // position.
  for (auto [key, place] : places_)
    if (place.getStatus() == 1 && !user().playerBattleDic.has(place.getPos()))
      rows_.push_back({Row::EmptyPlace, place.getPos(), {}});
  // Slots the empty places in among the substitutes: with 12 and 14 taken and 13 free, the rows
  // run 12, 13, 14. The players outside are added afterwards, as their position 0 would sort them
  // to the top.
  std::ranges::stable_sort(rows_, {}, &Row::position);
  const size_t inside = rows_.size();
  for (auto [id, player] : user().playerDic)
    if (player.getPosition() <= 0 && player.getRecruit() != 1) rows_.push_back({Row::Outside, 0, Ref(&player)});
  // Sorts only the players outside, highest star first and then highest getCommentBase(): (4, 70),
  // (4, 65), (3, 90). The newcomer of the lesson relies on the best one being first.
  std::stable_sort(rows_.begin() + static_cast<long>(inside), rows_.end(), [](const Row& a, const Row& b) {
    return std::pair(a.player->getStar(), a.player->getCommentBase()) >
           std::pair(b.player->getStar(), b.player->getCommentBase());
  });
  list_->setCount(rows_.size());
}

// With nobody chosen each player can be looked at; else the buttons show who can change places with him.
void NewLineupList::showRow(Widget& shown, size_t index) {
  // Indexed by Row::Kind, so it must keep the order of that enum.
  static constexpr const char* kPlaces[] = {"starter", "bench", "bench", "reserve"};
  const Row& row = rows_[index];
  showPlayer(shown, row.player.get());
  if (!row.player) shown.get<TextView>("name")->setText(word("tibulist"));
  shown.get<TextView>("place")->setText(word(kPlaces[row.kind]));

  // kNobody is the largest size_t and so fails this comparison, which leaves chosen null.
  const Row* chosen = selected_ < rows_.size() ? &rows_[selected_] : nullptr;
  const bool self = index == selected_;
  // Two players outside have nothing to exchange, and an empty place can be taken only by someone
  // from outside. So a starter fits a substitute or a player outside, while an empty place fits
  // neither a substitute nor another empty place.
  const bool fits = chosen && !self && (chosen->kind != Row::Outside || row.kind != Row::Outside) &&
                    (row.kind != Row::EmptyPlace || chosen->kind == Row::Outside) &&
                    (chosen->kind != Row::EmptyPlace || row.kind == Row::Outside);
  shown.get("chosen")->setVisible(self);
  shown.get("swap")->setVisible(fits);
  shown.get("off")->setVisible(self && row.kind == Row::Substitute);
  // A chosen substitute shows "off" instead of "view", a chosen starter keeps "view", and a chosen
  // empty place has neither.
  shown.get("view")->setVisible(row.player && (!chosen || (self && row.kind != Row::Substitute)));
}

void NewLineupList::choose(size_t index) {
  // Choosing the same row again clears the choice. All rows are redrawn, since their buttons
  // depend on it.
  selected_ = index == selected_ ? kNobody : index;
  list_->refresh();
}

void NewLineupList::view(size_t index) {
  // Needs a row with a player; showRow hides the button on empty places.
  openScreen("NewCardInfoLayer", Ref<Object>(make<ConfigCardItem>(*rows_[index].player)));
}

void NewLineupList::requestSwap(size_t index) {
  if (selected_ >= rows_.size()) return;
  const Row *first = &rows_[index], *second = &rows_[selected_];
  // An empty place always goes first in the request: with place 13 chosen and player 900 pressed,
  // 13 and 900 are sent.
  if (!second->player) std::swap(first, second);
  // pressed_ changes only if the request went out, so a refused one leaves the row of the earlier
  // request in place.
  if (change_.send(this, &NewLineupList::onRequestPlayerSwapCb, &LineupListModel::getPlayerSwap, first->id(),
                   second->id()))
    pressed_ = index;
}

void NewLineupList::onRequestPlayerSwapCb(LineupListModel& model) {
  if (CommonTip::showFailure(model)) return;
  const Row &first = rows_[pressed_], &second = rows_[selected_];
  // Both numbers are read before either player moves, since the first move may overwrite the
  // number the second one needs.
  const int numbers[] = {first.player ? first.player->getNumber() : -1,
                         second.player ? second.player->getNumber() : -1};
  // Gives the player of one row the position of the other; an empty place has nobody to move. Who
  // goes outside loses his number. Who comes in takes the server's number, or else that of the
  // player he replaces: with -1 from the server and a 9 replaced, he gets 9. If both are negative,
  // or he was already in the lineup, his number stays.
  const auto move = [&](const Row& row, const Row& to, int number) {
    if (!row.player) return;
    row.player->setPosition(to.position);
    if (to.position <= 0)
      row.player->setNumber(-1);
    else if (row.position <= 0 && (model.getNumber() >= 0 || number >= 0))
      row.player->setNumber(model.getNumber() >= 0 ? model.getNumber() : number);
  };
  move(first, second, numbers[1]);
  move(second, first, numbers[0]);
  changed();
  NewbieHelper& guide = *NewbieHelper::getInstance();
  // The x of 107 is that of the first tab, which leads back to the pitch.
  if (guide.checkCurHelper(kLesson))
    guide.checkHelpStep(kLesson, 6, {107, LayoutHelp::getInstance()->getMidLayoutTop() - 30});
}

void NewLineupList::takeOff(size_t index) {
  if (change_.send(this, &NewLineupList::onXiaZhenCb, &LineupListModel::getPlayerXiaZhen, rows_[index].id()))
    pressed_ = index;
}

void NewLineupList::onXiaZhenCb(LineupListModel& model) {
  if (CommonTip::showFailure(model)) return;
  PlayerInstanceVo& player = *rows_[pressed_].player;
  // Position 0 puts him among the players outside when changed() rebuilds the rows.
  player.setPosition(0);
  player.setNumber(-1);
  changed();
}

void NewLineupList::changed() {
  user().setPlayerBattleSyncFlag(1);
  user().updatePlayersZhanli();
  updateCellList();
}

// ---- the lesson: the newcomer, the best one outside, takes the free place above him

size_t NewLineupList::newcomer() const {
  // The players outside stand at the end, best first, so the first one found is the newcomer. He
  // counts only if the row right above him is an empty place: with 18 rows before him and the last
  // of them empty, the result is 18.
  const auto outside = std::ranges::find(rows_, Row::Outside, &Row::kind);
  const bool hasPlace = outside != rows_.end() && outside != rows_.begin() && (outside - 1)->kind == Row::EmptyPlace;
  return hasPlace ? static_cast<size_t>(outside - rows_.begin()) : kNobody;
}

void NewLineupList::goOnWithLesson() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  const size_t row = newcomer();
  if (!guide.checkCurHelper(kLesson) || row == kNobody) return;
  // Scrolls by percentage: row 18 of 37 gives 50. A newcomer has a row above him, so there are at
  // least two rows and the divisor is not 0.
  list_->scrollTo(100 * static_cast<float>(row) / static_cast<float>(rows_.size() - 1));
  guide.checkSubHelpStep(kLesson, 4, NewbieHelper::middleOf(*list_->row(row)));
}

void NewLineupList::notificationCallback(int lesson) {
  constexpr int kChoose = 404, kSwap = 405;
  const size_t row = newcomer();
  if (row == kNobody) return;
  if (lesson == kChoose) {
    // Choosing the newcomer comes first, since that is what makes the swap button appear on the
    // empty place above him.
    choose(row);
    NewbieHelper::getInstance()->checkSubHelpStep(kLesson, 5,
                                                  NewbieHelper::middleOf(*list_->row(row - 1)->get("swap")));
  }
  if (lesson == kSwap) requestSwap(row - 1);
}
