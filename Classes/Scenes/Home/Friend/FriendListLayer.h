/*
 * Adds to FriendPage two modes for the rows, normal and editing, and the counts of friends and
 * gifts. The list request, the gift to all and the actions on single clubs go through the
 * inherited request_. Messages are left to FriendChatPop, which has a request of its own.
 */
#pragma once
#include "Scenes/Common/Boards/FriendListLayerCell.h"
#include "Scenes/Home/Friend/FriendPage.h"

// The player's friends. He gets stamina when he cheers one on, ten times a day.
class FriendListLayer : public FriendPage {
 public:
  bool init() override;
  void onEnter() override;
  bool touchBegan(const Touch& touch) override;

 private:
  void addCounts();
  Ref<FriendCell> makeRow() override;
  void fillRow(FriendCell& row, const ConfigFriendData& record) override;
  void tableCellTouched(TableView*, TableCell* row) override;
  void updataFriendCount();
  void updataInspireCount(int given);

  // Used on entering the page and again after the gift to all.
  void requestFriendList() { request_.send(this, &FriendListLayer::onFriendListCb, &FriendModel::getFriendList); }
  void onFriendListCb(FriendModel& model);
  void guwuCallback(Control* button);
  void onFriendEnhanceCb(FriendModel& model);
  void oneKeyCallback() { request_.send(this, &FriendListLayer::onOneKeyGuwuCb, &FriendModel::getFriendOneKey); }
  void onOneKeyGuwuCb(FriendModel& model);
  void sendMsgCallback(Control* button);

  void onBianji() { setConfigType(FriendListLayerCell::kEditing); }
  void onWancheng() { setConfigType(FriendListLayerCell::kNormal); }
  void setConfigType(FriendListLayerCell::ConfigType type);
  void deleteCallback(Control* button);
  void onFriendDeleteCb(FriendModel& model);
  void pingbiCallback(Control* button);
  void onPingbiCb(FriendModel& model);

  // Change it through setConfigType(), which also swaps the buttons and redraws the rows.
  FriendListLayerCell::ConfigType configType_ = FriendListLayerCell::kNormal;
  // inspireCount_ is the number of gifts given today, from 0 to 10, not the number left. Both
  // fields are 0 until the first list arrives.
  int maxFriendCount_ = 0, inspireCount_ = 0;
  // Where the last touch began; it decides whether a tap on a row opens the club.
  float lastTouchX_ = 0;
  // All three are created in init(), so updataInspireCount() and setConfigType() may be called
  // only after it.
  ControlButton *edit_ = nullptr, *done_ = nullptr, *inspireAll_ = nullptr;
  Label *count_ = nullptr, *giftsLeft_ = nullptr;
};
