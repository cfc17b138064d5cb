#pragma once
#include "Data/Players/CommonPlayerCollectData.h"
#include "Model/Readers/AchieveRanks.h"

inline constexpr FieldOf<PlayerAchieveVo> kCollectedPlayer[] = {{"playerId", &PlayerAchieveVo::mPlayerId},
                                                                {"level", &PlayerAchieveVo::mStar},
                                                                {"star", &PlayerAchieveVo::mMaxStar}};

// The club's collection of players. Team state is the caller's business.
class PlayerAchieveModle : public AchieveRanksModel {
 public:
  static constexpr int kActivate = 1, kRaise = 2;  // level types

  FIELD(int, Level)
  FIELD(int, Collect)                     // the value that the level is measured against
  FIELD(int, ProNum)                      // collection props held
  Dictionary<PlayerAchieveVo> playerDic;  // by player; star 0: owned, not activated

  bool getMainInfo(Call<> done) { return post(2249, &PlayerAchieveModle::parseMainInfo, done); }
  // One player: type 1 and his id. All that can be paid for: id 0 and type 1 main clubs, 2 other clubs, 3 both.
  bool activeOrLevelUp(int type, int levelType, int id, Call<> done) {
    return post(2250, {{"type", type}, {"levelType", levelType}, {"id", id}}, &PlayerAchieveModle::parseMainInfo, done);
  }
  bool getRankInfo(int type, Call<> done) {
    return post(2251, {{"type", type}}, &PlayerAchieveModle::onGetRankInfoCb, done, Asking);
  }

 private:
  void parseMainInfo(const Json::Value& data);
};
