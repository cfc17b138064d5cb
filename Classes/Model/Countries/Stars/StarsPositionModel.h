#pragma once
#include "Net/BaseModel.h"

// A club that belongs to the player's team in the stars league.
struct TeamStarsVo : BaseObject {
  FIELD(int, ClubId)
  FIELD(int, Type)  // the line on which the club plays: 1 forward, 2 midfield, 3 defence; other values: on none
  FIELD(std::string, TeamUid)
  FIELD(int, Level)
  FIELD(std::string, TeamName)  // with the server's name
  FIELD(int, FW)
  FIELD(int, MF)
  FIELD(int, DF)
  FIELD(int, TeamIcon)
  FIELD(int, Channel)
  FIELD(int, Sid)
};

// Requests for the clubs on the lines of the player's team, and for exchanging two of them.
class StarsPositionModel : public BaseModel {
 public:
  FIELD(int, PositionStatus)  // 2: clubs can be exchanged
  FIELD(int, MatchStatus)
  FIELD(int, MatchLevel)
  FIELD(int, ClubIcon)
  FIELD(int, PlayerStatus)
  Dictionary<TeamStarsVo> teamDic;  // by Type

  bool playerPosition(Call<> done) { return post(1534, &StarsPositionModel::onPlayerPositionCb, done); }
  bool playerExchage(int oneType, int twoType, Call<> done) {
    return post(1535, {{"oneType", oneType}, {"twoType", twoType}}, &StarsPositionModel::onPlayerPositionCb, done);
  }

 private:
  void onPlayerPositionCb(const Json::Value& data);
};
