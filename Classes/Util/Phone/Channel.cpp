/*
 * Sends the player's id, team name, level, latest server and registration date to the app in one
 * report. Level and server id go as decimal text, read at the moment of the call.
 */
#include "Util/Phone/Channel.h"

#include "Base/ConfigInfo.h"
#include "Util/Phone/App.h"
#include "Util/Team/UserData.h"
#include "engine/base/single.h"

ChannelManager* ChannelManager::getInstance() { return single<ChannelManager>(); }

SdkUtil* SdkUtil::getInstance() { return single<SdkUtil>(); }

void SdkUtil::jniUcSubmitExtendData() {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  app::ucSdkSubmitExtendData(user().getUid(), user().teamInfo.getTeamName(), std::to_string(user().teamInfo.getLevel()),
                             std::to_string(config.getLatestServerId()), config.getLatestServerName(),
                             user().teamInfo.getRegistDate());
}
