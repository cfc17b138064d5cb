#pragma once
#include <set>
#include <vector>

#include "Net/BaseModel.h"

// An award with what has to be reached for it: a sum, points, or a rank.
struct NatianalCountryAwardListRespVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, NeedNum)
  FIELD(int, CountryId)  // of a rank award
  FIELD(int, AddScore)
  FIELD(int, ActId)
  Dictionary<GoodsExVo> propList;
};
using CountryAwards = std::vector<Ref<NatianalCountryAwardListRespVo>>;  // the lowest first

struct ActivityNatianalCountryVo : BaseObject {
  FIELD(int, ActivityId)
  FIELD(int, CountryId)
  FIELD(int, Rank)
  FIELD(int, Score)
};

struct NatianalCountryAwardRespVo : BaseObject {
  FIELD(int, MaxFreeCount)  // games
  FIELD(int, ReduceDiamod)
  NatianalCountryAwardListRespVo dayAward;
  Dictionary<ActivityNatianalCountryVo> countryList;  // by country
  CountryAwards rechargeAwardList, scoreAwardList, rankAwardList, taskAwardList;
};

struct NatianalCountryUserRespVo : BaseObject {
  enum AwardState { Ready = 1, Taken = 2 };
  FIELD(int, CountryId)  // below 1: none is chosen
  FIELD(int, Score)
  FIELD(int, DayAward)               // a state
  FIELD(int, FreeCount)              // games played
  FIELD(int, SumMoney)               // recharged
  FIELD(std::string, RechargeAward)  // the ids of those taken: "1#2"
  FIELD(std::string, ScoreAward)
  FIELD(int, RankAward)  // a state

  static std::set<int> taken(const std::string& ids);
  bool takesScoreAward(const NatianalCountryAwardListRespVo& award) const;  // it is reached and still to be taken
  void scoreAwardsTaken(const CountryAwards& awards, int id);               // 0: all that are reached
};

struct NatianalCountryMainInfoRespVo : BaseObject {
  FIELD(int, CountDown)  // seconds to the end
  FIELD(std::string, StartTime)
  FIELD(std::string, EndTime)
  FIELD(int, WeekCountDown)
  FIELD(int, Week)  // from 1 on
  NatianalCountryUserRespVo userInfo;
  NatianalCountryAwardRespVo awardInfo;
};

// For some weeks the club supports a country, and wins points for it.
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
  // Award 0: all of a kind that wait.
  bool award(int activityId, int type, int awardId, Call<> done) {
    return post(2308, {{"activityId", activityId}, {"type", type}, {"awardId", awardId}},
                &NationalCountryModel::onAwardCb, done);
  }

 private:
  void onInfoCb(const Json::Value& data);
  void onChoiceCb(const Json::Value& data);
  void onAwardCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), awardList); }
};
