#pragma once
#include "Data/Records/ServerListVo.h"
#include "Data/Records/UserServerInfoVo.h"
#include "Net/BaseModel.h"

// The requests before a game server is chosen. They go to the update service, and to the data centre, which knows all
// of a user's clubs.
class UpdateModel : public BaseModel {
 public:
  // ---- update information; new legal lines and switches go to UserData
  FIELD(int, Has)                 // 1 or more: there is a newer app
  FIELD(int, Way)                 // 0: the app downloads it itself
  FIELD(int, ServerSatus)         // 0: the game servers are closed
  FIELD(std::string, NoticeDesc)  // reason why they are closed
  FIELD(std::string, WayDesc)
  FIELD(std::string, CdnUrl)  // address of the newer app
  FIELD(std::string, CdnUpdateDesc)
  FIELD(int, CdnThreadNum)
  FIELD(int, Share)
  FIELD(int, Delta)
  FIELD(std::string, UpdateSize)
  // ---- server list
  FIELD(std::string, AccountUrl)
  FIELD(std::string, StaticUrl)
  FIELD(std::string, CosUrl)
  FIELD(std::string, DcUrl)
  FIELD(std::string, PayUrl)
  Dictionary<ServerListVo> serverDic;  // by number
  // ---- packages
  FIELD(std::string, Version)       // version of the data package
  FIELD(std::string, LuaEngineVer)  // version of the scripts
  // ---- the user's clubs
  Dictionary<UserServerInfoVo> clubDic;  // in the server's order, from 0

  bool getUpdateInfo(int channelId, const std::string& version, const std::string& md5, Call<> done);
  bool getServerList(int channelId, const std::string& version, Call<> done);
  bool getResourceVer(int channelId, Call<> done);
  bool getEngineResVer(int channelId, Call<> done);
  bool getUserServerInfo(int uid, bool showLoading, Call<> done);  // the response is only a list, without a code
  // Reports to the advertising service which phone its advertisement has reached.
  bool addDeviceInfo(int channel, const std::string& imei, bool showLoading, Call<> done);

 private:
  bool ask(const char* operation, const Parameters& parameters, void (UpdateModel::*handler)(const Json::Value&),
           Call<> done);
  bool baseParser(const Json::Value& answer) override;
  void onGetUpdateInfoCb(const Json::Value& data);
  void onGetServerListCb(const Json::Value& data);
  void onGetResourceVerCb(const Json::Value& data) { setVersion(text(data, "version")); }
  void onGetEngineResVerCb(const Json::Value& data) { setLuaEngineVer(text(data, "version")); }
  void userServerInfoCb();

  bool bare_ = false;
};
