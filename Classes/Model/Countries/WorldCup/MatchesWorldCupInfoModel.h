#pragma once
#include "Data/Records/GoodsVo.h"
#include "Net/BaseModel.h"

struct WorldCupPveVo : BaseObject {
  FIELD(int, Param)  // position in the list
  FIELD(int, PveId)
  FIELD(int, AtkScore)
  FIELD(int, DefScore)
  FIELD(int, Status)
};

struct WorldCupAwardPropVo : BaseObject {
  FIELD(int, Rank)
  std::vector<Ref<GoodsVo>> propArray;
};

struct WorldCupAwardVo : BaseObject {
  FIELD(int, Type)
  Dictionary<WorldCupAwardPropVo> rankDic;  // by rank
};

struct WorldCupInfoVo : BaseObject {
  static constexpr int kChallenges = 1;  // a value of MatchStatus: the challenges are listed

  FIELD(int, UserType)
  FIELD(int, RemainCount)
  FIELD(int, MaxMatchCount)
  FIELD(int, ResetCount)
  FIELD(int, MaxResetCount)
  FIELD(int, MatchType)
  FIELD(int, MatchStatus)
  Dictionary<WorldCupPveVo> pveDic;      // by Param
  Dictionary<WorldCupAwardVo> awardDic;  // by type
};

// Requests for the world cup's challenges against the computer: their numbers, opponents and awards. After a reset
// getDiamond() is the club's new balance.
class MatchesWorldCupInfoModel : public BaseModel {
  using Self = MatchesWorldCupInfoModel;

 public:
  FIELD(int, MatchCount)               // set by a reset
  Ref<WorldCupInfoVo> worldCupInfoVo;  // the last complete response
  Dictionary<WorldCupPveVo> pveDic;    // challenges of one type, by Param

  bool getWorldCupInfo(Call<> done) { return post(1068, &Self::onGetWorldCupInfo, done); }
  bool getWorldCupTiaozhanInfo(int type, Call<> done) {
    return post(1069, {{"type", type}}, &Self::onGetWorldCupTiaozhanInfo, done);
  }
  bool getWorldCupReset(Call<> done) { return post(1092, &Self::onGetWorldCupReset, done); }

 private:
  void onGetWorldCupInfo(const Json::Value& data);
  void onGetWorldCupTiaozhanInfo(const Json::Value& data);
  void onGetWorldCupReset(const Json::Value& data);
};
