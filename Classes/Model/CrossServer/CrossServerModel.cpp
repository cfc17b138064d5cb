/*
 * Stores the teams of the championship in UserData and then posts "teaminfo", even if the response
 * has no team list.
 */
#include "Model/CrossServer/CrossServerModel.h"

#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "engine/base/notifications.h"

void CrossServerModel::onGetKuafuChamList(const Json::Value& data) {
  if (data.isObject() && data.isMember("teamList")) {
    UserData& user = *UserData::getInstance();
    user.crossServerChampionDic.clear();
    for (const Json::Value& entry : list(data, "teamList")) {
      const std::string team = text(entry, "teamUid");
      // Teams without an id share the key "0-0".
      user.crossServerChampionDic.set(team.empty() ? "0-0" : team, make<Box<int>>(1));
    }
    user.getSelfCrosSerChamStatus(true);
  }
  notifications::post("teaminfo");
}
