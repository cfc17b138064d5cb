/*
 * Shows the club of another player, found by his uid, and offers his honours and a friend request.
 * load() asks for the club, and onFriendViewCb() hands the club's data and lineup to the squad
 * view.
 */
#include "Scenes/Home/Friend/ChatFriendViewLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

const Door senderDoor{"ChatFriendViewLayer",
                      [](const Box<std::string>& uid) { return make<ChatFriendViewLayer>(uid.value); }};

}  // namespace

bool ChatFriendViewLayer::init() {
  ClubSquadView::init();
  addTextButton("jiahaoyou", {this, &ChatFriendViewLayer::addFriendCallback});
  addImageButton("btn_text_ckry.png", {this, &ChatFriendViewLayer::honourCallback})->setName("honours");
  return true;
}

void ChatFriendViewLayer::load() {
  view_.ask(this, &ChatFriendViewLayer::onFriendViewCb, &MatchesNewHaomenModel::clubChakan, friendUid_);
}

void ChatFriendViewLayer::onFriendViewCb(MatchesNewHaomenModel& model) {
  setParam(ConfigFriendData(model.club(friendUid_)));
  ShownLineup lineup = model.shown();
  // The lineup is shown without the kit that came with it.
  lineup.kit.reset();
  show(lineup);
}

void ChatFriendViewLayer::addFriendCallback() {
  // Uses a Pending of its own, apart from the one that loads the club.
  apply_.ask(this, &ChatFriendViewLayer::onAddFriendCb, &FriendModel::getFriendApply, friendUid_);
}

void ChatFriendViewLayer::onAddFriendCb() { CommonTip::show(texts::friends("sendok")); }
