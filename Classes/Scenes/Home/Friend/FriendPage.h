#pragma once
#include <vector>

#include "Control/BaseLayer.h"
#include "Model/Home/Friend/FriendModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/FriendCell.h"

// A tab of the friends screen: a list of clubs, and one request at a time.
class FriendPage : public BaseLayer, protected TableSource {
 protected:
  // "below" and "above" are the heights that stay free within the middle area.
  void addTable(const char* name, float below, float above);
  virtual void showEmpty(bool empty) { showEmptyList(empty); }
  virtual Ref<FriendCell> makeRow() = 0;
  virtual void fillRow(FriendCell& row, const ConfigFriendData& record) { row.setClub(record.friendVo); }

  const std::vector<Ref<ConfigFriendData>>& rows() const { return friendArray_; }
  FriendVo* clubOf(const Control* rowButton) const;
  bool takeList(const FriendModel& model);  // shows a failure, and then returns false
  void redraw();                            // keeps the scroll position
  void showFirst() { table_->scrollToIndex(0); }

  // Sends a request about the club of a row. In the callback, asked() returns this club, even if its row has moved.
  template <class Page>
  void askAbout(const Control* rowButton, void (Page::*then)(FriendModel&),
                bool (FriendModel::*operation)(const std::string&, Call<>)) {
    const FriendVo* club = clubOf(rowButton);
    if (club && request_.send(static_cast<Page*>(this), then, operation, club->getUid()))
      requestedUid_ = club->getUid();
  }
  FriendVo* requestedClub() const;
  void removeAsked();

  Pending<FriendModel> request_;

 private:
  int numberOfCellsInTableView(TableView*) override { return static_cast<int>(friendArray_.size()); }
  Size cellSizeForTable(TableView*) override { return {640, 102}; }
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override;

  std::vector<Ref<ConfigFriendData>> friendArray_;
  std::string requestedUid_;
  TableView* table_ = nullptr;
};
