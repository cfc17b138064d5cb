/*
 * Holds the clubs of a friends tab and shows them in a table. takeList() replaces the records and
 * redraw() makes the table fetch its rows again, whose look comes from the subclass through
 * makeRow() and fillRow(). A tapped button leads to its record by the index of its row, whereas a
 * response finds its club by the stored uid. addTable() must have run before the first redraw().
 */
#include "Scenes/Home/Friend/FriendPage.h"

#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/base/text.h"

void FriendPage::addTable(const char* name, float below, float above) {
  const LayoutHelp& help = *LayoutHelp::getInstance();
  const float bottom = help.getMidLayoutBottom() + below;
  const Size view{width(), help.getMidLayoutTop() - above - bottom};
  table_ = add(make<TableView>(static_cast<TableSource*>(this), view), 6, bottom);
  table_->setName(name);
}

Ref<TableCell> FriendPage::tableCellAtIndex(TableView* table, int index) {
  Ref<TableCell> row = table->dequeue();
  if (!row) row = makeRow();
  // A reused row still carries the name and contents of another club, so both are set each time.
  // Names count from 1: index 0 is "club 1".
  row->setName(formatted("club %d", index + 1));
  fillRow(static_cast<FriendCell&>(*row), *friendArray_[static_cast<size_t>(index)]);
  return row;
}

FriendVo* FriendPage::clubOf(const Control* rowButton) const {
  const auto* row = as<TableCell>(rowButton->parent());
  // The button has to be a direct child of the row. Otherwise the index becomes the size of the
  // list, which fails the test below and gives null; a negative index turns into a huge number and
  // fails too.
  const size_t index = row ? static_cast<size_t>(row->index()) : friendArray_.size();
  return index < friendArray_.size() ? &friendArray_[index]->friendVo : nullptr;
}

bool FriendPage::takeList(const FriendModel& model) {
  // Checked before the list is cleared, so a failure leaves the old rows in place.
  if (CommonTip::showFailure(model)) return false;
  friendArray_.clear();
  for (auto [uid, club] : model.friendDic) friendArray_.push_back(make<ConfigFriendData>(club));
  redraw();
  return true;
}

void FriendPage::redraw() {
  showEmpty(friendArray_.empty());
  table_->reloadInPlace();
}

FriendVo* FriendPage::requestedClub() const {
  for (const Ref<ConfigFriendData>& row : friendArray_)
    if (row->friendVo.getUid() == requestedUid_) return &row->friendVo;
  return nullptr;
}

void FriendPage::removeAsked() {
  std::erase_if(friendArray_,
                [&](const Ref<ConfigFriendData>& row) { return row->friendVo.getUid() == requestedUid_; });
  redraw();
}
