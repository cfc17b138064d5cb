#pragma once
#include "Data/Players/CommonPlayerCollectData.h"
#include "Model/Readers/AchieveRanks.h"

inline constexpr FieldOf<PlayerAchieveVo> kCollectedPlayer[] = {{"playerId", &PlayerAchieveVo::mPlayerId},
                                                                {"level", &PlayerAchieveVo::mStar},
                                                                {"star", &PlayerAchieveVo::mMaxStar}};

// Requests about the club's collection of players. The caller updates the team state.
class PlayerAchieveModle : public AchieveRanksModel {
 public:
  static constexpr int kActivate = 1, kRaise = 2;  // values of "levelType"

  FIELD(int, Level)
  FIELD(int, Collect)                     // collection value, which decides the level
  FIELD(int, ProNum)                      // collection props held
  Dictionary<PlayerAchieveVo> playerDic;  // by player id; star 0: owned, but not activated

  bool getMainInfo(Call<> done) { return post(2249, &PlayerAchieveModle::parseMainInfo, done); }
  // For one player, type is 1 and id is his. To activate or raise as many as the props pay for, id is 0 and type is 1
  // for the main clubs, 2 for other clubs, 3 for both.
  bool activeOrLevelUp(int type, int levelType, int id, Call<> done) {
    return post(2250, {{"type", type}, {"levelType", levelType}, {"id", id}}, &PlayerAchieveModle::parseMainInfo, done);
  }
  bool getRankInfo(int type, Call<> done) {
    return post(2251, {{"type", type}}, &PlayerAchieveModle::onGetRankInfoCb, done, Asking);
  }

 private:
  void parseMainInfo(const Json::Value& data);
};
