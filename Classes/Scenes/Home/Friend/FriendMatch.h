/*
 * Starts a match against one club by passing its uid to the common match start. The result handler
 * is empty, so a friendly match adds nothing of its own to the result screen.
 */
#pragma once
#include "Model/Home/Friend/FriendMatchModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startFriendMatch(Node* screen, const std::string& friendUid, Call<FriendMatchModel&> done) {
  return MatchCommon::start({.luaTypeName = "friendmatch",
                             .result = [](NewMatchResultScene&, const MatchGains&) {},
                             .advises = false,
                             .skip = MatchKind::AtOnce,
                             .marksAll = false},
                            {screen, done}, &FriendMatchModel::friendMatch, friendUid);
}
