#pragma once
#include "Model/Readers/AchieveRanks.h"
#include "Net/BaseModel.h"

// A category of achievements.
struct AchieveInfoVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, Point)
  FIELD(int, Percent)
  FIELD(int, AwardStatus)
};

struct AchieveDetailsVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, Score)
  FIELD(int, NewCount)  // progress; the achievement needs Count
  FIELD(int, Count)
  FIELD(int, AwardStatus)
  Dictionary<GoodsExVo> propDic;
};

// Requests about the club's achievements. The screens update the team state.
class AchieveModel : public BaseModel {
 public:
  static constexpr int kReady = 2, kTaken = 3;                    // values of AwardStatus
  static constexpr int kTooMuchTili = 308, kTooMuchJingli = 309;  // response codes: the player must confirm the claim

  FIELD(int, Level)
  FIELD(int, Score)
  FIELD(int, LevelPer)  // percent of the way to the next level
  FIELD(int, MyRank)
  Dictionary<AchieveInfoVo> infoDic;        // by type
  Dictionary<AchieveDetailsVo> detailsDic;  // by id
  Dictionary<GoodsExVo> awardDic;
  Dictionary<AchieveRankVo> rankDic;  // by index in the response

  bool info(Call<> done) { return post(1482, &AchieveModel::infoCb, done); }
  bool detalsInfo(int type, Call<> done) {
    return post(1483, {{"type", type}}, &AchieveModel::detalsInfoCb, done, Asking);
  }
  bool detalsAward(int id, Call<> done) { return post(1484, {{"id", id}}, &AchieveModel::detalsAwardCb, done); }
  bool detalsOverAward(int id, Call<> done) { return post(1489, {{"id", id}}, &AchieveModel::detalsAwardCb, done); }
  bool rankInfo(Call<> done) { return post(1485, &AchieveModel::rankCb, done); }

 private:
  void infoCb(const Json::Value& data);
  void detalsInfoCb(const Json::Value& data);
  void detalsAwardCb(const Json::Value& data);
  void rankCb(const Json::Value& data);
};
