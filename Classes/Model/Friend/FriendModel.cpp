/*
 * Stores the answer to a look at another club; a player list that readShownPlayers rejects makes
 * the request fail with kListError.
 */
#include "Model/Friend/FriendModel.h"

void FriendModel::onGetFriendViewCb(const Json::Value& data) {
  setCoachId(integer(data, "coachId"));
  setFormationId(integer(data, "formatId"));
  setJerseysId(integer(data, "jerseysId"));
  if (!readShownPlayers(data, playerDic, {.specialClub = integer(data, "icon")})) fail(kListError);
}
