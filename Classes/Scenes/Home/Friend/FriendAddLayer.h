#pragma once
#include "Scenes/Home/Friend/FriendPage.h"

// Clubs that can be asked to be friends: those that the server recommends, or those found by name.
class FriendAddLayer : public FriendPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addSearch();
  void showEmpty(bool empty) override { empty_->setVisible(empty); }
  Ref<FriendCell> makeRow() override;
  void fillRow(FriendCell& row, const ConfigFriendData& record) override;

  void onRefresh() { request_.send(this, &FriendAddLayer::onFriendListCb, &FriendModel::getRefreshList); }
  void onFind();
  void onFriendListCb(FriendModel& model) {
    if (takeList(model)) showFirst();
  }
  void shenqingCallback(Control* button);
  void onFriendApplyCb(FriendModel& model);
  void oneKeyApplyCallback();
  void onOneKeyApplyCb();

  Sprite* empty_ = nullptr;
  EditBox* name_ = nullptr;
};
