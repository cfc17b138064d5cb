/*
 * Registers the friends screen under the name "FriendLayer" and gives it three tabs, each of which
 * makes its own page.
 */
#include "Scenes/Home/Friend/FriendLayer.h"

#include "Control/Doors.h"
#include "Scenes/Home/Friend/FriendAddLayer.h"
#include "Scenes/Home/Friend/FriendBlackListLayer.h"
#include "Scenes/Home/Friend/FriendListLayer.h"

namespace {

// The number given to the door is a FriendLayer::Page: 101, for example, opens the screen at
// kFind.
const Door friendDoor{"FriendLayer", [](int page) { return make<FriendLayer>(page); }};

}  // namespace

bool FriendLayer::init() {
  setPlainTabs({{kFriends, "hyml", pageOf<FriendListLayer>()},
                {kFind, "tjhy", pageOf<FriendAddLayer>()},
                {kBlackList, "hmd", pageOf<FriendBlackListLayer>()}},
               first_);
  return true;
}
