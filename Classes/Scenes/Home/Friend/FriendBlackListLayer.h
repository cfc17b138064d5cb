/*
 * Has no state of its own: the rows, the running request and the club it concerns are kept by
 * FriendPage, whose default fillRow() serves here too.
 */
#pragma once
#include "Scenes/Home/Friend/FriendPage.h"

// The clubs that the player has shielded.
class FriendBlackListLayer : public FriendPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  Ref<FriendCell> makeRow() override;
  void onFriendBlackListCb(FriendModel& model) { takeList(model); }
  void onJieJin(Control* button);
  void onFriendJieJinCb(FriendModel& model);
};
