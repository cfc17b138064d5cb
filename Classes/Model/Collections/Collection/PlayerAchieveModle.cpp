/*
 * Replaces the collection with the one in the response, after a query as well as after activating
 * or raising players.
 */
#include "Model/Collections/Collection/PlayerAchieveModle.h"

void PlayerAchieveModle::parseMainInfo(const Json::Value& data) {
  // An empty object fails too, before the old collection is touched.
  if (!data.isObject() || data.empty()) return void(fail());
  setLevel(integer(data, "level"));
  setCollect(integer(data, "require"));
  setProNum(integer(data, "propNum"));
  playerDic.clear();
  readList(playerDic, list(data, "playerList"), kCollectedPlayer, &PlayerAchieveVo::mPlayerId);
}
