/*
 * Lists the shielded clubs and lets the player release one. Entering the page requests the list,
 * and a row's button requests the release of its club through askAbout(). The row goes only in the
 * callback, after the server has agreed.
 */
#include "Scenes/Home/Friend/FriendBlackListLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"

bool FriendBlackListLayer::init() {
  FriendPage::init();
  addTable("black list", 30, 65);
  return true;
}

void FriendBlackListLayer::onEnter() {
  FriendPage::onEnter();
  request_.send(this, &FriendBlackListLayer::onFriendBlackListCb, &FriendModel::getFriendBlackList);
}

Ref<FriendCell> FriendBlackListLayer::makeRow() {
  const auto row = make<FriendCell>();
  row->addButton("release", "jieJin001", 495)->onTap(this, &FriendBlackListLayer::onJieJin);
  return row;
}

void FriendBlackListLayer::onJieJin(Control* button) {
  askAbout(button, &FriendBlackListLayer::onFriendJieJinCb, &FriendModel::getFriendJieJin);
}

void FriendBlackListLayer::onFriendJieJinCb(FriendModel& model) {
  // After a failure the row stays, since the club is still shielded.
  if (CommonTip::showFailure(model)) return;
  CommonTip::show(texts::friends("friend_jiejin_succ"));
  removeAsked();
}
