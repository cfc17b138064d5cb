/*
 * Stores the account server's answer to a channel login: the session through the model's own
 * setters, the logout state in the shared ConfigInfo.
 */
#include "Model/ChannelLoginModels.h"

#include "Base/ConfigInfo.h"
#include "Util/UserData.h"

std::string ChannelLoginModel::accountUrl(const char* path) { return UserData::getInstance()->getAccountUrl() + path; }

void ChannelLoginModel::onGetUserInfoCb(const Json::Value& data) {
  setUid(integer(data, "uid"));
  setToken(text(data, "token"));
  // A missing or null account becomes "0".
  setUcAccountId(member(data, "accountId").isNull() ? "0" : text(data, "accountId"));
  ConfigInfo::getInstance()->setLogoutState(integer(data, "logout"));
}
