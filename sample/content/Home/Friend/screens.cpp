/*
 * Shows three pages of the friends layer and the pop for a message to a friend. Without an
 * argument the layer picks its own first page.
 */
#include "Scenes/Home/Friend/FriendChatPop.h"
#include "Scenes/Home/Friend/FriendLayer.h"
#include "sample/world/screen.h"

namespace {

Ref<FriendChatPop> messageToAFriend() {
  // Only the id and the name are filled in; the rest keeps its defaults.
  FriendVo club;
  club.setUid("1-100301");
  club.setTeamName("老木匠的球队");
  return make<FriendChatPop>(club);
}

const Screen friendScreens[] = {{"friends", +[] { return make<FriendLayer>(); }},
                                {"friends to find", +[] { return make<FriendLayer>(FriendLayer::kFind); }},
                                {"friends' black list", +[] { return make<FriendLayer>(FriendLayer::kBlackList); }},
                                {"friend message", &messageToAFriend}};

}  // namespace
