#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "Data/Records/ServerListVo.h"
#include "Data/Records/UserAccountInfo.h"
#include "Data/Records/UserServerInfoVo.h"

// Settings of this phone and values of this run: account, session, chosen server, flags. Some are saved between runs.
// The session token and passwords are saved only in the protected storage.
class ConfigInfo : public Object {
 public:
  ConfigInfo();
  static ConfigInfo* getInstance();

  // ---- account and session
  FIELD(int, Uid)
  FIELD(std::string, Token)
  std::string getPlayerUid() const;  // "server-uid": the same account has a club on each server
  void saveUidAndTokenToFile(int uid, const std::string& token);
  FIELD(int, LogoutState)  // 1: the account is marked for deletion
  FIELD(int, InGameStatus)
  FIELD(int, TouristStatus)
  void saveTouristStatusToFile(int status);
  FIELD(int, TouristPop)
  FIELD(int, HandTouristBind)
  FIELD(int, AutoLoginStatus)  // not 0: the box for automatic login starts ticked
  void saveAutoLoginStatusToFile(int status);

  // ---- this installation
  FIELD(std::string, Version)
  FIELD(int, ChannelId)
  FIELD(int, OfficialStatus)
  const std::string& getWorkingDir();  // folder of the config databases
  void setWorkingDir(std::string folder) { mWorkingDir = std::move(folder); }
  std::string getDownloadDir() const;

  // ---- real name and play time
  FIELD(int, RealNamePopStatus)
  FIELD(float, RealNameTotlteTime)
  FIELD(float, RealNameDayTime)
  void updateRealNameTime();  // adds half a minute to both play times
  FIELD(long long, RealNameEndTime)
  FIELD(int, RealNameAward)
  FIELD(int, RealNameOpen)
  FIELD(int, AntiAddictionOpen)
  FIELD(int, RealNameShowPop)
  FIELD(int, TeePlayTimeStatus)  // 1: a minor has no play time left

  // ---- flags of screens
  int getHomeEffect() const;
  void setHomeEffect(int effect);
  int getNewsCenterShowStatus() const;  // per server and account; 1 until it is set
  void setNewsCenterShowStatus(int status);
  int getHelperStatus(std::string_view key) const;  // 1 until it is set
  void setHelperStatus(std::string_view key, int status);
  FIELD(int, ResetLineUpListPos)
  FIELD(bool, SmackStage1Talk)
  FIELD(bool, SmackStage2Talk)
  FIELD(bool, SmackStage3Talk)
  FIELD(bool, SmackStage3SuccessTalk)
  FIELD(bool, SmackStageFailTalk)
  FIELD(long long, SmackFreeFinishTime)
  FIELD(bool, EuroCup)

  // ---- the chosen server, and the last three, oldest first
  using Servers = std::vector<Ref<ServerListVo>>;
  int getLatestServerId() const;
  std::string getLatestServerName() const;
  std::string getLatestServerUrl() const;
  void saveLatestServerInfo(int id, const std::string& name, const std::string& url);
  void saveLatestServerInfo(const Ref<ServerListVo>& server);
  void saveLatestServerInfo() const;
  void addServerInfo(const Ref<ServerListVo>& server);
  const Servers& getLatestServerInfo();

  // ---- the user's clubs on all servers
  using Clubs = std::vector<Ref<UserServerInfoVo>>;
  const Clubs& getUserServerInfo();
  void setUserServerInfo(const Clubs& clubs);

  // ---- saved accounts: at most five, newest first
  using Accounts = std::vector<Ref<UserAccountInfo>>;
  const Accounts& getAllAccountInfo();
  void addAccountInfo(const Ref<UserAccountInfo>& account);
  void deleteAccountInfo(const UserAccountInfo& account);
  void saveAccountInfo() const;
  Ref<UserAccountInfo> getLatestAccountInfo() const;  // an empty record if there is none
  // The account of the last login. The password is passed as Base64 text.
  void saveAccountToFile(const std::string& name);
  void savePasswordToFile(const std::string& password);
  std::string getAccount() const;
  std::string getPassword() const;
  static std::string encodeData(std::string_view bytes);
  static std::string decodeData(std::string_view base64);  // stops at the first character that is not Base64

 private:
  void drop(size_t account);

  std::string mWorkingDir, latestServerUrl_;
  Servers serverHistory_;
  Clubs userServerInfoList_;
  Accounts accountList_;
};
