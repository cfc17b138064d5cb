/*
 * Registers the friend layer in its default, find and black list forms, each wrapped by
 * overHubGround, and a message pop for a made-up friend.
 */
#include "Scenes/Friend/FriendChatPop.h"
#include "Scenes/Friend/FriendLayer.h"
#include "sample/content/Activity/overground.h"
#include "sample/world/screen.h"

namespace {

// The uid and club name are filled in before the pop is constructed, since it takes the friend as
// its constructor argument.
Ref<FriendChatPop> messageToAFriend() {
  FriendVo club;
  club.setUid("1-100301");
  club.setTeamName("老木匠的球队");
  return make<FriendChatPop>(club);
}

const Screen friendScreens[] = {{"friends", +[] { return overHubGround(make<FriendLayer>()); }},
                                {"friends to find", +[] { return overHubGround(make<FriendLayer>(FriendLayer::kFind)); }},
                                {"friends' black list", +[] { return overHubGround(make<FriendLayer>(FriendLayer::kBlackList)); }},
                                {"friend message", &messageToAFriend}};

}  // namespace
