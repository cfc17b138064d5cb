#pragma once
#include "Data/Records/TeamInfoVo.h"
#include "Data/Records/TeamRecords.h"
#include "Net/BaseModel.h"

// The login at the chosen game server, whose response has the whole state of the team; and reports about the device.
class LoginModel : public BaseModel {
 public:
  FIELD(int, MailCount)
  FIELD(int, LevelPackage)
  FIELD(int, RecruitCount)
  FIELD(std::string, TeamName)  // empty once the user has created his team
  FIELD(int, Step)              // step of the tutorial; 0 and 1: the user chooses a club, 2: he creates his team
  FIELD(int, LegendStep)        // step of the opening story; 100: finished
  FIELD(int, Club)              // 0: none yet
  TeamInfoVo teamInfo;
  Dictionary<LoginNoticeVo> noticeDic;  // by id

  bool loginGame(Call<> done) { return post(1001, &LoginModel::loginCallback, done); }
  // Loads the team's state again during the game, after lost responses.
  bool reloadClub(Call<> done) { return post(1001, &LoginModel::onClubReloaded, done); }
  static void addUpPowers();  // computes bonuses and powers from the loaded state
  bool gdtSendDeviceId(const std::string& id, int type, Call<> done) {
    return post(1273, {{"id", id}, {"type", type}}, done);
  }
  bool uploadDeviceId(const std::string& id, Call<> done) { return post(1341, {{"id", id}}, done, Quiet); }

 private:
  void loginCallback(const Json::Value& data);
  void onClubReloaded(const Json::Value& data);
};
