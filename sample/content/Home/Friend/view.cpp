/*
 * Shows another club as seen from the friends list and from the chat. The first needs a filled-in
 * record, the second only the id of the club.
 */
#include "Scenes/Home/Friend/ChatFriendViewLayer.h"
#include "Scenes/Home/Friend/FriendViewLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "sample/world/screen.h"

namespace {

Ref<FriendViewLayer> friendsClub() {
  FriendVo club;
  club.setUid("1-100301");
  club.setTeamName("老木匠的球队");
  club.setIcon(AuditUtil::getClubIconId(6));
  club.setLevel(94);
  club.setVip(11);
  const auto view = make<FriendViewLayer>();
  // The record is wrapped and handed over before the view is returned.
  view->setParam(ConfigFriendData(club));
  return view;
}

const Screen friendViews[] = {{"view of a friend", &friendsClub},
                              {"view from the chat", +[] { return make<ChatFriendViewLayer>("1-100304"); }}};

}  // namespace
