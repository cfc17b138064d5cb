#pragma once
#include <set>
#include <vector>

#include "Net/BaseModel.h"

// An award for a recharged amount, a score or a rank.
struct NatianalCountryAwardListRespVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, NeedNum)
  FIELD(int, CountryId)  // country of a rank award
  FIELD(int, AddScore)
  FIELD(int, ActId)
  Dictionary<GoodsExVo> propList;
};
using CountryAwards = std::vector<Ref<NatianalCountryAwardListRespVo>>;  // sorted by NeedNum

struct ActivityNatianalCountryVo : BaseObject {
  FIELD(int, ActivityId)
  FIELD(int, CountryId)
  FIELD(int, Rank)
  FIELD(int, Score)
};

struct NatianalCountryAwardRespVo : BaseObject {
  FIELD(int, MaxFreeCount)  // number of games that can be played
  FIELD(int, ReduceDiamod)
  NatianalCountryAwardListRespVo dayAward;
  Dictionary<ActivityNatianalCountryVo> countryList;  // by id of the country
  CountryAwards rechargeAwardList, scoreAwardList, rankAwardList, taskAwardList;
};

struct NatianalCountryUserRespVo : BaseObject {
  enum AwardState { Ready = 1, Taken = 2 };
  FIELD(int, CountryId)  // below 1: no country is chosen
  FIELD(int, Score)
  FIELD(int, DayAward)               // a value of AwardState
  FIELD(int, FreeCount)              // number of games already played
  FIELD(int, SumMoney)               // recharged amount
  FIELD(std::string, RechargeAward)  // ids of the claimed awards: "1#2"
  FIELD(std::string, ScoreAward)
  FIELD(int, RankAward)  // a value of AwardState

  static std::set<int> taken(const std::string& ids);
  // Returns whether the award is reached, but not claimed yet.
  bool takesScoreAward(const NatianalCountryAwardListRespVo& award) const;
  // Marks an award as claimed, or with the id 0 all awards that are reached.
  void scoreAwardsTaken(const CountryAwards& awards, int id);
};

struct NatianalCountryMainInfoRespVo : BaseObject {
  FIELD(int, CountDown)  // seconds until the end
  FIELD(std::string, StartTime)
  FIELD(std::string, EndTime)
  FIELD(int, WeekCountDown)
  FIELD(int, Week)  // number of the week, from 1
  NatianalCountryUserRespVo userInfo;
  NatianalCountryAwardRespVo awardInfo;
};

// Requests for an event in which clubs support a country for some weeks, and win points for it.
class NationalCountryModel : public BaseModel {
 public:
  enum Award { Daily = 1, Recharge = 2, Score = 4, Rank = 5 };

  Ref<NatianalCountryMainInfoRespVo> respVo;
  Dictionary<GoodsExVo> awardList;

  bool info(int activityId, Call<> done) {
    return post(2305, {{"activityId", activityId}}, &NationalCountryModel::onInfoCb, done, Asking);
  }
  bool choice(int activityId, int countryId, Call<> done) {
    return post(2306, {{"activityId", activityId}, {"countryId", countryId}}, &NationalCountryModel::onChoiceCb, done);
  }
  bool addScore(int activityId, int score, Call<> done) {
    return post(2307, {{"activityId", activityId}, {"score", score}}, &NationalCountryModel::onAwardCb, done, Animated);
  }
  // With awardId 0 it claims all awards of this type that are ready.
  bool award(int activityId, int type, int awardId, Call<> done) {
    return post(2308, {{"activityId", activityId}, {"type", type}, {"awardId", awardId}},
                &NationalCountryModel::onAwardCb, done);
  }

 private:
  void onInfoCb(const Json::Value& data);
  void onChoiceCb(const Json::Value& data);
  void onAwardCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), awardList); }
};
