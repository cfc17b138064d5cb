/*
 * Links the world's databases into the writable directory, saves the account and its server, and
 * only then starts a login with a new model, which the caller must hold.
 */
#include "sample/world/player.h"

#include <filesystem>

#include "Base/ConfigInfo.h"
#include "Data/Table.h"
#include "Model/Start/Login/LoginModel.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/files.h"

namespace sample {

void rememberPlayer(const std::string& world, const std::string& serverName, const std::string& gameServer,
                    int serverNo) {
  for (const std::string name : {"cache.db", "player.db", "equip.db"}) {
    // A repeated login finds the links already there; taking the error here keeps create_symlink()
    // from throwing then.
    std::error_code thereAlready;
    std::filesystem::create_symlink(world + "/db/" + name, files::writableDirectory() + name, thereAlready);
  }
  ConfigInfo& config = *ConfigInfo::getInstance();
  config.saveUidAndTokenToFile(100234, "sample-token");
  config.saveLatestServerInfo(serverNo, serverName, gameServer);
  config::reopenIfOther();
}

Ref<Object> logIn(const std::string& world, const std::string& gameServer, int serverNo) {
  rememberPlayer(world, "星河", gameServer, serverNo);
  AuditUtil::getInstance()->setResFlag(1);  // the account may see all pictures
  auto login = make<LoginModel>();
  login->loginGame({});
  return login;
}

}  // namespace sample
