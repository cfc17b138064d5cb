#pragma once
#include "Net/BaseModel.h"

// A club of the league team.
struct TeamStarsVo : BaseObject {
  FIELD(int, ClubId)
  FIELD(int, Type)  // its line: 1 forward, 2 midfield, 3 defence; others stand outside
  FIELD(std::string, TeamUid)
  FIELD(int, Level)
  FIELD(std::string, TeamName)  // with its server
  FIELD(int, FW)
  FIELD(int, MF)
  FIELD(int, DF)
  FIELD(int, TeamIcon)
  FIELD(int, Channel)
  FIELD(int, Sid)
};

// Which clubs stand on the lines of the league team.
class StarsPositionModel : public BaseModel {
 public:
  FIELD(int, PositionStatus)  // 2: they can be exchanged
  FIELD(int, MatchStatus)
  FIELD(int, MatchLevel)
  FIELD(int, ClubIcon)
  FIELD(int, PlayerStatus)
  Dictionary<TeamStarsVo> teamDic;  // by type

  bool playerPosition(Call<> done) { return post(1534, &StarsPositionModel::onPlayerPositionCb, done); }
  bool playerExchage(int oneType, int twoType, Call<> done) {
    return post(1535, {{"oneType", oneType}, {"twoType", twoType}}, &StarsPositionModel::onPlayerPositionCb, done);
  }

 private:
  void onPlayerPositionCb(const Json::Value& data);
};
