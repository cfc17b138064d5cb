#pragma once
#include "Scenes/Home/Friend/FriendPage.h"
#include "Util/Team/ServerStamp.h"

// Clubs to which the player can send a friend request: those that the server recommends, or those found by name.
class FriendAddLayer : public FriendPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addSearch();
  void showEmpty(bool empty) override { empty_->setVisible(empty); }
  Ref<FriendCell> makeRow() override;
  void fillRow(FriendCell& row, const ConfigFriendData& record) override;

  void onRefresh() { ask(""); }
  void onFind();
  void ask(const std::string& name);
  void onFriendListCb(FriendModel& model);
  void shenqingCallback(Control* button);
  void onFriendApplyCb(FriendModel& model);
  void oneKeyApplyCallback();
  void onOneKeyApplyCb();

  ServerStamp loadedState_;  // when the rows were loaded
  // The name with which the rows were found, and the name in the last request. "": recommended clubs.
  std::string sought_, requestedName_;
  Sprite* empty_ = nullptr;
  EditBox* name_ = nullptr;
};
